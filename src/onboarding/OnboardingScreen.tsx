import { useEffect } from 'react';
import { openURL } from '@/device/links';
import type { ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { Welcome } from './Welcome';

const logger = createLogger('Onboarding');

/** The first screen of every run. Replaced by the tabs; new travellers see the welcome page before. */
export const OnboardingScreen = ({ navigation, route }: ScreenProps<'Onboarding'>) => {
  const isCompleted = useAppSelector(preferencesSelectors.isAppTourCompleted);
  const link = route.params?.url;

  useEffect(() => {
    if (isCompleted) navigation.replace(Screens.MAIN);
    else void logEvent('SCREEN_ONBOARDING');
  }, [isCompleted, navigation]);

  // Opens the link that started the app after the tabs are mounted. Not cancelled, since this screen is gone by then.
  useEffect(() => {
    if (!isCompleted || !link) return;
    setTimeout(() => {
      openURL(`ravelo://${link}`).catch(error => logger.info('The link could not be opened', error));
    }, 500);
  }, [isCompleted, link]);

  return isCompleted ? null : <Welcome />;
};
