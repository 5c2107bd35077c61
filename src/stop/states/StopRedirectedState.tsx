import { StyleSheet, View } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { Button } from '@/shared/Button';
import { Text } from '@/shared/Text';
import { startOfDayInBelgium } from '@/utils/dateUtils';
import { parse } from '@/utils/parseDate';
import { t } from '@/utils/translate';

interface Props {
  stop: Stop;
  onOpenNewStop: () => void;
}

const styles = StyleSheet.create({
  state: { width: '100%', alignItems: 'center', gap: 24, padding: 16 },
  text: { textAlign: 'center' },
});

const isStillToCome = ({ date }: Stop) =>
  parse(date, 'dd/MM/yyyy', new Date()) > startOfDayInBelgium(new Date());

/** The stop was replaced by another one, which a button opens. */
export const StopRedirectedState = ({ stop, onOpenNewStop }: Props) => (
  <View style={styles.state}>
    <Text light style={styles.text}>
      {t(
        isStillToCome(stop)
          ? 'stop_redirected_state_description_future'
          : 'stop_redirected_state_description',
      )}
    </Text>
    <Button text={t('stop_redirected_state_button')} onPress={onOpenNewStop} />
  </View>
);
