/* oxlint-disable typescript/consistent-type-imports -- the module is loaded anew with each page */
const minutes = 60_000;

/** Loads the page again: only stored data remains. */
const openPage = () => {
  jest.resetModules();
  const notifications: typeof import('./notifications') = require('./notifications');
  return { ...notifications, phone: window.phone };
};

beforeEach(() => {
  localStorage.clear();
  jest.useFakeTimers();
});

test('keeps a reminder over a reload, shows it when it is due and tells of the tap', async () => {
  const first = openPage();
  first.phone.setPermission('notifications', 'granted');
  const due = new Date(Date.now() + 10 * minutes);
  await first.scheduleLocalNotification({ id: 7, message: 'Too early', userInfo: { stop: 1 } }, due);
  await first.scheduleLocalNotification({ id: 7, message: 'Time to leave', userInfo: { stop: 1 } }, due);
  await first.scheduleLocalNotification({ id: 8, message: 'Cancelled' }, due);
  await first.cancelScheduledNotification(8);
  jest.clearAllTimers();

  const second = openPage();
  expect(await second.getScheduledNotifications()).toEqual([expect.objectContaining({ id: '7' })]);
  await jest.advanceTimersByTimeAsync(10 * minutes);
  expect(second.phone.state.notifications).toHaveLength(1);
  expect(await second.getScheduledNotifications()).toEqual([]);

  const onTap = jest.fn();
  second.addNotificationTapListener(onTap);
  second.phone.tapNotification(7);
  expect(onTap).toHaveBeenCalledWith({ id: '7', message: 'Time to leave', userInfo: { stop: 1 } });
});

test('drops a reminder whose moment passed while no page was open', async () => {
  const first = openPage();
  first.phone.setPermission('notifications', 'granted');
  await first.scheduleLocalNotification({ id: 7, message: 'Time to leave' }, new Date(Date.now() + minutes));
  jest.clearAllTimers();
  jest.setSystemTime(Date.now() + 60 * minutes);

  const second = openPage();
  await jest.advanceTimersByTimeAsync(minutes);
  expect(await second.getScheduledNotifications()).toEqual([]);
  expect(second.phone.state.notifications).toEqual([]);
});
