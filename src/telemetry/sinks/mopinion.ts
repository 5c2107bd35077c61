import { MOPINION_ID } from '@/config/buildConfig';
import { getMopinionDelays } from '@/config/remoteConfig';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { subscribe } from '@/utils/pubSub';
import { event } from '../surveyService';

const logger = createLogger('mopinion');
const USUAL_DELAY = 3000;

let delays: ReturnType<typeof getMopinionDelays> = {};
subscribe('remote-config', (_, config) => {
  delays = getMopinionDelays(config);
});

/** Delayed, so that a survey doesn't cover the result of what the traveller just did. */
export const captureEvent = (name: string) => {
  if (!MOPINION_ID || !isFeatureEnabledLegacy('mopinion')(getState())) return;
  setTimeout(() => {
    logger.debug(`sending ${name} event to mopinion`);
    event(name).catch(error => logger.debug('The survey could not be offered', error));
  }, delays[name] ?? USUAL_DELAY);
};
