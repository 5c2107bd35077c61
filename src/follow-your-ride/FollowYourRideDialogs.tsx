import { LocationModal } from '@/shared/LocationModal';
import { t } from '@/utils/translate';
import { FollowYourRideBluetoothModal } from './FollowYourRideBluetoothModal';

interface Props {
  question?: 'bluetooth' | 'location';
  onClose: () => void;
  onBluetoothOk: () => void;
  onLocationOk: () => void;
}

/** The dialogs for permissions that the scan needs. */
export const FollowYourRideDialogs = ({ question, onClose, onBluetoothOk, onLocationOk }: Props) => (
  <>
    <FollowYourRideBluetoothModal
      isVisible={question === 'bluetooth'}
      onCloseBluetoothModal={onClose}
      onBluetoothOk={onBluetoothOk}
    />
    <LocationModal
      permissionType="when_in_use"
      isVisible={question === 'location'}
      onCloseLocationModal={onClose}
      onLocationOk={onLocationOk}
      bullets={[t('location_permission_modal_bullet_generic_bluetooth')]}
    />
  </>
);
