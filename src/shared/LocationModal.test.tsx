import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { getConfig, getConsentPermissionConfig } from '@/config/remoteConfig';
import { consentsActions } from '@/store/consents';
import { requestLocationPermission } from '@/store/devicePermissions';
import { preferencesActions } from '@/store/preferences';
import { LocationModal } from './LocationModal';
import { ModalManagerProvider } from './ModalManager';
import { renderInTheme } from './testing/inTheme';

jest.mock('@/store/devicePermissions', () => ({ requestLocationPermission: jest.fn() }));

const [id = ''] = getConsentPermissionConfig(getConfig()).locationConsentIds;
const words = { nl: '', fr: '', en: '' };
const consent = { id, name: words, description: words, status: 'GIVEN' } as const;

it('goes on once when the permission that it asked for is given', async () => {
  store.dispatch(consentsActions._setConsents({ data: [consent] }));
  store.dispatch(preferencesActions.setIsLocationEnabled(true));
  let answer: (isGranted: boolean) => void = () => {};
  jest.mocked(requestLocationPermission).mockReturnValue(new Promise(resolve => (answer = resolve)));
  const onOk = jest.fn();
  const Asking = () => {
    const [isVisible, setVisible] = useState(true);
    const goOn = () => {
      onOk();
      setVisible(false);
    };
    return <LocationModal isVisible={isVisible} onCloseLocationModal={jest.fn()} onLocationOk={goOn} />;
  };
  renderInTheme(
    <Provider store={store}>
      <ModalManagerProvider>
        <Asking />
      </ModalManagerProvider>
    </Provider>,
  );
  expect(onOk).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Allow location access' }));
  act(() => void store.dispatch(preferencesActions.setHasLocationPermission(true)));
  expect(onOk).toHaveBeenCalledTimes(1);
  await act(async () => answer(true));
  expect(onOk).toHaveBeenCalledTimes(1);
});
