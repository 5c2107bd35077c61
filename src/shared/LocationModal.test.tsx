import { act, fireEvent, screen } from '@testing-library/react-native';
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
  jest.mocked(requestLocationPermission).mockImplementation(async () => {
    act(() => void store.dispatch(preferencesActions.setHasLocationPermission(true)));
    return true;
  });
  const onOk = jest.fn();
  renderInTheme(
    <Provider store={store}>
      <ModalManagerProvider>
        <LocationModal isVisible onCloseLocationModal={jest.fn()} onLocationOk={onOk} />
      </ModalManagerProvider>
    </Provider>,
  );
  expect(onOk).not.toHaveBeenCalled();

  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Allow location access' }));
  });
  expect(onOk).toHaveBeenCalledTimes(1);
});
