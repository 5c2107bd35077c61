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
  // Toggles that are missing in the configuration are off.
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
  // If the time of the reset is ahead of this phone's clock, it must still only be applied once.
  const now = Math.max(Date.now(), resetAt);
  dispatch(widgetsActions.setLastWidgetBannerSuggestionResetTimestamp(now));
};

/** An invalid entry must not prevent the others from being applied. */
const applyEach = (table: object, apply: (id: string) => void, failure: string) => {
  for (const id of Object.keys(table)) {
    try {
      apply(id);
    } catch (error) {
      logger.debug(failure, id, error);
    }
  }
};

/** Updates the stored toggles from the remote configuration. Toggles changed by a developer stay. */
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
