import type { RootState } from './state';
import { i18n } from '@/utils/translate';
import { legacyToggles, toggleDefinitions } from './featureToggles';
import {
  preferencesActions,
  preferencesReducer,
  preferencesSelectors,
  type PreferencesState,
} from './preferences';

const reduce = (actions: Parameters<typeof preferencesReducer>[1][], state?: PreferencesState) =>
  actions.reduce<PreferencesState | undefined>(preferencesReducer, state)!;
const start = reduce([{ type: 'start' }]);
const whole = (preferences: Partial<PreferencesState>) =>
  ({ preferences: { ...start, ...preferences } }) as RootState;

test('each action changes its own field and no other', () => {
  // The action of the legacy toggles has its own test below, since it takes three values.
  const { setLegacyFeatureToggle: _, ...creators } = preferencesActions;
  const state = reduce([{ type: 'BOOT' }]);
  const changed = Object.entries(creators).map(([name, create]) => {
    const next = reduce([(create as (value: unknown) => { type: string })({ id: 'new' })], state);
    const fields = (Object.keys(next) as (keyof PreferencesState)[]).filter(key => next[key] !== state[key]);
    return { name, fields };
  });
  expect(changed.filter(({ fields }) => fields.length !== 1)).toEqual([]);
  expect(new Set(changed.map(({ fields }) => fields[0])).size).toBe(changed.length);
});

test('a chosen language is spoken before anybody reads it from the state', () => {
  const locale = jest.spyOn(i18n, 'locale', 'set');
  expect(reduce([preferencesActions.setLanguage('fr')]).currentLanguage).toBe('fr');
  expect(locale).toHaveBeenCalledWith('fr');
});

test('a version counts as seen once, and signing out forgets nothing', () => {
  const seen = preferencesActions.hasSeenUpdateMessageForVersion('29.0.0');
  const state = reduce([seen, seen]);
  expect(state.hasSeenUpdateMessagesForVersions).toEqual(['29.0.0']);
  expect(reduce([{ type: 'LOG_OUT' }], state)).toBe(state);
});

test('at a start the tables decide which toggles there are, and stored values win', () => {
  const tolvia = { ...toggleDefinitions.tolvia, betaProdEnabled: true };
  const state = reduce([{ type: 'BOOT' }], {
    ...start,
    featureTogglesV2: { tolvia, gone: { ...tolvia, id: 'gone' } },
  });
  expect(state.featureTogglesV2).toEqual({ ...toggleDefinitions, tolvia });
  expect(state.featureToggles).toEqual(legacyToggles);
});

test('a legacy toggle takes the remote value only when told to', () => {
  const { setLegacyFeatureToggle } = preferencesActions;
  const state = reduce([{ type: 'BOOT' }, setLegacyFeatureToggle('threeds2', true, false)]);
  expect(state.featureToggles.threeds2).toMatchObject({ enabledLocally: true, enabledRemotely: false });
  expect(
    reduce([setLegacyFeatureToggle('threeds2', true, true)], state).featureToggles.threeds2,
  ).toMatchObject({
    enabledRemotely: true,
  });
});

describe.each([
  ['dev', 'devAlphaEnabled'],
  ['prod', 'betaProdEnabled'],
] as const)('in a "%s" build', (build, column) => {
  test('the toggles of its column are on, and an unknown one counts as on', () => {
    jest.isolateModules(() => {
      jest.doMock('@/utils/buildFlavour', () => ({ BUILD: build, isDeveloperBuild: build === 'dev' }));
      const { isFeatureEnabled } = require('./featureToggles');
      const state = whole({ featureTogglesV2: { ...toggleDefinitions } });
      const ids = Object.keys(toggleDefinitions);
      const isOn = (id: string) => toggleDefinitions[id as keyof typeof toggleDefinitions][column];
      expect(ids.filter(id => isFeatureEnabled(id)(state))).toEqual(ids.filter(isOn));
      expect(isFeatureEnabled('other')(state)).toBe(true);
      expect(isFeatureEnabled('tolvia')).toBe(isFeatureEnabled('tolvia'));
    });
  });
});

test('a slice saved before there were themes follows the system', () => {
  expect(preferencesSelectors.getCurrentThemeSetting(whole({ themeSetting: undefined }))).toBe('auto');
});
