import * as keychain from '@/account/keychain';
import type { RootState } from '@/store/state';
import { setStore } from '@/store/storeRef';
import { syncWithServer } from './SyncEffect';
import { widgetsActions, WidgetsReducer, type WidgetConfig, type WidgetsState } from './store';

const mockMutate = jest.fn();
jest.mock('@/backend/apollo', () => ({ getApolloClient: () => ({ mutate: mockMutate }) }));
jest.mock('@/account/keychain', () => ({ isLoggedIn: jest.fn(), getAuth0Id: jest.fn() }));

const widget: WidgetConfig = { id: 'a', type: 'NEARBY_STOPS_WIDGET' };
const ofOthers: WidgetConfig = { id: 'b', type: 'FOLLOW_YOUR_RIDE_WIDGET' };
const account = JSON.stringify({ widgets: [widget], lastUpdatedAt: 5 });

let widgets: WidgetsState;
const dispatch = (action: { type: string }) => {
  widgets = WidgetsReducer(widgets, action);
};
const signIn = (id?: string) => {
  jest.mocked(keychain.isLoggedIn).mockReturnValue(Boolean(id));
  jest.mocked(keychain.getAuth0Id).mockReturnValue(id);
};
/** The input of each request. */
const sent = () => mockMutate.mock.calls.map(([{ variables }]) => JSON.parse(variables.input.configJson));
const answer = (configJson?: string) => ({ data: { syncWidgets: { configJson } } });
/** The account's list, which the server only replaces by a later one. */
let held: string;
const keepLatest = async ({ variables }: { variables: { input: { configJson: string } } }) => {
  const { configJson } = variables.input;
  if (JSON.parse(configJson).lastUpdatedAt >= JSON.parse(held).lastUpdatedAt) held = configJson;
  return answer(held);
};

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 });
  jest.spyOn(console, 'error').mockReturnValue();
  widgets = WidgetsReducer(undefined, { type: '' });
  setStore({ getState: () => ({ widgets }) as RootState, dispatch: dispatch as never });
  held = account;
  mockMutate.mockReset().mockImplementation(keepLatest);
  signIn('noor');
});
afterEach(() => {
  expect(widgets.isSyncing).toBe(false);
  jest.useRealTimers();
});

test('the first exchange fetches what the account keeps; a second one at once is spared', async () => {
  await Promise.all([syncWithServer({ onlyIfLocalUpdates: true }), syncWithServer()]);
  expect(sent()).toEqual([{}]);
  expect(widgets).toMatchObject({ widgets: [widget], lastUpdatedAt: 5, lastSyncedAt: 1_000_000 });

  jest.advanceTimersByTime(5000);
  await syncWithServer({ onlyIfLocalUpdates: true });
  await syncWithServer({ onlyIfNotEdited: true });
  expect(sent()).toHaveLength(1);
  dispatch(widgetsActions.deleteWidget('a'));
  await syncWithServer({ onlyIfLocalUpdates: true });
  // A change begins with a request for the account's current list.
  expect(sent().slice(1)).toEqual([{}, { widgets: [], lastUpdatedAt: 1_005_000 }]);
  expect(widgets.baseWidgets).toBeUndefined();
});

test('what is changed during the pause goes out when that is over, once', async () => {
  await syncWithServer();
  for (const id of ['b', 'c']) {
    jest.advanceTimersByTime(1000);
    dispatch(widgetsActions.createWidget({ config: { ...widget, id } }));
    await syncWithServer({ onlyIfLocalUpdates: true });
  }
  expect(sent()).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(3000);
  expect(sent()).toHaveLength(3);
  expect(sent()[2].widgets).toHaveLength(3);
});

test.each([undefined, '', '{}'])('an answer without a list (%j) takes none away', async nothing => {
  mockMutate.mockResolvedValue(answer(nothing));
  dispatch(widgetsActions.setWidgets([widget]));
  await syncWithServer();
  expect(widgets).toMatchObject({ widgets: [widget], lastSyncedAt: 1_000_000 });
});

test('nothing is sent without a login', async () => {
  signIn();
  await syncWithServer();
  expect(mockMutate).not.toHaveBeenCalled();
});

test.each(['first', 'second'])('what is changed during the %s exchange joins the answer', async which => {
  const added: WidgetConfig = { id: 'new', type: 'TICKETS_WIDGET' };
  if (which === 'second') {
    await syncWithServer();
    jest.advanceTimersByTime(5000);
  }
  mockMutate.mockClear().mockImplementationOnce(async () => {
    dispatch(widgetsActions.createWidget({ config: added }));
    // From a phone whose clock is ahead.
    held = JSON.stringify({ widgets: [widget, ofOthers], lastUpdatedAt: 2_000_000 });
    return answer(held);
  });
  await syncWithServer();
  expect(widgets.widgets).toEqual([widget, ofOthers, added]);
  await syncWithServer({ onlyIfLocalUpdates: true });
  await jest.advanceTimersByTimeAsync(5000);
  expect(JSON.parse(held)).toEqual({ widgets: [widget, ofOthers, added], lastUpdatedAt: 2_000_001 });
});

test.each([1, 2])('a change leaves what another phone has sent before request %i', async request => {
  await syncWithServer();
  jest.advanceTimersByTime(5000);
  dispatch(widgetsActions.deleteWidget('a'));
  // The app was closed before it could send the change.
  widgets = JSON.parse(JSON.stringify(widgets));
  if (request === 2) mockMutate.mockImplementationOnce(keepLatest);
  mockMutate.mockImplementationOnce(async input => {
    held = JSON.stringify({ widgets: [widget, ofOthers], lastUpdatedAt: 2_000_000 });
    return keepLatest(input);
  });
  await syncWithServer();
  await syncWithServer();
  await jest.advanceTimersByTimeAsync(5000);
  expect(JSON.parse(held).widgets).toEqual([ofOthers]);
  expect(widgets.widgets).toEqual([ofOthers]);
});

test.each([undefined, 'jef'])('an answer for one account does not reach the next (%s)', async next => {
  mockMutate.mockImplementationOnce(async () => {
    signIn(next);
    return answer(account);
  });
  await syncWithServer();
  expect(widgets).toMatchObject({ widgets: undefined, lastSyncedAt: undefined });
});

test('a sign-out and a new login during an exchange remove nothing from the account', async () => {
  await syncWithServer();
  jest.advanceTimersByTime(5000);
  mockMutate.mockImplementationOnce(async () => {
    dispatch({ type: 'LOG_OUT' });
    return answer(account);
  });
  await syncWithServer();
  await syncWithServer({ onlyIfLocalUpdates: true });
  expect(sent()[2]).toEqual({});
  expect(widgets.widgets).toEqual([widget]);
});

test('a failure reaches only those who ask for it, and blocks nobody', async () => {
  mockMutate.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  await syncWithServer();
  await expect(syncWithServer({ rethrowError: true })).rejects.toThrow('offline');
  await syncWithServer();
  expect(widgets.widgets).toEqual([widget]);
});
