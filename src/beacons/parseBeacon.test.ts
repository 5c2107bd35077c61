import { toByteArray, toHexString } from './frame/bytes';
import { createCipher } from './frame/cipher';
import { parseBeacon } from './parseBeacon';

jest.mock('@/config/buildConfig', () => ({
  BEACON_CIPHER_KEY: '0123456789abcdef',
  BEACON_TRAILER: 'c0de',
}));

const PAYLOAD = '000000000aa00000010000300e44049fd20001c0de';
const MESSAGE = '0000000000743742f77d0c80272e7c3acbea3551f53bb864dc82';

const frameOf = (payload: string) =>
  `0102030405${toHexString(createCipher('0123456789abcdef').encipher(toByteArray(payload)))}`;
const withVehicle = (number: number) =>
  frameOf(`000000${number.toString(16).padStart(6, '0')}${PAYLOAD.slice(12)}`);

beforeEach(() => jest.useFakeTimers({ now: 1_800_000_000_000 }));

it('reads what a vehicle sends, however its text is written', () => {
  const beacon = {
    __typename: 'Beacon',
    originalMessage: MESSAGE,
    decryptedMessage: PAYLOAD,
    timestamp: 1_800_000_000_000,
    vehicleNumber: '2720',
    block: 1,
    journey: 48,
    line: 3652,
    beaconStop: 303058,
    visibleStop: 303058,
    zone: 1,
    stopChangePerformed: 1_800_000_000_000,
    connectionStrength: -71,
    updateState: 'UNKNOWN',
  };
  expect(parseBeacon({ message: MESSAGE, rssi: -71 })).toEqual(beacon);
  expect(parseBeacon({ message: MESSAGE.toUpperCase() })).toEqual({
    ...beacon,
    originalMessage: MESSAGE.toUpperCase(),
    connectionStrength: 0,
  });
});

it.each([
  [2720, '2720'],
  [12345, '012345'],
  [123456, '123456'],
])('knows vehicle %i as %s', (sent, known) =>
  expect(parseBeacon({ message: withVehicle(sent) }).vehicleNumber).toBe(known),
);

it.each([
  ['of somebody else', `${MESSAGE.slice(0, -2)}00`],
  ['without a payload', '0000000000'],
  ['too short for its fields', frameOf('0000c0de')],
])('refuses a frame %s', (_, message) =>
  expect(() => parseBeacon({ message })).toThrow(`Incorrect beacon checksum, encrypted = ${message}`),
);
