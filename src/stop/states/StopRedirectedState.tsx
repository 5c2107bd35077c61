import { StyleSheet, View } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { startOfDayInBelgium } from '@/utils/dateUtils';
import { parse } from '@/utils/parseDate';
import { t } from '@/utils/translate';

interface Props {
  stop: Stop;
  date: Date;
}

const styles = StyleSheet.create({
  state: { width: '100%', alignItems: 'center', gap: 24, padding: 16 },
  text: { textAlign: 'center' },
});

const isStillToCome = ({ date }: Stop) =>
  parse(date, 'dd/MM/yyyy', new Date()) > startOfDayInBelgium(new Date());

/** The stop goes on under another number: leads there, at the same moment. */
export const StopRedirectedState = ({ stop, date }: Props) => {
  const navigate = useNavigate();
  const openNewStop = () =>
    navigate({
      name: Screens.STOP,
      params: { halteNummer: stop.redirectId ?? stop.id, timestamp: date.toISOString() },
    });
  return (
    <View style={styles.state}>
      <Text light style={styles.text}>
        {t(
          isStillToCome(stop)
            ? 'stop_redirected_state_description_future'
            : 'stop_redirected_state_description',
        )}
      </Text>
      <Button text={t('stop_redirected_state_button')} onPress={openNewStop} />
    </View>
  );
};
