import {
  findFocusedRoute,
  getActionFromState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { Platform } from 'react-native';
import { ENABLE_INSTABUG, WEBSITE_PREFIXES } from '@/config/buildConfig';
import { addLinkListener } from '@/device/links';
import { isReviewAvailable, requestReview } from '@/device/review';
import { logEvent, showFeedbackDialog } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { getPathFromState } from './links/address';
import { getDeeplinkForPath } from './links/rewrite';
import { isLoginAnswer } from './links/loginAnswer';
import { getInitialURL, openAt, rewrite } from './links/start';
import { stateAt } from './links/state';
import { linkingConfig } from './links/table';
import { navigationRef } from './navigation';

export { avoidDirectDeeplinkOnBoot, getDeeplinkForPath } from './links/rewrite';
export { linkingConfig };

const logger = createLogger('links');

/** Some links start an action instead of opening a screen. */
const act = (path: string) =>
  runAction(path).catch(error => logger.error('A link could not be followed', error));

const runAction = async (path: string) => {
  if (path.startsWith('event/')) void logEvent(path.slice('event/'.length));
  if (path === 'rating' && (await isReviewAvailable())) await requestReview();
  if (path === 'feedback/improvement' && ENABLE_INSTABUG) await showFeedbackDialog();
};

export const getStateFromPath = (path: string) => {
  void act(path.replace(/^\//, ''));
  return openAt(rewrite(path));
};

/** The screen for an address, with its parameters. */
export const routeAt = (address: string) => {
  const state = openAt(rewrite(address));
  return state && findFocusedRoute(state);
};

/** Configures the navigation container: links into the app and, in a browser, the address of each screen. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: ['ravelo://', ...WEBSITE_PREFIXES],
  filter: link => !isLoginAnswer(link),
  config: linkingConfig,
  getInitialURL,
  getStateFromPath,
  getPathFromState,
};

/** On a phone the navigation container receives the app's own links; in a browser the app must handle them itself. */
export const followOwnLinks = () => {
  if (Platform.OS !== 'web') return undefined;
  return addLinkListener(link => {
    const path = link.replace('ravelo://', '');
    void act(path);
    const state = stateAt(getDeeplinkForPath(path));
    const action = state && getActionFromState(state, linkingConfig);
    if (action) navigationRef.dispatch(action);
  });
};
