import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';
import type { AppDispatch, RootState } from '@/store/state';
import {
  getAsset,
  getEmergencyMessages,
  getFAQMessages,
  getWhatsNewChangelog,
  type ContentfulEmergencyMessage,
} from './contentfulApi';
import { moreActions, moreReducer, moreSelectors } from './store';

jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  CONTENT_ADDRESS: 'https://content.example',
  CONTENT_SPACE_ID: 'space/1',
}));
jest.mock('@/config/remoteConfig', () => ({
  getConfig: () => ({}),
  getContentfulApiKey: () => 'secret&key',
}));

const mockFiles: string[] = [];
const mockDownload = jest.fn<Promise<void>, [string, string]>();
jest.mock('@/device/files', () => ({
  documentsDirectory: '/documents',
  makeDirectory: async () => undefined,
  listFiles: async () => mockFiles,
  downloadFile: (url: string, path: string) => mockDownload(url, path),
}));

const fetched = jest.fn<Promise<Response>, [string]>();
global.fetch = fetched as never;
const answer = (body: object) => fetched.mockResolvedValueOnce(new Response(JSON.stringify(body)));

const text = (nl: string, en?: string | null) => ({ 'nl-BE': nl, 'en-US': en, 'fr-BE': 'fr' });
const entry = (id: string, fields: object = {}) => ({
  sys: { id, createdAt: '2027-01-01T08:00:00Z' },
  fields: { title: text(id), description: text('nl', ''), ...fields },
});

beforeEach(() => {
  fetched.mockReset();
  mockDownload.mockReset().mockResolvedValue(undefined);
});

test('Dutch stands in for a missing text, not for an empty one', async () => {
  answer({ items: [entry('strike', { tabs: { 'nl-BE': ['Meer'] } })] });
  expect(await getEmergencyMessages()).toEqual([
    {
      type: 'ContentfulEmergencyMessage',
      title: { nl: 'strike', en: 'strike', fr: 'fr' },
      description: { nl: 'nl', en: '', fr: 'fr' },
      uuid: 'strike',
      environment: 'dev',
      tabs: ['Meer'],
      createdAtEpoch: Date.parse('2027-01-01T08:00:00Z'),
    },
  ]);
  expect(fetched.mock.lastCall![0]).toBe(
    'https://content.example/spaces/space%2F1/environments/master/entries?access_token=secret%26key' +
      '&content_type=emergencyMessageMobileApp&locale=*&fields.environments=dev',
  );
});

test('a malformed entry hides itself alone', async () => {
  answer({ items: [entry('strike'), { sys: { id: 'broken' } }, null, entry('storm', { title: null })] });
  expect((await getEmergencyMessages()).map(({ uuid }) => uuid)).toEqual(['strike']);
});

test('questions come from the highest number down', async () => {
  answer({ items: ['one', 'two', 'three'].map(id => entry(id)) });
  expect((await getFAQMessages()).map(({ uuid }) => uuid)).toEqual(['three', 'two', 'one']);
});

test('a changelog brings the address of its picture, if that came along', async () => {
  const image = { 'nl-BE': { sys: { id: 'tram' } } };
  const items = [
    entry('news', { button: text('Ok'), appVersion: text('1'), version: { 'nl-BE': 2 }, image }),
  ];
  const Asset = [{ sys: { id: 'tram' }, fields: { file: { 'nl-BE': { url: '//images/tram.png' } } } }];
  answer({ items, includes: { Asset } });
  expect(await getWhatsNewChangelog('1')).toMatchObject({ version: 2, imageUrl: '//images/tram.png' });
  answer({ items });
  expect((await getWhatsNewChangelog('1')).imageUrl).toBeUndefined();
  answer({ items: [] });
  await expect(getWhatsNewChangelog('1')).rejects.toThrow('No changelog found for version 1 in contentful.');
});

test('no error tells the key', async () => {
  fetched.mockRejectedValueOnce(
    new Error('could not reach https://content.example/?access_token=secret&key'),
  );
  const error = await getFAQMessages().catch(failure => failure);
  expect(`${error.stack}${JSON.stringify(error)}`).not.toContain('secret');
});

test('a picture is downloaded once, into a file that its id cannot choose', async () => {
  answer({ fields: { file: { url: '//images/1', fileName: 'banner.x/../png' } } });
  expect(await getAsset('../a')).toBe('/documents/contentAssets/..%2Fa.png');
  expect(mockDownload).toHaveBeenCalledWith('https://images/1', '/documents/contentAssets/..%2Fa.png');
  mockFiles.push('/documents/contentAssets/ab.png', '/documents/contentAssets/a.jpg');
  expect(await getAsset('a')).toBe('/documents/contentAssets/a.jpg');
  expect(fetched).toHaveBeenCalledTimes(1);
});

const message = (uuid: string, createdAtEpoch: number, rest: Partial<ContentfulEmergencyMessage> = {}) =>
  ({ uuid, createdAtEpoch, environment: 'dev', ...rest }) as ContentfulEmergencyMessage;

const createStore = (messages: ContentfulEmergencyMessage[]) => {
  const store = legacy_createStore(
    combineReducers({ more: moreReducer }),
    applyMiddleware<AppDispatch>(thunk),
  );
  store.dispatch(moreActions.setContentfulEmergencyMessages(messages));
  const state = () => store.getState() as RootState;
  return {
    dispatch: store.dispatch,
    state,
    next: (tab: Parameters<typeof moreSelectors.getNextEmergencyMessage>[0]) =>
      moreSelectors.getNextEmergencyMessage(tab)(state())?.uuid,
  };
};

test('each tab shows its newest message until that is closed', () => {
  const { dispatch, next, state } = createStore([
    message('old', 1, { tabs: [] }),
    message('new', 2, { tabs: ['Producten', 'Meer'] }),
    message('as new', 2, { tabs: ['Meer'] }),
    message('undated', NaN),
    message('of another build', 3, { environment: 'prod' }),
  ]);
  expect([next('search'), next('products'), next('tickets'), next('more')]).toEqual([
    'old',
    'new',
    'new',
    'new',
  ]);
  expect(moreSelectors.getUnreadMessageCountMoreTab(state())).toBe(4);
  dispatch(moreActions.markAsRead('new'));
  expect(moreSelectors.getUnreadMessageCountMoreTab(state())).toBe(4);
  dispatch(moreActions.dismissMessage('new'));
  expect(moreSelectors.getUnreadMessageCountMoreTab(state())).toBe(3);
  expect([next('products'), next('more')]).toEqual(['old', 'as new']);
});

test('a failed refresh keeps the messages, an empty answer takes them away', async () => {
  const { dispatch, next } = createStore([message('old', 1)]);
  fetched.mockRejectedValueOnce(new Error());
  await dispatch(moreActions.refreshContentfulMessage() as never);
  expect(next('more')).toBe('old');
  answer({ items: [] });
  await dispatch(moreActions.refreshContentfulMessage() as never);
  expect(next('more')).toBeUndefined();
});
