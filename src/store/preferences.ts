import type { UnknownAction } from 'redux';
import { i18n } from '@/utils/translate';
import { legacyToggles, renewToggles, toggleDefinitions, type FeatureToggle } from './featureToggles';
import { retired, settings } from './settings/fields';
import { initialPreferences, type PreferencesState } from './settings/state';

export type { PreferencesState, ThemeSetting } from './settings/state';
export { preferencesSelectors } from './settings/selectors';

export const preferencesActions = {
  ...settings.actions,
  setFeatureToggle: (toggle: FeatureToggle) =>
    ({ type: 'preferences/SET_FEATURE_TOGGLE', payload: toggle }) as const,
  setLegacyFeatureToggle: (id: string, value: boolean, remote: boolean) =>
    ({ type: 'preferences/SET_LEGACY_FEATURE_TOGGLE', payload: { id, value, remote } }) as const,
  hasSeenUpdateMessageForVersion: (version: string) =>
    ({ type: 'preferences/HAS_SEEN_UPDATE_MESSAGE_FOR_VERSION', payload: version }) as const,
};

type SpecialAction = ReturnType<
  (typeof preferencesActions)[
    'setLanguage' | 'setFeatureToggle' | 'setLegacyFeatureToggle' | 'hasSeenUpdateMessageForVersion']
>;

export const preferencesReducer = (
  state: PreferencesState = initialPreferences,
  action: UnknownAction,
): PreferencesState => {
  const special = action as SpecialAction | { type: 'BOOT' };
  switch (special.type) {
    case 'preferences/SET_CURRENT_LANGUAGE':
      // Before the state changes, since its subscribers translate at once.
      i18n.locale = special.payload;
      return settings.storeField(state, action);
    case 'preferences/HAS_SEEN_UPDATE_MESSAGE_FOR_VERSION': {
      const seen = state.hasSeenUpdateMessagesForVersions;
      if (seen.includes(special.payload)) return state;
      return { ...state, hasSeenUpdateMessagesForVersions: [...seen, special.payload] };
    }
    case 'preferences/SET_FEATURE_TOGGLE': {
      const toggle = special.payload;
      return { ...state, featureTogglesV2: { ...state.featureTogglesV2, [toggle.id]: { ...toggle } } };
    }
    case 'preferences/SET_LEGACY_FEATURE_TOGGLE': {
      const { id, value, remote } = special.payload;
      const toggle = state.featureToggles[id];
      if (!toggle) return state;
      const enabledRemotely = remote ? value : toggle.enabledRemotely;
      const changed = { ...toggle, enabledLocally: value, enabledRemotely };
      return { ...state, featureToggles: { ...state.featureToggles, [id]: changed } };
    }
    case 'BOOT':
      return {
        ...state,
        featureToggles: renewToggles(legacyToggles, state.featureToggles),
        featureTogglesV2: renewToggles(toggleDefinitions, state.featureTogglesV2),
      };
    default:
      return retired.storeField(settings.storeField(state, action), action);
  }
};
