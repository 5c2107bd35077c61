import * as push from './pushService';

const mockSaid: unknown[][] = [];
const mockListeners = new Map<string, (event: object) => void>();
jest.mock('@ua/react-native-airship', () => {
  const say =
    (call: string, answer?: unknown) =>
    async (...given: unknown[]) => {
      mockSaid.push([call, ...given]);
      return answer;
    };
  const messages = [{ id: 'm', title: 'Hello', sentDate: Date.UTC(2027, 0, 1), isRead: false, extras: {} }];
  return {
    __esModule: true,
    EventType: { DeepLink: 'deep link', PushNotificationStatusChangedStatus: 'status' },
    default: {
      takeOff: say('takeOff', true),
      addListener: (name: string, listener: (event: object) => void) => mockListeners.set(name, listener),
      privacyManager: { setEnabledFeatures: say('features') },
      messageCenter: { setAutoLaunchDefaultMessageCenter: () => {}, getMessages: async () => messages },
      contact: { identify: say('identify'), reset: say('reset') },
      locale: { setLocaleOverride: say('locale') },
    },
  };
});

const settle = () => new Promise(resolve => setTimeout(resolve, 5));
/** The calls to the service since the last check. */
const heard = async () => {
  await settle();
  return mockSaid.splice(0);
};
const settings = {
  appKey: 'key',
  appSecret: 'secret',
  site: 'eu',
  android: { icon: 'icon', accentColor: '#2B3034', defaultChannelId: 'ravelo' },
  urlAllowList: [],
} as const;

test('the service hears no more than it is allowed, and then the latest word on each subject', async () => {
  push.resetContact();
  push.setLocale('nl');
  push.takeOff({ ...settings, appKey: '', urlAllowList: [] });
  expect(await heard()).toEqual([]);
  expect(await push.getChannelId()).toBeUndefined();

  push.takeOff({ ...settings, urlAllowList: [] });
  push.identifyContact('ann');
  expect(await heard()).toEqual([
    [
      'takeOff',
      expect.objectContaining({ default: { appKey: 'key', appSecret: 'secret' }, enabledFeatures: [] }),
    ],
  ]);

  // Sent to the service as one change, though the app makes two.
  void push.enableFeatures(['message_center']);
  void push.disableFeatures(['analytics']);
  expect(await heard()).toEqual([
    ['features', ['message_center', 'tags_and_attributes', 'contacts', 'in_app_automation']],
    ['locale', 'nl'],
    ['identify', 'ann'],
  ]);
  expect(await push.getMessages()).toMatchObject([{ id: 'm', sentDate: '2027-01-01T00:00:00.000Z' }]);

  void push.disableFeatures(['push', 'message_center']);
  expect(await heard()).toEqual([['features', []]]);
  push.setLocale('fr');
  expect(await heard()).toEqual([]);
  expect(await push.getMessages()).toEqual([]);
});

test('what the service tells reaches the app', () => {
  const opened = jest.fn();
  const stopListening = push.addListener('deepLink', opened);
  push.addListener('notificationStatusChanged', opened);
  mockListeners.get('deep link')!({ deepLink: 'ravelo://inbox' });
  mockListeners.get('status')!({ status: { isUserOptedIn: true } });
  stopListening();
  mockListeners.get('deep link')!({ deepLink: 'ravelo://tickets' });
  expect(opened.mock.calls).toEqual([[{ deepLink: 'ravelo://inbox' }], [{ isUserOptedIn: true }]]);
});
