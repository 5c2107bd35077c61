import { connectAirship, init, registerTicketPresence, setUserId } from './airship';
import * as service from './pushService';

jest.mock('./pushService', () => ({
  ...jest.requireActual('./pushService'),
  addTag: jest.fn(),
  removeTag: jest.fn(),
  setAttribute: jest.fn(),
  removeAttribute: jest.fn(),
}));

const mockCollect = jest.fn(async (_name: string, _body: object) => {});
jest.mock('./services/collect', () => ({
  collect: (name: string, body: object) => mockCollect(name, body),
}));

test('tells the service of tickets only when their number changes', () => {
  const at = (hour: string) => ({ expires: `2027-01-01T${hour}:00:00Z` });
  registerTicketPresence(undefined);
  expect(service.removeTag).toHaveBeenCalledWith('has_tickets');
  expect(service.removeAttribute).toHaveBeenCalledWith('ticket_nearest_to_expiry');

  registerTicketPresence([at('10'), { expires: 'soon' }, at('09')]);
  registerTicketPresence([at('07'), at('07'), at('07')]);
  expect(jest.mocked(service.addTag).mock.calls).toEqual([['had_tickets'], ['has_tickets']]);
  expect(jest.mocked(service.setAttribute).mock.calls).toEqual([
    ['ticket_nearest_to_expiry', new Date('2027-01-01T09:00:00Z')],
  ]);
});

test('opens a message once, however often the service was started', async () => {
  const openMessage = jest.fn();
  connectAirship({ openMessage, openLink: jest.fn() });
  await init(jest.fn());
  await init(jest.fn());
  service.displayMessage('m');
  service.displayMessage();
  expect(openMessage.mock.calls).toEqual([['m']]);
});

test('tells the service who is signed in, though the start knew it first', () => {
  setUserId('ann');
  expect(mockCollect).not.toHaveBeenCalled();
  service.takeOff({ appKey: 'local' } as never);
  expect(mockCollect.mock.calls).toEqual([
    ['push', expect.objectContaining({ call: 'identifyContact', userId: 'ann' })],
  ]);
});
