import { useEffect, useState } from 'react';
import { setPageLanguage } from '@/device/pageLanguage';
import { hideSplash } from '@/device/splash';
import { isMountedRef } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { boot } from './boot';
import { preloadFirstScreen } from './firstScreen';
import { loadFontsAndTexts } from './loadFontsAndTexts';

/** Starts the app once, and returns its progress. */
export const useStart = () => {
  const [isBooted, setIsBooted] = useState(false);
  const [hasWords, setHasWords] = useState(false);
  const [mustUpdate, setMustUpdate] = useState(false);

  useEffect(() => {
    isMountedRef.current = true;
    const state = getState();
    // Sets the language before anything is rendered.
    void loadFontsAndTexts(preferencesSelectors.getCurrentLanguage(state)).then(() => setHasWords(true));
    preloadFirstScreen();
    void boot(state.preferences, () => setMustUpdate(true)).then(() => setIsBooted(true));
    return () => {
      isMountedRef.current = false;
    };
  }, []);

  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  useEffect(() => setPageLanguage(language), [language]);

  const isReady = hasWords && (isBooted || mustUpdate);
  useEffect(() => {
    if (isReady) hideSplash();
  }, [isReady]);

  return { isBooted, hasWords, mustUpdate };
};
