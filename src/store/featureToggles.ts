import type { RootState } from './state';
import { isDeveloperBuild } from '@/utils/buildFlavour';
import type { FeatureToggleId, LegacyFeatureToggleId } from './toggles/definitions';

export * from './toggles/definitions';

type Selector = (state: RootState) => boolean;

/** Returns the same selector for the same id, so that components don't subscribe anew at each render. */
const remembered = <Id extends string>(make: (id: Id) => Selector) => {
  const selectors = new Map<Id, Selector>();
  return (id: Id): Selector => {
    const selector = selectors.get(id) ?? make(id);
    selectors.set(id, selector);
    return selector;
  };
};

/** An unknown toggle counts as on. */
export const isFeatureEnabled = remembered<FeatureToggleId>(id => state => {
  const toggle = state.preferences.featureTogglesV2[id];
  if (toggle?.id !== id) return true;
  return isDeveloperBuild ? toggle.devAlphaEnabled : toggle.betaProdEnabled;
});

export const isFeatureEnabledLegacy = remembered<LegacyFeatureToggleId>(id => state => {
  const toggle = state.preferences.featureToggles[id];
  if (!toggle) return true;
  return isDeveloperBuild ? toggle.enabledLocally : toggle.enabledRemotely;
});

/** The definitions decide which toggles exist; stored values override the defaults. */
export const renewToggles = <Toggle extends object>(
  table: Record<string, Toggle>,
  stored: Record<string, Toggle> | undefined,
): Record<string, Toggle> =>
  Object.fromEntries(Object.entries(table).map(([id, toggle]) => [id, { ...toggle, ...stored?.[id] }]));
