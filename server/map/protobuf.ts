/** Encodes the types of fields that glyphs need. */
const VARINT = 0;
const BYTES = 2;

export const number = (field: number, value: number) => join([varint(field * 8 + VARINT), varint(value)]);
export const signed = (field: number, value: number) => number(field, value < 0 ? -2 * value - 1 : 2 * value);
export const bytes = (field: number, value: Uint8Array) =>
  join([varint(field * 8 + BYTES), varint(value.length), value]);
export const text = (field: number, value: string) => bytes(field, new TextEncoder().encode(value));
export const message = (field: number, fields: Uint8Array[]) => bytes(field, join(fields));

const varint = (value: number): Uint8Array => {
  const digits: number[] = [];
  let rest = value;
  while (rest > 127) {
    digits.push((rest % 128) + 128);
    rest = Math.floor(rest / 128);
  }
  return Uint8Array.from([...digits, rest]);
};

const join = (parts: Uint8Array[]): Uint8Array => new Uint8Array(Buffer.concat(parts));
