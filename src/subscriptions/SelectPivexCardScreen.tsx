import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useLinkTravelPivexCardIdMutation, useSubscriptionsByCardQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { SceneContainer } from '@/shared/SceneContainer';
import { column } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { SelectablePivexCard } from './choice/SelectablePivexCard';
import { Hint } from './Hint';
import { useCardLists } from './useCardLists';

const Notice = styled.View`
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.selectPivexCard.noCardsContainer.background};
`;

const Bottom = styled.View`
  width: 100%;
  padding: 16px 24px;
  background-color: ${({ theme }) => theme.screen.background};
`;

/** Chooses the smart card for digital boarding. */
export const SelectPivexCardScreen = () => {
  const navigate = useNavigate();
  // Refetched, since cards can also be linked and unlinked on another phone.
  const { data, refetch } = useSubscriptionsByCardQuery({ fetchPolicy: 'cache-and-network' });
  const [link] = useLinkTravelPivexCardIdMutation({ refetchQueries: useCardLists() });
  const [picked, setPicked] = useState<string>();
  const cards = data?.subscriptionsByCard;

  // A refreshed list only changes the selection if the selected card no longer exists.
  const allowed = cards?.filter(card => card.digitalTravelAllowed) ?? [];
  const first = allowed[0]?.internalPivexNumber ?? undefined;
  const isThere = allowed.some(card => card.internalPivexNumber === picked);
  if (!isThere && picked !== first) setPicked(first);

  const linkPicked = async () => {
    if (!picked) return;
    try {
      await link({ variables: { input: { pivexCardNumber: picked } } });
    } catch (error) {
      // The card may have been unlinked meanwhile.
      void refetch().catch(() => undefined);
      throw error;
    }
    void logEvent('DIGITAL_TRAVEL_ONBOARDING_SUCCESS');
    navigate(Screens.MY_PRODUCTS, { activateDigitalTravelSuccessRedirect: true });
  };
  const goOn = () =>
    navigate(Screens.LEGAL_AGREEMENT, { onLegalAgreementDone: linkPicked, disableAutomaticBack: true });

  return (
    <SceneContainer>
      <ProductsHeader
        title={t('select_pivex_card_title')}
        onBack={() => navigate(Screens.MY_PRODUCTS, { tab: 'subscriptions' })}
      >
        <View style={{ gap: 16, paddingVertical: 16 }}>
          <Text>{t('select_pivex_card_subtitle')}</Text>
          <Hint text={t('select_pivex_card_disclaimer')} />
          {cards && !first && (
            <Notice>
              <Text color="selectPivexCard.noCardsContainer.text">
                {t('select_pivex_card_no_dt_allowed_cards')}
              </Text>
            </Notice>
          )}
          {cards?.map(card => (
            <SelectablePivexCard
              key={card.id}
              card={card}
              selected={Boolean(picked) && card.internalPivexNumber === picked}
              withoutCheckmark={cards.length === 1}
              onPress={() => setPicked(card.internalPivexNumber ?? undefined)}
            />
          ))}
        </View>
      </ProductsHeader>
      <Bottom>
        <Button text={t('select_pivex_card_button')} disabled={!picked} onPress={goOn} style={column} />
      </Bottom>
    </SceneContainer>
  );
};
