import { appVersion } from '@/config/appVersion';
import { getLastWidgetBannerSuggestionResetTimestamp, type RemoteConfig } from '@/config/remoteConfig';
import { legacyToggles, toggleDefinitions, type FeatureToggleId } from '@/store/featureToggles';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { dispatch, getState } from '@/store/storeRef';
import { isDeveloperBuild } from '@/utils/buildFlavour';
import { compareVersions } from '@/utils/compareVersions';
import { createLogger } from '@/utils/logger';
import { widgetsActions, widgetsSelectors } from '@/widgets/store';

const logger = createLogger('RemoteConfigEffect');

const applyLegacyToggle = (id: string, document: RemoteConfig) => {
  const value = document[`enable${id[0]!.toUpperCase()}${id.slice(1)}`];
  const stored = preferencesSelectors.getLegacyFeatureToggles(getState())[id];
  if (value === stored?.enabledRemotely) return;
  logger.debug('remote config legacy feature toggle - change detected for', id, value);
  // A toggle that the document no longer names is off.
  dispatch(preferencesActions.setLegacyFeatureToggle(id, value as boolean, true));
};

const applyToggle = (id: FeatureToggleId, document: RemoteConfig) => {
  const released = document.featureToggles?.[id];
  if (!released) return;
  const { enabled, minVersion, maxVersion } = released;
  const isReleased =
    enabled &&
    (!minVersion || compareVersions(appVersion, minVersion) >= 0) &&
    (!maxVersion || compareVersions(appVersion, maxVersion) <= 0);
  const stored = preferencesSelectors.getFeatureToggles(getState())[id];
  if (stored?.betaProdEnabled === isReleased) return;
  logger.debug('remote config feature toggle - change detected for', id, isReleased);
  dispatch(
    preferencesActions.setFeatureToggle({ ...toggleDefinitions[id], ...stored, betaProdEnabled: isReleased }),
  );
};

const showSuggestionsAgain = (document: RemoteConfig) => {
  const resetAt = getLastWidgetBannerSuggestionResetTimestamp(document);
  if (resetAt <= widgetsSelectors.getLastWidgetBannerSuggestionResetTimestamp(getState())) return;
  // A reset time ahead of this phone's clock must not count anew at every publication.
  const now = Math.max(Date.now(), resetAt);
  dispatch(widgetsActions.setLastWidgetBannerSuggestionResetTimestamp(now));
};

/** A faulty entry of the document keeps none of the others from being applied. */
const applyEach = (table: object, apply: (id: string) => void, failure: string) => {
  for (const id of Object.keys(table)) {
    try {
      apply(id);
    } catch (error) {
      logger.debug(failure, id, error);
    }
  }
};

/** Brings the stored toggles in line with what the operator published. Developers keep their own choices. */
export const applyRemoteConfig = (document: RemoteConfig) => {
  if (!isDeveloperBuild) {
    applyEach(
      legacyToggles,
      id => applyLegacyToggle(id, document),
      'Error onRemoteConfigChanged for legacy feature toggle: ',
    );
  }
  applyEach(
    toggleDefinitions,
    id => applyToggle(id as FeatureToggleId, document),
    'Error onRemoteConfigChanged: ',
  );
  showSuggestionsAgain(document);
};
