import { useState } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { DIALOG_CLOSE_MS } from '@/shared/dialogClosed';

/** Opens the explanation of digital boarding, then the choice of a smart card. */
export const useActivation = () => {
  const navigate = useNavigate();
  const [isVisible, setVisible] = useState(false);
  const onClose = () => setVisible(false);
  const onNext = () => {
    onClose();
    setTimeout(() => navigate(Screens.SELECT_PIVEX_CARD), DIALOG_CLOSE_MS);
  };
  return { explain: () => setVisible(true), dialog: { isVisible, onClose, onNext } };
};
