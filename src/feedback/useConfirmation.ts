import { useCallback, useRef, useState } from 'react';
import { getConfig, getMopinionSkipConfirmationList } from '@/config/remoteConfig';

/** Asks the traveller before a survey opens. The answer applies to all surveys that are waiting. */
export const useConfirmation = () => {
  const [showConfirmationDialog, setShown] = useState(false);
  const waiting = useRef<((reply: boolean) => void)[]>([]);

  const askForConfirmation = useCallback(async (formKey: string) => {
    if (getMopinionSkipConfirmationList(getConfig()).includes(formKey)) return true;
    setShown(true);
    return new Promise<boolean>(resolve => {
      waiting.current.push(resolve);
    });
  }, []);

  const setConfirmationReply = useCallback((reply: boolean) => {
    setShown(false);
    waiting.current.splice(0).forEach(answer => answer(reply));
  }, []);

  return { showConfirmationDialog, setConfirmationReply, askForConfirmation };
};
