import type { getMopinionDelays } from '@/config/remoteConfig';
import { setStore } from '@/store/storeRef';
import { publish } from '@/utils/pubSub';
import { deploy } from '../surveyService';
import * as amplitude from './amplitudeEventSender';
import * as mopinion from './mopinion';

jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  AMPLITUDE_ADDRESS: 'https://events.example',
  AMPLITUDE_KEY: 'key',
  MOPINION_ID: 'surveys',
}));
jest.mock('@/config/localNetwork', () => ({
  ...jest.requireActual('@/config/localNetwork'),
  localOrigin: () => 'https://surveys.example',
}));
const mockOpened = jest.fn();
jest.mock('@/device/browser', () => ({ openPage: async (url: string) => mockOpened(url) }));

const fetched = jest.fn<Promise<Response>, [string, RequestInit]>();
global.fetch = fetched as never;

let isOn = true;
beforeEach(() => {
  jest.useFakeTimers();
  isOn = true;
  const featureToggles = () => ({ mopinion: { enabledLocally: isOn } });
  setStore({ getState: () => ({ preferences: { featureToggles: featureToggles() } }) } as never);
  fetched.mockReset().mockImplementation(async () => new Response('{"PAID":"purchase"}'));
  mockOpened.mockReset();
});

test('only feedback about how busy it is reaches the event service', () => {
  amplitude.captureEvent('PRESS_SEARCH_RESULT', {});
  expect(fetched).not.toHaveBeenCalled();
  const properties = { uuid: 'me', deviceId: 'phone', version: '17', level: 'high' };
  amplitude.captureEvent('OCCUPANCY_FEEDBACK', properties);
  const [address, { body }] = fetched.mock.lastCall!;
  expect(address).toBe('https://events.example/2/httpapi');
  expect(JSON.parse(String(body))).toEqual({
    api_key: 'key',
    events: [
      {
        user_id: 'me',
        device_id: 'phone',
        app_version: '17',
        event_type: 'OCCUPANCY_FEEDBACK',
        event_properties: properties,
      },
    ],
  });
});

test('a survey follows its event after the delay, and opens when the traveller agrees', async () => {
  const askForConfirmation = jest.fn<Promise<boolean>, [string]>().mockResolvedValue(false);
  const remove = deploy({ deploymentId: 'surveys', askForConfirmation, getLanguage: () => 'nl' });
  mopinion.captureEvent('PAID');
  // Whether surveys are on is checked when the event happens, not when it is sent.
  isOn = false;
  mopinion.captureEvent('PAID');
  await jest.advanceTimersByTimeAsync(2999);
  expect(askForConfirmation).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(askForConfirmation.mock.calls).toEqual([['purchase']]);
  expect(mockOpened).not.toHaveBeenCalled();

  isOn = true;
  askForConfirmation.mockResolvedValue(true);
  const mopinionDelays: ReturnType<typeof getMopinionDelays> = { PAID: 0 };
  publish('remote-config', { mopinion: mopinionDelays } as never);
  mopinion.captureEvent('PAID');
  await jest.advanceTimersByTimeAsync(0);
  expect(mockOpened).toHaveBeenCalledWith('https://surveys.example/survey/forms/purchase?language=nl');
  remove();
});
