import { getNotificationIdForTicket, isNotificationIdForActiveTicket } from './expiryNotifications';

test('the reminder of a ticket is known by its end, and told from all others', () => {
  const id = getNotificationIdForTicket({ validUntil: '2027-01-01T10:00:00Z' });
  expect(id).toBe('1038797600');
  expect([id, 10001, 10003].map(isNotificationIdForActiveTicket)).toEqual([true, false, false]);
});
