import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { store } from '@/app/store';
import { getConfig, getDefaultConsents } from '@/config/remoteConfig';
import { getNewTheme } from '@/shared/theme';
import { consentsActions, isNotificationConsentGiven, type Consent } from '@/store/consents';
import { preferencesActions } from '@/store/preferences';
import {
  NotificationConsentPermissionCheck,
  type PermissionCheck,
} from './NotificationConsentPermissionCheck';

jest.mock('@/telemetry/analytics', () => ({ captureException: jest.fn(), logEvent: jest.fn() }));
jest.mock('./service/syncConsents', () => ({ syncConsents: async () => undefined }));
jest.mock('@/store/devicePermissions', () => ({ requestNotificationsPermissions: async () => false }));
jest.useFakeTimers();

const show = async (status: Consent['status'], hasPermission: boolean) => {
  const data = getDefaultConsents(getConfig()).map(consent => ({ ...consent, status }));
  store.dispatch(consentsActions._setConsents({ data }));
  store.dispatch(preferencesActions.setHasNotificationPermission(hasPermission));
  store.dispatch(preferencesActions.setNotificationPermissionPopupShown(true));
  const check = createRef<PermissionCheck>();
  const view = await render(
    <Provider store={store}>
      <ThemeProvider theme={getNewTheme('light')}>
        <NotificationConsentPermissionCheck ref={check} />
      </ThemeProvider>
    </Provider>,
  );
  const ended: number[] = [];
  const ask = (call: number) =>
    act(async () => void check.current!.checkNotificationConsentPermission().then(() => ended.push(call)));
  await ask(1);
  return { ask, ended, view };
};
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('nothing is asked when nothing is missing', async () => {
  expect((await show('GIVEN', true)).ended).toEqual([1]);
});

test('after the consent comes the permission, which may be granted in the settings', async () => {
  const { ask, ended } = await show('REJECTED', false);
  await press('Grant permission');
  expect(isNotificationConsentGiven(store.getState())).toBe(true);
  await ask(2);
  await act(async () => jest.advanceTimersByTime(500));
  await press('To settings');
  expect(ended).toEqual([]);
  await act(async () => void store.dispatch(preferencesActions.setHasNotificationPermission(true)));
  expect(ended).toEqual([1, 2]);
});

test('who declines, or leaves the screen, is not waited for', async () => {
  const first = await show('REJECTED', false);
  await press('Decline');
  expect(first.ended).toEqual([1]);
  await first.ask(2);
  await first.view.unmount();
  await act(async () => undefined);
  expect(first.ended).toEqual([1, 2]);
});
