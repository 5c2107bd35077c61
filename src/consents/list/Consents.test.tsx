import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { store } from '@/app/store';
import { getConfig, getConsentPermissionConfig, getDefaultConsents } from '@/config/remoteConfig';
import { navigationRef } from '@/navigation/navigation';
import { getNewTheme } from '@/shared/theme';
import { consentsActions, getConsents, type Consent } from '@/store/consents';
import { preferencesActions } from '@/store/preferences';
import { Consents } from './Consents';
import type { Mode, Scope } from './listConsents';

const mockDeeds: string[] = [];
jest.mock('@/telemetry/analytics', () => ({ captureException: jest.fn(), logEvent: jest.fn() }));
jest.mock('../service/syncConsents', () => ({ syncConsents: async () => void mockDeeds.push('sent') }));
jest.mock('@/store/devicePermissions', () => ({
  requestLocationPermission: async () => mockDeeds.push('asked for the location'),
  requestNotificationsPermissions: async () => mockDeeds.push('asked for notifications'),
}));

const all = getDefaultConsents(getConfig());
const nameOf = (id?: string) => all.find(consent => consent.id === id)!.name.en;
const purposes = getConsentPermissionConfig(getConfig());
const location = nameOf(purposes.locationConsentIds[0]);
const notifications = nameOf(purposes.notificationsConsentIds[0]);
const analytics = nameOf(purposes.analyticsConsentId);
const travel = nameOf(purposes.personalizedTravelInformationId);
const offers = all.at(-1)!.name.en;

/** A stack that renders only its top screen, without animations. */
const PlainStack = (props: any) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const { render: draw, options } = descriptors[state.routes[state.index]!.key]!;
  return (
    <NavigationContent>
      {(options as any).headerLeft?.()}
      {draw()}
    </NavigationContent>
  );
};
const { Navigator, Screen } = createNavigatorFactory(PlainStack)() as any;
const show = async (mode: Mode, scope: Scope, status: Consent['status'] = 'NOT_ASKED') => {
  store.dispatch(consentsActions._setConsents({ data: all.map(consent => ({ ...consent, status })) }));
  await render(
    <Provider store={store}>
      <ThemeProvider theme={getNewTheme('light')}>
        <NavigationContainer ref={navigationRef}>
          <Navigator>
            <Screen name="Home">{() => null}</Screen>
            <Screen name="Consents">{() => <Consents mode={mode} consents={scope} />}</Screen>
          </Navigator>
        </NavigationContainer>
      </ThemeProvider>
    </Provider>,
  );
  await act(async () => navigationRef.navigate('Consents'));
};
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const flip = (name: string) => act(async () => void fireEvent.press(screen.getByRole('switch', { name })));
const isOpen = () => navigationRef.getCurrentRoute()?.name === 'Consents';
const stored = () =>
  Object.fromEntries(getConsents(store.getState()).data.map(({ name, status }) => [name.en, status]));

beforeEach(() => {
  mockDeeds.length = 0;
  store.dispatch(preferencesActions.setLocationPermissionPopupShown(false));
  store.dispatch(preferencesActions.setNotificationPermissionPopupShown(false));
});

test.each<[Scope, string[]]>([
  ['DEVICE', [notifications, analytics, location]],
  ['ACCOUNT', [travel, offers]],
  ['BOTH', [notifications, analytics, location, offers]],
])('the scope %s lists its own', async (scope, names) => {
  await show('MODAL', scope);
  expect(screen.getAllByRole('switch').map(({ props }) => props.accessibilityLabel)).toEqual(
    expect.arrayContaining(names),
  );
  expect(screen.getAllByRole('switch', { name: /./ })).toHaveLength(names.length);
});

test('what is chosen is saved, and what was left open counts as refused', async () => {
  await show('ONBOARDING', 'DEVICE');
  await press('Set preferences');
  await flip(location);
  expect(screen.queryByRole('button', { name: 'Accept all' })).toBeNull();
  await press('Save preference');
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(mockDeeds).toEqual(['asked for the location', 'sent']);
  expect(stored()).toMatchObject({
    [location]: 'GIVEN',
    [analytics]: 'REJECTED',
    [notifications]: 'REJECTED',
  });
  expect(stored()[offers]).toBe('NOT_ASKED');
});

test('no way leads past the question', async () => {
  await show('ONBOARDING', 'DEVICE');
  await act(async () => navigationRef.goBack());
  expect(isOpen()).toBe(true);
  await press('Cancel');
  await press('Refuse all');
  await press('Refuse');
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(stored()[location]).toBe('REJECTED');
});

test('a question that another tab has answered closes, and changes nothing', async () => {
  await show('ONBOARDING', 'DEVICE');
  const given = all.map(consent => ({ ...consent, status: 'GIVEN' as const }));
  await act(async () => store.dispatch(consentsActions._setConsents({ data: given })));
  expect(isOpen()).toBe(false);
  expect(stored()[analytics]).toBe('GIVEN');
});

test('in the settings each switch is saved at once', async () => {
  await show('SETTINGS', 'BOTH', 'GIVEN');
  await flip(analytics);
  await waitFor(() => expect(stored()).toMatchObject({ [analytics]: 'REJECTED', [location]: 'GIVEN' }));
  expect(isOpen()).toBe(true);
});

test('changes are not lost in silence', async () => {
  await show('MODAL', 'BOTH', 'GIVEN');
  await flip(analytics);
  await press('Close');
  await press('Leave');
  expect(stored()[analytics]).toBe('GIVEN');
  expect(isOpen()).toBe(false);
});
