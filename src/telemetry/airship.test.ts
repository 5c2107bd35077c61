import * as service from '@/device/pushService';
import { connectAirship, init, registerTicketPresence } from './airship';

jest.mock('@/device/pushService', () => ({
  ...jest.requireActual('@/device/pushService'),
  addTag: jest.fn(),
  removeTag: jest.fn(),
  setAttribute: jest.fn(),
  removeAttribute: jest.fn(),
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
