import { Screens, type ScreenName } from '@/navigation/routeNames';
import { OnboardingScreen } from '@/onboarding/OnboardingScreen';
import { screen, type ScreenComponent } from './lazyScreen';

const stop = screen(async () => (await import('./DeparturesScreen')).DeparturesScreen);

/**
 * What shows under each name. A name that is missing here is registered nowhere, so nothing may lead to it yet;
 * titles, headers and the stacks that hold a screen are known already.
 */
export const screens: Partial<Record<ScreenName, ScreenComponent>> = {
  [Screens.ONBOARDING]: OnboardingScreen,
  [Screens.DEVICE_CONSENTS]: screen(
    async () => (await import('@/consents/DeviceConsentsScreen')).DeviceConsentsScreen,
  ),
  [Screens.ACCOUNT_CONSENTS]: screen(
    async () => (await import('@/consents/AccountConsentsScreen')).AccountConsentsScreen,
  ),
  [Screens.CONSENTS_SETTINGS]: screen(
    async () => (await import('@/consents/ConsentsSettingsScreen')).ConsentsSettingsScreen,
  ),
  [Screens.STOP]: stop,
  [Screens.STOP_MODAL]: stop,
};
