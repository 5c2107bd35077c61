import { Dimensions, View } from 'react-native';
import styled from 'styled-components/native';
import type { Saldo } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { format } from '@/utils/dateUtils';
import { getLocaleForCurrent, t } from '@/utils/translate';
import { formatCardNumber } from './formatCardNumber';
import { SaldoIcon } from './SaldoIcon';

interface Props {
  saldo: Saldo;
  onBuyPress: () => void;
}

const Balance = styled.View`
  align-items: center;
  gap: 8px;
  margin-bottom: 32px;
  padding: 32px 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Ride = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: 8px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const Separator = styled.View`
  width: ${Dimensions.get('window').width}px;
  height: 1px;
  margin: 32px -24px;
  background-color: ${({ theme }) => theme.list.separator.color};
`;

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={{ marginBottom: 16, gap: 2 }}>
    <Text small light>
      {label}
    </Text>
    <Text bold>{value}</Text>
  </View>
);

const RidesLeft = ({ count }: { count: number }) => (
  <>
    <Text>{t('saldo_checker_remaining_rides_1')}</Text>
    <Text XL bold>
      {count}
    </Text>
    <Text>{t('saldo_checker_remaining_rides_2')}</Text>
  </>
);

/** The balance of a ticket card, and its last journeys. */
export const SaldoResult = ({ saldo, onBuyPress }: Props) => {
  const { saldo: ridesLeft, validations, updatedAt, cardNumber } = saldo;
  const locale = getLocaleForCurrent();
  return (
    <>
      <Balance accessibilityLiveRegion="polite">
        <SaldoIcon size={50} />
        {(ridesLeft ?? 0) > 0 ? (
          <RidesLeft count={ridesLeft!} />
        ) : (
          <>
            <Text>{t('saldo_checker_remaining_rides_empty_1')}</Text>
            <Text bold>{t('saldo_checker_remaining_rides_empty_2')}</Text>
            <Button
              text={t('saldochecker_buy_tickets_button')}
              onPress={onBuyPress}
              style={{ width: '100%', marginTop: 24 }}
            />
          </>
        )}
      </Balance>
      <Text bold accessibilityRole="header" style={{ marginBottom: 16 }}>
        {t('saldo_checker_result_title')}
      </Text>
      <View style={{ gap: 8 }}>
        {validations?.length ? (
          validations.map(({ timestamp }, index) => (
            <Ride key={`${timestamp} ${index}`}>
              <Text style={{ flexShrink: 1 }}>
                {timestamp && format(timestamp, 'EEEE dd MMMM yyyy', { locale })}
              </Text>
              <Text>{timestamp && format(timestamp, 'HH:mm')}</Text>
            </Ride>
          ))
        ) : (
          <Ride>
            <Text>{t('saldo_checker_result_no_rides_yet')}</Text>
          </Ride>
        )}
      </View>
      <Separator />
      {updatedAt && (
        <Fact
          label={t('saldo_checker_result_last_updated')}
          value={format(updatedAt, 'EEEE dd MMMM yyyy HH:mm', { locale })}
        />
      )}
      <Fact label={t('saldo_checker_result_card_no')} value={formatCardNumber(cardNumber)} />
    </>
  );
};
