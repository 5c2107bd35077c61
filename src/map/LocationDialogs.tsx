import { LocationModal } from '@/shared/LocationModal';
import { NotFoundAlert } from './canvas/NotFoundAlert';

/** Why the traveller cannot be shown: something is yet to be allowed, or the phone does not find them. */
export type LocationObstacle = 'not-allowed' | 'not-found';

interface Props {
  obstacle?: LocationObstacle;
  onClose: () => void;
  /** Everything is allowed now, or the traveller wants another try. */
  onTryAgain: () => void;
}

/** Says what is missing to show the traveller on a map, and leads to it. */
export const LocationDialogs = ({ obstacle, onClose, onTryAgain }: Props) => {
  const tryAgain = () => {
    onClose();
    onTryAgain();
  };
  return (
    <>
      <LocationModal
        isVisible={obstacle === 'not-allowed'}
        onCloseLocationModal={onClose}
        onLocationOk={tryAgain}
      />
      <NotFoundAlert visible={obstacle === 'not-found'} onClose={onClose} onTryAgain={onTryAgain} />
    </>
  );
};
