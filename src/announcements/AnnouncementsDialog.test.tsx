import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { renderInTheme } from '@/shared/testing/inTheme';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { preferencesActions } from '@/store/preferences';
import { AnnouncementsDialog } from './AnnouncementsDialog';
import type { ChangeEvent } from './changes/kinds';

const mockDeeds: string[] = [];
jest.mock('@/navigation/navigation', () => ({
  useNavigate: () => (name: string) => mockDeeds.push(`opened ${name}`),
}));
jest.mock('@/telemetry/analytics', () => ({ logEvent: (name: string) => mockDeeds.push(name) }));

const inLanguages = (en: string) => ({ nl: en, fr: en, en });
const events: ChangeEvent[] = [
  { __typename: 'ChangeStopEvent', id: 'a', allowPopup: true, locationLabel: inLanguages('It moves') },
];

/** Like the screens, hides announcements that were marked as read. */
const Host = () => {
  const [unseen, setUnseen] = useState(events);
  const markAll = () => {
    mockDeeds.push('marked');
    setUnseen([]);
  };
  return <AnnouncementsDialog announcements={unseen} stop={SAMPLE_STOP} onMarkAllAsRead={markAll} />;
};

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  mockDeeds.length = 0;
  jest.useFakeTimers();
  renderInTheme(
    <Provider store={store}>
      <ModalManagerProvider>
        <Host />
      </ModalManagerProvider>
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('it goes at once, and what it leads to follows', async () => {
  await pass(400);
  expect(screen.queryByText('It moves')).toBeNull();
  await pass(200);
  fireEvent.press(await screen.findByRole('button', { name: 'More information' }));
  expect(mockDeeds).toEqual(['marked', 'PRESS_MODAL_CHANGESFORSTOP_READMORE']);
  expect(screen.queryByText('It moves')).toBeNull();
  await pass(600);
  expect(mockDeeds.slice(2)).toEqual(['opened ChangeStopEvent']);
});

test('the preference ends after the message that says so, and then nothing pops up', async () => {
  const isWanted = () => store.getState().preferences.showAnnouncementsPopups;
  await pass(600);
  fireEvent.press(await screen.findByRole('button', { name: 'Do not display announcements of this type' }));
  expect(mockDeeds).toEqual(['PRESS_MODAL_CHANGESFORSTOP_NOT_AGAIN', 'marked']);
  expect(isWanted()).toBe(true);
  await pass(1100);
  expect(isWanted()).toBe(false);
  act(() => void store.dispatch(preferencesActions.setShowAnnouncementsPopups(true)));
});
