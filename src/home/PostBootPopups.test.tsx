import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { appVersion } from '@/config/appVersion';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { renderInTheme } from '@/shared/testing/inTheme';
import { consentsActions } from '@/store/consents';
import { preferencesActions } from '@/store/preferences';
import { PostBootPopups } from './PostBootPopups';
import { isWhatsNewDue } from './popups/isWhatsNewDue';

const text = (nl: string) => ({ nl, en: nl, fr: nl });
jest.mock('@/content/contentfulApi', () => ({
  getWhatsNewChangelog: async () => ({ title: text('News'), description: text(''), version: 1 }),
}));
jest.mock('@/device/review', () => ({ isReviewAvailable: async () => true }));

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('news comes first, then the question how the app is liked, and both wait for the consents', async () => {
  jest.useFakeTimers();
  store.dispatch(preferencesActions.setLatestAppRatingTimestamp(Date.now() - 181 * 24 * 3_600_000));
  store.dispatch(consentsActions._setConsents({ loading: true }));
  renderInTheme(
    <Provider store={store}>
      <ModalManagerProvider>
        <PostBootPopups />
      </ModalManagerProvider>
    </Provider>,
  );
  await pass(1000);
  expect(screen.queryByText('News')).toBeNull();

  act(() => void store.dispatch(consentsActions._setConsents({ loading: false })));
  await pass(1000);
  expect(screen.getByText('News')).toBeTruthy();
  expect(screen.queryByText('What do you think of this app?')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1000);
  expect(screen.getByText('What do you think of this app?')).toBeTruthy();
  expect(store.getState().whatsNew.whatsNew).toEqual({ appVersion, changelogVersion: 1 });
  // The interval restarts whatever the answer was.
  expect(Date.now() - store.getState().preferences.latestAppRatingTimestamp).toBeLessThan(5000);

  // Without consent for analytics, a negative answer opens nothing.
  fireEvent.press(screen.getByRole('button', { name: 'Thumbs down' }));
  await pass(2000);
  expect(screen.queryByText('Your feedback is valuable to us!')).toBeNull();
});

test.each([
  ['never seen', undefined, true],
  ['seen', { appVersion: '2', changelogVersion: 2 }, false],
  ['written anew', { appVersion: '2', changelogVersion: 1 }, true],
  ['of an earlier app, though with a higher number', { appVersion: '1', changelogVersion: 3 }, true],
])('news %s', (_, seen, isDue) => expect(isWhatsNewDue('2', 2, seen)).toBe(isDue));
