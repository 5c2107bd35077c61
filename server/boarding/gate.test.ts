import type { BoardingEventInput } from '@/backend/graphqlOperations';
import { createAccounts } from '../accounts';
import { createRecords } from '../graphql/records';
import { createClock, createWorld } from '../world';
import { createGate } from './gate';

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T08:00:00Z'));
const world = createWorld({ clock });
let hasPass = true;
const gate = createGate(world, ({ boardingCard }) => Boolean(boardingCard) && hasPass);
const account = createAccounts(world).all()[0]!;
const { ride } = world.vehiclesOnTheRoad()[0]!;
const stopId = ride.line.stopIds[2]!;

const later = (minutes: number) => clock.set(clock.now() + minutes * 60_000);
const state = () => gate.stateOf(account, createRecords(world, 'nl'));
const board = (input: Partial<BoardingEventInput> = {}) => {
  gate.board(account, { cardNumber: '1', boardingType: 'START', ...input });
  return state();
};
beforeEach(() => {
  account.boardingCard = '1';
  gate.leave(account);
});

test('only the card that was chosen for it boards', () => {
  expect(() => board({ cardNumber: '2' })).toThrow('not the one');
  account.boardingCard = undefined;
  expect(() => board()).toThrow('not the one');
  expect(state()).toMatchObject({ isTravelling: false, isTravelAllowed: false });
});

test('without a travel pass in force nobody boards, but who is on board stays', () => {
  board();
  hasPass = false;
  expect(state()).toMatchObject({ isTravelling: true, isTravelAllowed: false });
  expect(() => board({ boardingType: 'TRANSFER' })).toThrow('No travel pass');
  hasPass = true;
});

test('ten presses and a lost answer are one boarding, at the stop that was sent', () => {
  const sent = { tripId: ride.id, vehicleNumber: ride.vehicleNumber, stopId };
  const first = board(sent);
  expect(first.context).toMatchObject({ tripId: ride.id, boardingStop: { id: stopId }, tripFinished: false });
  for (let press = 0; press < 9; press += 1) board(sent);
  later(1);
  expect(board(sent)).toMatchObject({ qrCode: first.qrCode, boardingTimestamp: first.boardingTimestamp });
});

test('a revision keeps the beginning and the code, a transfer does not', () => {
  const first = board({ stopId });
  later(2);
  const revised = board({ boardingType: 'REVISION', tripId: ride.id });
  expect(revised).toMatchObject({ qrCode: first.qrCode, boardingTimestamp: first.boardingTimestamp });
  expect(revised.context).toMatchObject({ tripId: ride.id, boardingStop: { id: stopId } });
  expect(board({ boardingType: 'TRANSFER' }).qrCode).not.toBe(first.qrCode);
});

test('a boarding ends by itself, after its vehicle has arrived', () => {
  board({ tripId: ride.id });
  clock.set(Date.parse(state().activeUntil!) - 1);
  expect(state()).toMatchObject({ isTravelling: true, context: { tripFinished: true } });
  later(1);
  expect(state()).toMatchObject({ isTravelling: false, linkedPivexCardNumber: '1' });
});
