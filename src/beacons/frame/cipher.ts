import { toByteArray } from './bytes';

const KEY_LENGTH = 8;

const keyedState = (key: Uint8Array): Uint8Array => {
  const state = Uint8Array.from({ length: 256 }, (_, i) => i);
  let j = 0;
  for (let i = 0; i < 256; i++) {
    const held = state[i]!;
    j = (j + held + key[i % KEY_LENGTH]!) & 255;
    state[i] = state[j]!;
    state[j] = held;
  }
  return state;
};

/**
 * The stream cipher of the beacons. Its key schedule is that of RC4, but every encrypted byte also changes the state,
 * so that it affects all following bytes.
 */
export const createCipher = (key: string) => {
  const keyBytes = toByteArray(key);
  if (keyBytes.length !== KEY_LENGTH) throw new Error('The key of the beacons has to be 8 bytes long');
  const start = keyedState(keyBytes);

  const run = (input: Uint8Array, isDeciphering: boolean): Uint8Array => {
    const state = start.slice();
    const output = new Uint8Array(input.length);
    let j = 0;
    for (let k = 0; k < input.length; k++) {
      const i = (k + 1) & 255;
      const held = state[i]!;
      const t = (j + held) & 255;
      state[i] = state[t]!;
      state[t] = held;
      output[k] = input[k]! ^ state[(state[i]! + held) & 255]!;
      j = (t + (isDeciphering ? input : output)[k]!) & 255;
    }
    return output;
  };
  return {
    encipher: (bytes: Uint8Array) => run(bytes, false),
    decipher: (bytes: Uint8Array) => run(bytes, true),
  };
};
