import { fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInTheme } from '@/shared/testing/inTheme';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import { store } from '@/app/store';
import { SettingsScreen } from './SettingsScreen';

const mockEvents: string[] = [];
jest.mock('@/utils/buildFlavour', () => ({ BUILD: 'prod', isDeveloperBuild: false }));
jest.mock('@/telemetry/analytics', () => ({ logEvent: async (tag: string) => void mockEvents.push(tag) }));
jest.mock('./settings/resetApp', () => ({ resetApp: async () => undefined }));

test('travellers find no developer tools, and a hasty second press counts for nothing', () => {
  globalThis.countsEveryPress = false;
  setTexts('en', en);
  renderInTheme(
    <Provider store={store}>
      <SettingsScreen />
    </Provider>,
  );
  expect(screen.queryByText('Changelog')).toBeNull();
  const reset = screen.getByText('Reset app');
  fireEvent.press(reset);
  fireEvent.press(reset);
  expect(mockEvents).toEqual(['PRESS_SETTINGS_RESET_APP']);
});
