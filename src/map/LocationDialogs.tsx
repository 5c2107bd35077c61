import { LocationModal } from '@/shared/LocationModal';
import { NotFoundAlert } from './canvas/NotFoundAlert';

/** Why the position can't be shown: a missing permission or consent, or the phone can't find it. */
export type LocationObstacle = 'not-allowed' | 'not-found';

interface Props {
  obstacle?: LocationObstacle;
  onClose: () => void;
  /** Everything is allowed now, or the traveller has pressed "try again". */
  onTryAgain: () => void;
}

/** Explains why the position can't be shown, and opens the settings that help. */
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
