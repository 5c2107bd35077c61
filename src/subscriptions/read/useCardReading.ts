import { useEffect, useState } from 'react';
import { useLinkSubscriptionNfcMutation } from '@/backend/graphqlOperations';
import { addCardListener, isNFCEnabled, isNFCSupported, scanCard, type CardData } from '@/device/cardReader';
import { useAppState } from '@/device/useAppState';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import { useLinkedCard } from '../link/useLinkedCard';
import { useCardLists } from '../useCardLists';
import { getCardData, ScanError, type PivexCardData } from './cardData';
import { handleLinkSubscriptionError } from './linkError';

const logger = createLogger('LinkSubscriptionNfc');
/** In milliseconds. */
const SUCCESS_SHOWN = 2000;

const parse = (data?: CardData): PivexCardData => {
  if (!data?.ExtractedJson) {
    void logEvent('PIVEX_SDK_ERROR_NO_DATA');
    throw new ScanError();
  }
  try {
    return getCardData(JSON.parse(data.ExtractedJson));
  } catch (error) {
    if (error instanceof ScanError) void logEvent('PIVEX_SDK_ERROR_NO_PIVEX');
    throw error;
  }
};

/** The state of NFC; checked again when the app returns to the foreground, since it is changed in the settings. */
const useNfc = (onMissing: () => void) => {
  const appState = useAppState();
  const [isOn, setOn] = useState(false);
  const check = useLatestCallback(async () => {
    if (!(await isNFCSupported())) {
      void logEvent('LINK_PIVEX_NFC_NOT_SUPPORTED');
      onMissing();
    }
    setOn(await isNFCEnabled());
  });
  useEffect(() => void check(), [appState, check]);
  return { isOn, setOn };
};

/** Scans a card and links it. */
export const useCardReading = (onMissing: () => void) => {
  const { isOn, setOn } = useNfc(onMissing);
  const [mutate] = useLinkSubscriptionNfcMutation({ refetchQueries: useCardLists() });
  const goOn = useLinkedCard();
  const [isScanning, setScanning] = useState(false);
  const [step, setStep] = useState<'start' | 'linking' | 'done' | 'failed'>('start');
  const [errorCode, setErrorCode] = useState<string>();
  const [card, setCard] = useState<PivexCardData>();

  const succeed = async (cardProvider: string, registryNumberFlow: boolean) => {
    void logEvent('LINK_PIVEX_NFC_SUCCESS', { cardProvider, registryNumberFlow });
    setErrorCode(undefined);
    setStep('done');
    await wait(SUCCESS_SHOWN);
    goOn();
  };

  const handle = useLatestCallback(async (data?: CardData) => {
    setScanning(false);
    setErrorCode(undefined);
    setStep('linking');
    let read: PivexCardData | undefined;
    try {
      read = parse(data);
      setCard(read);
      void logEvent('SCAN_PIVEX_NFC_SUCCESS');
      await mutate({ variables: { input: { pivex: read.pivex } } });
    } catch (error) {
      const code = handleLinkSubscriptionError(error, read?.cardProvider ?? '');
      logger.warn('The card could not be linked', code);
      setErrorCode(code);
      setStep('failed');
      return;
    }
    await succeed(read.cardProvider, false);
  });

  // Closing the dialog cancels the scan, so a card that is read later must not be linked.
  useEffect(() => {
    if (!isScanning) return undefined;
    const stopListening = addCardListener(data => void handle(data));
    scanCard();
    return stopListening;
  }, [isScanning, handle]);

  const startScan = async () => {
    const isEnabled = await isNFCEnabled();
    setOn(isEnabled);
    if (isEnabled) setScanning(true);
  };
  return {
    isOn,
    isScanning,
    startScan: () => void startScan(),
    stopScan: () => setScanning(false),
    step,
    errorCode,
    card,
    succeed: (registryNumberFlow: boolean) => succeed(card?.cardProvider ?? '', registryNumberFlow),
  };
};
