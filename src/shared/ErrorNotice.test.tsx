import type { ReactElement } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { NetworkCheck, type NetworkChange } from '@/device/network';
import { preferencesActions } from '@/store/preferences';
import { ErrorNotice } from './ErrorNotice';
import { renderInTheme } from './testing/inTheme';

const listeners = new Set<(change: NetworkChange) => void>();
const tellNetwork = (isConnected: boolean) =>
  act(() => listeners.forEach(listener => listener({ isConnected })));

beforeEach(() => {
  jest.spyOn(NetworkCheck, 'getCurrentState').mockResolvedValue(true);
  jest.spyOn(NetworkCheck, 'addListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

const show = async (notice: ReactElement) => {
  renderInTheme(<Provider store={store}>{notice}</Provider>);
  await act(async () => {});
};

it('retries once each time the connection comes back, and not before', async () => {
  const retry = jest.fn();
  await show(<ErrorNotice error="server-down" retry={retry} />);
  expect(screen.getByText(/our server is unavailable/)).toBeTruthy();

  tellNetwork(false);
  expect(screen.getByText(/No internet access/)).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  expect(retry).not.toHaveBeenCalled();

  tellNetwork(true);
  expect(retry).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  expect(retry).toHaveBeenCalledTimes(2);
});

it('says that the phone is offline where nothing else went wrong', async () => {
  await show(<ErrorNotice />);
  expect(screen.queryByText('Oops!')).toBeNull();
  tellNetwork(false);
  expect(screen.getByText('Oops!')).toBeTruthy();
});

it('offers the missing permission for a record, and a retry once it is there', async () => {
  await show(<ErrorNotice error={{ code: 'no-location', publicCode: 'L-7' }} retry={jest.fn()} />);
  expect(screen.getByText('Code: L-7')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Edit permissions' })).toBeTruthy();

  act(() => void store.dispatch(preferencesActions.setHasLocationPermission(true)));
  expect(screen.getByRole('button', { name: 'Try Again' })).toBeTruthy();
});
