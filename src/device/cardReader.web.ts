import { createListeners } from '@/utils/createListeners';
import { openSettings } from './permissions';
import { onPhoneChange, phone } from './simulated/phone';
import type { CardData } from './types/cardReader';

export type { CardData };

/** Pages can't read smart cards: the reader and the card are set in the simulated phone. */
export const isNFCSupported = async (): Promise<boolean> => phone.state.nfc !== 'none';
export const isNFCEnabled = async (): Promise<boolean> => phone.state.nfc === 'on';
export const goToNFCSetting = (): Promise<void> => openSettings();

const READING_TIME = 800;
const listeners = createListeners<CardData | undefined>();
let stopWaiting: (() => void) | undefined;

const finish = (card: string) => setTimeout(() => listeners.call({ ExtractedJson: card }), READING_TIME);

export const scanCard = (): void => {
  stopWaiting?.();
  const read = () => {
    const { cardOnReader, nfc } = phone.state;
    if (cardOnReader === null || nfc !== 'on') return false;
    stopWaiting?.();
    finish(cardOnReader);
    return true;
  };
  if (!read()) stopWaiting = onPhoneChange(read);
};

export const addCardListener = listeners.add;
