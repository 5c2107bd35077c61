import { useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { Button } from '@/shared/Button';
import { User } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { TicketsCollapsibleSection } from '@/ticketCard/TicketsCollapsibleSection';
import { t } from '@/utils/translate';
import { useTolvia } from '../TolviaContext';
import { Card } from './Card';
import { Logos } from './Logos';
import { TolviaBuyableProductCard } from './TolviaBuyableProductCard';
import { WrongAccount } from './WrongAccount';

const SignIn = () => {
  const { login, loading } = useLogin();
  return (
    <Card>
      <Text color="tolvia.card.text" style={{ textAlign: 'center' }}>
        {t('tolvia_buy_product_sign_in_message_description')}
      </Text>
      <Button
        text={t('sign_in_button')}
        icon={<User large />}
        loading={loading}
        onPress={() => void login()}
      />
      <Button
        type="secondary"
        text={t('new_account_button')}
        disabled={loading}
        onPress={() => void login({ isSignup: true })}
      />
    </Card>
  );
};

export const TolviaBuyProductsHeader = () => (
  <Card>
    <Logos size={48} isSpread />
    <Text small color="tolvia.card.text">
      {t('galtiro_buy_product_card_description')}
    </Text>
  </Card>
);

interface Props {
  /** Called after the payment. */
  onBought: () => void;
}

const Products = ({ onBought }: Props) => {
  const { buyableProducts } = useTolvia();
  const [expandedId, setExpandedId] = useState<string>();
  return (
    <>
      <TolviaBuyProductsHeader />
      {buyableProducts.map(product => {
        const { id } = product.productInfo;
        const isExpanded = id === expandedId;
        return (
          <TolviaBuyableProductCard
            key={id}
            product={product}
            collapsed={!isExpanded}
            onPress={() => setExpandedId(isExpanded ? undefined : id)}
            onBought={onBought}
          />
        );
      })}
    </>
  );
};

/** The joint tickets in the shop. */
export const TolviaBuyableSection = ({ onBought }: Props) => {
  const isLoggedIn = useLoggedIn();
  const { isIdOutOfSync } = useTolvia();
  const content = isIdOutOfSync ? <WrongAccount /> : <Products onBought={onBought} />;
  return (
    <TicketsCollapsibleSection title={t('buy_products_tolvia_title')}>
      {isLoggedIn ? content : <SignIn />}
    </TicketsCollapsibleSection>
  );
};
