import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import type { PivexCarrier, TravelStateQueryHookResult } from '@/backend/graphqlOperations';
import { Section } from '@/shared/Section';
import { isAnalyticsConsentGiven } from '@/store/consents';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { setUserAttribute } from '@/telemetry/bugReporter';
import { t } from '@/utils/translate';
import type { BoardingParts } from '../boardingParts';
import { PivexCard } from '../card/PivexCard';
import { SubscriptionDisclaimer } from '../rows/SubscriptionDisclaimer';
import { cardsForReport, groupCards } from './groupCards';
import { LinkMoreSubscriptionsCard } from './LinkMoreSubscriptionsCard';

interface Props {
  cards: PivexCarrier[];
  travelState: TravelStateQueryHookResult;
  boarding?: BoardingParts;
  refresh: () => void;
  onActivateDigitalTravel?: () => void;
}

/** The linked cards, with the current digital boarding above them. */
export const Cards = ({ cards, travelState, boarding, refresh, onActivateDigitalTravel }: Props) => {
  const isDigitalTravelOn = useAppSelector(isFeatureEnabled('digital_travel'));
  const mayMeasure = useAppSelector(isAnalyticsConsentGiven);
  const { digital, others } = useMemo(() => groupCards(cards), [cards]);
  const { isTravelling = false, linkedPivexCardNumber } = travelState.data?.travelState ?? {};

  useEffect(() => {
    if (mayMeasure) setUserAttribute('PIVEX-cards:', cardsForReport(cards));
  }, [cards, mayMeasure]);

  const shared = { onActivateDigitalTravel, onDeleteSubscriptionSuccess: refresh };
  return (
    <>
      <View style={{ paddingHorizontal: 24, gap: 16 }}>
        {boarding && <boarding.Invitation travelState={travelState} />}
        {(!digital.length || !isDigitalTravelOn) && <SubscriptionDisclaimer />}
        {boarding && linkedPivexCardNumber && (
          <>
            <boarding.CheckIn travelState={travelState} />
            <boarding.Tips travelState={travelState} />
          </>
        )}
      </View>
      <Section
        title={t('my_subscriptions_section')}
        counter={cards.length}
        expanded={!isTravelling}
        accessibilityHint={t('acc_subscriptions_section_show')}
        accessibilityHintExpanded={t('acc_subscriptions_section_hide')}
      >
        <View style={{ paddingHorizontal: 24, gap: 16 }}>
          {digital.map(card => (
            <PivexCard key={card.id} card={card} isTravelling={isTravelling} {...shared} />
          ))}
          {others.map(card => (
            <PivexCard key={card.id} card={card} {...shared} />
          ))}
          <LinkMoreSubscriptionsCard />
        </View>
      </Section>
    </>
  );
};
