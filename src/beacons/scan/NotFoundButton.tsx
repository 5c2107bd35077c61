import { Button } from '@/shared/Button';
import { t } from '@/utils/translate';

/** For boarding a vehicle that isn't listed. Enabled after the scan has had enough time. */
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
