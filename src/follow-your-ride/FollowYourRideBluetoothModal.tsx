import { BluetoothModal } from '@/beacons/BluetoothModal';
import type { TextKey } from '@/utils/translate';
import { t } from '@/utils/translate';

interface Props {
  isVisible: boolean;
  onCloseBluetoothModal: () => void;
  onBluetoothOk: () => void;
}

const bullets: TextKey[] = [
  'follow_ride_modal_bullet1',
  'follow_ride_modal_bullet2',
  'follow_ride_modal_bullet3',
];

export const FollowYourRideBluetoothModal = (props: Props) => (
  <BluetoothModal {...props} title={t('follow_ride_modal_title')} bullets={bullets} />
);
