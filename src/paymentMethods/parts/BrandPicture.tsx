import styled from 'styled-components/native';
import type { StoredPaymentMethodBrand } from '@/backend/graphqlOperations';
import { PaymentCard } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';

interface Sign {
  text: string;
  ground: string;
}

const bancontact: Sign = { text: 'BC', ground: '#1d4f91' };

/** Texts, since the original logos are protected. */
const signs: Partial<Record<StoredPaymentMethodBrand, Sign>> = {
  MASTERCARD: { text: 'MC', ground: '#b3440c' },
  MAESTRO: { text: 'MAE', ground: '#0a5f8f' },
  VISA: { text: 'VISA', ground: '#1a1f71' },
  AMEX: { text: 'AMEX', ground: '#1f6391' },
  IDEAL: { text: 'iDEAL', ground: '#a8005c' },
  BANCONTACT: bancontact,
  // Both use the same app.
  PAYCONIQ: bancontact,
};

export const getIconForPaymentMethodTypeIcon = (brand?: string | null) =>
  signs[brand as StoredPaymentMethodBrand];

const PaymentMethodContainer = styled.View`
  width: 48px;
  height: 48px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.paymentMethodLinkCard.iconBackground};
`;

const Plate = styled.View<{ $ground: string }>`
  width: 40px;
  height: 26px;
  align-items: center;
  justify-content: center;
  border-radius: 4px;
  background-color: ${({ $ground }) => $ground};
`;

/** The brand of a payment method. */
export const BrandPicture = ({ brand }: { brand?: string | null }) => {
  const sign = getIconForPaymentMethodTypeIcon(brand);
  return (
    <PaymentMethodContainer aria-hidden>
      {sign ? (
        <Plate $ground={sign.ground}>
          <Text bold white allowFontScaling={false} style={{ fontSize: 11, lineHeight: 14 }}>
            {sign.text}
          </Text>
        </Plate>
      ) : (
        // The tile is light in both themes.
        <PaymentCard large tintColor={colors.darkBlue} />
      )}
    </PaymentMethodContainer>
  );
};
