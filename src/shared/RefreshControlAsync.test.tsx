import { act, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { playHaptic } from '@/device/haptics';
import { RefreshControl } from '@/device/refreshControl';
import { RefreshControlAsync } from './RefreshControlAsync';
import { renderInTheme } from './testing/inTheme';

jest.mock('@/device/haptics', () => ({ playHaptic: jest.fn() }));

test('the wheel turns until the refresh has settled, also when it fails', async () => {
  let fail: (error: Error) => void = () => {};
  const refresh = () => new Promise((_, reject) => (fail = reject));
  renderInTheme(<ScrollView refreshControl={<RefreshControlAsync onRefresh={refresh} />} />);
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;

  act(() => void control().onRefresh());
  expect(control().refreshing).toBe(true);
  expect(playHaptic).not.toHaveBeenCalled();

  await act(async () => fail(new Error('offline')));
  expect(control().refreshing).toBe(false);
  expect(playHaptic).toHaveBeenCalledTimes(1);
});
