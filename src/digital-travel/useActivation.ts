import { useState } from 'react';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

/** The dialog is gone by then, so that the next screen is not below it. */
const CLOSING_TIME = 500;

/** Explains digital boarding, then lets the traveller choose a card for it. */
export const useActivation = () => {
  const navigate = useNavigate();
  const [isVisible, setVisible] = useState(false);
  const onClose = () => setVisible(false);
  const onNext = () => {
    onClose();
    setTimeout(() => navigate(Screens.SELECT_PIVEX_CARD), CLOSING_TIME);
  };
  return { explain: () => setVisible(true), dialog: { isVisible, onClose, onNext } };
};
