import { View } from 'react-native';
import { Button } from '@/shared/Button';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import { NotFoundButton } from './NotFoundButton';

interface Props {
  isChosen: boolean;
  isSending: boolean;
  onConfirm: () => void;
  showsNotFound: boolean;
  onPressNotFound?: () => void;
}

const useStyles = createStyleSheetHook('scanfooter', ({ card }) => ({
  footer: { ...columnWith(24), padding: 24, paddingTop: 16, gap: 8 },
  raised: { backgroundColor: card.background },
  searching: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 50 },
}));

/** Below the vehicles: the button that confirms the choice, or a note that the scan continues. */
export const ScanFooter = ({ isChosen, isSending, onConfirm, showsNotFound, onPressNotFound }: Props) => {
  const styles = useStyles();
  return (
    <View style={isChosen && styles.raised}>
      <View style={styles.footer}>
        {isChosen ? (
          <Button wide text={t('scan_vehicles_confirm_button')} loading={isSending} onPress={onConfirm} />
        ) : (
          <View
            accessible
            accessibilityLabel={t('acc_follow_ride_scanning_for_vehicles_results')}
            style={styles.searching}
          >
            <LoadingIndicator size={22} />
            <Text light>{t('follow_ride_scanning_for_vehicles_results')}</Text>
          </View>
        )}
        {showsNotFound && <NotFoundButton onPress={onPressNotFound} />}
      </View>
    </View>
  );
};
