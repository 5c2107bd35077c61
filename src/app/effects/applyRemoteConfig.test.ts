import { appVersion } from '@/config/appVersion';
import { store } from '../store';
import { applyRemoteConfig } from './applyRemoteConfig';

jest.mock('@/utils/buildFlavour', () => ({ BUILD: 'prod', isDeveloperBuild: false }));

const toggle = (id: string) => store.getState().preferences.featureTogglesV2[id]?.betaProdEnabled;

beforeEach(() => {
  store.dispatch({ type: 'BOOT' });
});

test.each([
  [{ enabled: true }, true],
  [{ enabled: false }, false],
  [{ enabled: true, minVersion: '28.15.0' }, false],
  [{ enabled: true, minVersion: appVersion, maxVersion: appVersion }, true],
  [{ enabled: true, maxVersion: '28.9.0' }, false],
])('a feature released as %j', (released, expected) => {
  applyRemoteConfig({ featureToggles: { tolvia: released } });
  expect(toggle('tolvia')).toBe(expected);
});

test('a faulty entry keeps no other from being applied', () => {
  const faulty = { enabled: true, minVersion: 28 };
  applyRemoteConfig({ featureToggles: { tolvia: faulty, home_widgets: { enabled: true } } } as never);
  expect(toggle('home_widgets')).toBe(true);
});

test('a feature that the document does not name stays as it is, an older toggle goes off', () => {
  applyRemoteConfig({ enableAirship: true });
  expect(store.getState().preferences.featureToggles.airship?.enabledRemotely).toBe(true);
  applyRemoteConfig({});
  expect(store.getState().preferences.featureToggles.airship?.enabledRemotely).toBeFalsy();
  expect(toggle('home_widget_passages')).toBe(true);
});

test.each([0, 3_600_000])('suggestions are reset once, also %i ms ahead of the clock', ahead => {
  const document = { lastWidgetBannerSuggestionResetTimestamp: Date.now() + ahead + 10 };
  applyRemoteConfig(document);
  const { widgets } = store.getState();
  applyRemoteConfig(document);
  expect(store.getState().widgets).toBe(widgets);
  expect(widgets.lastWidgetBannerSuggestionResetTimestamp).toBeGreaterThanOrEqual(
    document.lastWidgetBannerSuggestionResetTimestamp,
  );
});
