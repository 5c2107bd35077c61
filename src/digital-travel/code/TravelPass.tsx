import { View } from 'react-native';
import type { Stop, Subscription } from '@/backend/graphqlOperations';
import * as Styles from '@/shared/codeStyles';
import { Fact } from '@/shared/Fact';
import { TicketHolder, ValidFrom, ValidUntil } from '@/shared/moreIcons';
import { Text } from '@/shared/Text';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

interface Props {
  subscription: Subscription;
  boardingTimestamp?: string | null;
  boardingStop?: Stop | null;
}

const UNKNOWN = '?';

/** The travel pass used for the boarding, with time and stop. */
export const TravelPass = ({ subscription, boardingTimestamp, boardingStop }: Props) => {
  const showsStop = useAppSelector(isFeatureEnabled('digital_travel_boarding_stop'));
  const { name, cardNr, owner } = subscription;
  return (
    <Styles.InfoContainer>
      <View style={{ gap: 4, paddingBottom: 12 }}>
        <Text XL bold accessibilityRole="header">
          {name}
        </Text>
        {cardNr && (
          <Text color="digitalTravelDetails.cardnr">{t('digital_travel_details_card_nr', { cardNr })}</Text>
        )}
      </View>
      <Styles.DescriptionContainer>
        <Text light>{t('digital_travel_details_subscription_validity_label')}</Text>
      </Styles.DescriptionContainer>
      <Fact icon={TicketHolder} label={t('digital_travel_details_account_label')} value={owner ?? UNKNOWN} />
      <Styles.Seperator />
      <Fact
        icon={ValidFrom}
        label={t('digital_travel_details_boarding_timestamp')}
        value={boardingTimestamp ? format(boardingTimestamp, 'dd/MM/yyyy - HH:mm') : UNKNOWN}
      />
      {showsStop && (
        <>
          <Styles.Seperator />
          <Fact
            icon={ValidUntil}
            label={t('digital_travel_details_boarding_stop')}
            value={boardingStop?.name ?? UNKNOWN}
          />
        </>
      )}
      <Styles.Seperator />
    </Styles.InfoContainer>
  );
};
