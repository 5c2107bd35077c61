import { identityActions } from '@/account/identity';
import * as keychain from '@/account/keychain';
import { store } from '@/app/store';
import { getConfig, getConsentPermissionConfig, getDefaultConsents } from '@/config/remoteConfig';
import * as selectors from '@/store/consents';
import { publish } from '@/utils/pubSub';
import { refreshConsents } from './refreshConsents';
import { saveConsents, updateNotificationsConsent, updatePersonalizedTravelConsent } from './saveConsents';
import { forgetReads } from './service/client';
import { syncConsents } from './service/syncConsents';

jest.mock('@/telemetry/analytics', () => ({ captureException: jest.fn(), logEvent: jest.fn() }));
jest.spyOn(console, 'error').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

const purposes = getConsentPermissionConfig(getConfig());
const { analyticsConsentId: analytics, personalizedTravelInformationId: travel } = purposes;
const [location, notifications] = [purposes.locationConsentIds[0]!, purposes.notificationsConsentIds[0]!];
const offers = getDefaultConsents(getConfig()).at(-1)!.id;

/** The simulated consent service: stored answers, and all receipts in order. */
let answers: Record<string, Record<string, string>>;
let receipts: { identifier: string; given: string[]; withdrawn: string[] }[];
let isDown: boolean | 'for answers' = false;
let beforeAnswer: (url: string) => unknown = () => undefined;

const receive = (body: string) => {
  const { identifier, purposes: sent } = JSON.parse(body);
  const idsOf = (type?: string) =>
    sent.flatMap((each: { Id: string; TransactionType?: string }) =>
      each.TransactionType === type ? each.Id : [],
    );
  const receipt = { identifier, given: idsOf(), withdrawn: idsOf('WITHDRAWN') };
  receipts.push(receipt);
  answers[identifier] ??= {};
  for (const id of receipt.given) answers[identifier][id] = 'ACTIVE';
  for (const id of receipt.withdrawn) answers[identifier][id] = 'WITHDRAWN';
};

const read = (identifier?: string) => ({
  Purposes: getDefaultConsents(getConfig()).flatMap(({ id }) => {
    const TransactionStatus = identifier && answers[identifier]?.[id];
    return identifier && !TransactionStatus ? [] : [{ Id: id, Label: id, TransactionStatus }];
  }),
});

globalThis.fetch = jest.fn(async (url: string, { headers, body }: { headers: any; body?: string }) => {
  if (isDown === true || (isDown && body)) throw new TypeError('Network request failed');
  const answer = body ? {} : read(url.includes('datasubjects') ? headers.identifier : undefined);
  await beforeAnswer(url);
  if (body) receive(body);
  return { ok: true, status: 200, headers: new Headers(), text: async () => JSON.stringify(answer) };
}) as any;

const { getState, dispatch } = store;
const refresh = () => dispatch(refreshConsents());
const statusOf = (id: string) =>
  selectors.getConsents(getState()).data.find(consent => consent.id === id)?.status;
const answer = (status: selectors.Consent['status'], ...ids: string[]) => {
  const { data } = selectors.getConsents(getState());
  saveConsents(data.filter(({ id }) => ids.includes(id)).map(consent => ({ ...consent, status })));
  return syncConsents();
};
const asked = () => [
  selectors.shouldAskDeviceConsents(getState()),
  selectors.shouldAskAccountConsents(getState()),
];
const signIn = (id: string) => {
  keychain.setAccessToken(`token of ${id}`);
  keychain.setAuth0Id(id);
};
const signOut = () => {
  dispatch(identityActions.logOut());
  void keychain.reset('USER_LOGOUT' as any);
};

beforeEach(async () => {
  signOut();
  [answers, receipts, isDown, beforeAnswer] = [{}, [], false, () => undefined];
  forgetReads();
  dispatch(selectors.consentsActions._setConsents({ data: [] }));
  dispatch(selectors.consentsActions.setUnsyncedConsents([]));
  dispatch(selectors.consentsActions._setShouldAskDeviceConsents(false));
  dispatch(selectors.consentsActions._setShouldAskAccountConsents(false));
  dispatch({ type: 'BOOT' });
  publish('remote-config', { consentAxiosConfig: { consentBaseUrl: 'https://consent.example/v1' } } as any);
});

test('the phone is asked first, the account at the next start, and nobody twice', async () => {
  await refresh();
  expect(selectors.getConsents(getState()).data.map(({ id }) => id)).toEqual([
    notifications,
    analytics,
    location,
  ]);
  expect(asked()).toEqual([true, false]);

  await answer('REJECTED', notifications, analytics, location);
  dispatch(selectors.consentsActions._setShouldAskDeviceConsents(false));
  signIn('ann');
  await refresh();
  expect(asked()).toEqual([false, false]);

  dispatch({ type: 'BOOT' });
  await refresh();
  expect(asked()).toEqual([false, true]);
  await answer('GIVEN', travel, offers);
  dispatch({ type: 'BOOT' });
  await refresh();
  expect(asked()).toEqual([false, false]);
  const installation = selectors.getInstallationId(getState());
  expect(receipts).toEqual([
    { identifier: installation, given: [], withdrawn: [notifications, analytics, location] },
    { identifier: 'ann', given: [travel, offers], withdrawn: [] },
  ]);
});

test('an answer given while older ones are being read is not undone', async () => {
  await refresh();
  forgetReads();
  beforeAnswer = async url => {
    beforeAnswer = () => undefined;
    if (url.includes('preferences')) await answer('GIVEN', analytics);
  };
  await refresh();
  expect(statusOf(analytics)).toBe('GIVEN');
});

test('an answer that is changed while it is on its way arrives last', async () => {
  await refresh();
  beforeAnswer = () => {
    beforeAnswer = () => undefined;
    void answer('REJECTED', location);
    return new Promise(resolve => setTimeout(resolve, 30));
  };
  await answer('GIVEN', location);
  await syncConsents();
  expect(receipts.map(({ given }) => given)).toEqual([[location], []]);
  expect(selectors.areConsentsSynced(getState())).toBe(true);
});

test('an answer that could not be sent outlives the older one of the service, and is sent later', async () => {
  signIn('ann');
  await refresh();
  await answer('GIVEN', offers, location);
  isDown = true;
  await answer('REJECTED', offers);
  expect(selectors.areConsentsSynced(getState())).toBe(false);
  await refresh();
  expect(selectors.getConsents(getState())).toMatchObject({ loading: false, error: expect.any(String) });
  expect(statusOf(offers)).toBe('REJECTED');
  isDown = 'for answers';
  await refresh();
  expect(statusOf(offers)).toBe('REJECTED');

  isDown = false;
  await refresh();
  expect(statusOf(offers)).toBe('REJECTED');
  expect(receipts.at(-1)).toEqual({ identifier: 'ann', given: [], withdrawn: [offers] });
});

test('an unsent answer never reaches another account', async () => {
  signIn('ann');
  await refresh();
  isDown = true;
  await answer('GIVEN', offers, location);
  signOut();
  isDown = false;
  signIn('bob');
  await refresh();
  expect(statusOf(offers)).toBe('NOT_ASKED');
  expect(receipts).toEqual([
    { identifier: selectors.getInstallationId(getState()), given: [location], withdrawn: [] },
  ]);
});

test('an outside consent service never gets the token of the account', async () => {
  signIn('ann');
  await refresh();
  await answer('GIVEN', offers);
  const sent = jest.mocked(fetch).mock.calls.map(([, options]) => JSON.stringify(options));
  expect(receipts.at(-1)?.identifier).toBe('ann');
  expect(sent.filter(options => options.includes('token of'))).toEqual([]);
});

test('who signs out while the answers are read does not get the list of the account', async () => {
  signIn('ann');
  beforeAnswer = () => {
    beforeAnswer = () => undefined;
    signOut();
  };
  await refresh();
  expect(statusOf(offers)).toBeUndefined();
});

test('a choice for a purpose that the phone does not know yet waits for the next refresh', async () => {
  updatePersonalizedTravelConsent(true);
  updateNotificationsConsent(false);
  expect(selectors.isPersonalizedTravelConsentGiven(getState())).toBe(true);
  signIn('ann');
  await refresh();
  await syncConsents();
  expect([statusOf(travel), statusOf(notifications)]).toEqual(['GIVEN', 'REJECTED']);
  expect(receipts).toHaveLength(2);
  expect(selectors.getUnsyncedLocalConsents(getState())).toEqual([]);
});

test('without the service a first start has the built-in purposes and asks nothing', async () => {
  isDown = true;
  await refresh();
  expect(selectors.getConsents(getState()).data.map(({ status }) => status)).toEqual(
    Array(5).fill('NOT_ASKED'),
  );
  expect(asked()).toEqual([false, false]);
});
