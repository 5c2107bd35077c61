import { Button } from '@/shared/Button';
import { t } from '@/utils/translate';

/** For who boards a vehicle that is not listed. It can be pressed once the vehicles had time to be heard. */
export const NotFoundButton = ({ onPress }: { onPress?: () => void }) => (
  <Button
    wide
    type="secondary"
    text={t('scan_vehicles_vehicle_not_found_button')}
    accessibilityHint={t('digital_travel_vehicle_not_found_modal_description').replaceAll('**', '')}
    disabled={!onPress}
    onPress={onPress}
  />
);
