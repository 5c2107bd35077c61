import { payAlone } from '@/adyen/payAlone';
import type { RootState } from '@/store/state';
import { mayRestart } from './mayRestart';

const stateWith = (activeStopNotification?: object) =>
  ({ followYourRide: { activeStopNotification } }) as RootState;

test('an update waits for the end of a stop alarm, and of a payment', async () => {
  expect(mayRestart(stateWith())).toBe(true);
  expect(mayRestart(stateWith({ tripId: '1' }))).toBe(false);
  await payAlone(async () => expect(mayRestart(stateWith())).toBe(false));
  expect(mayRestart(stateWith())).toBe(true);
});
