import qrcode from 'qrcode-generator';

const QUIET_ZONE = 4;

const segment = (marker: number, content: number[]) => {
  const length = content.length + 2;
  return [0xff, marker, length >> 8, length & 255, ...content];
};

/** The Huffman table for brightness: the number of codes of each length, then their values. */
const sizes = [0, 1, 5, 1, 1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0];
const sizeCodes = [
  '00',
  '010',
  '011',
  '100',
  '101',
  '110',
  '1110',
  '11110',
  '111110',
  '1111110',
  '11111110',
  '111111110',
];
/** The only code for details, "none". */
const END_OF_BLOCK = '0';

const signed = (value: number, size: number) =>
  (value < 0 ? value + 2 ** size - 1 : value).toString(2).padStart(size, '0');

/**
 * Draws a code as a JPEG, in which each square is a block of eight by eight pixels of one colour. Such blocks need
 * only a small part of the format.
 */
export const codePicture = (text: string) => {
  const code = qrcode(0, 'M');
  code.addData(text);
  code.make();
  const count = code.getModuleCount();
  const side = count + 2 * QUIET_ZONE;
  const isDark = (row: number, column: number) =>
    row >= 0 && column >= 0 && row < count && column < count && code.isDark(row, column);

  let bits = '';
  let before = 0;
  for (let index = 0; index < side * side; index += 1) {
    const row = Math.floor(index / side) - QUIET_ZONE;
    // In steps of eight, the value in the quantisation table: -128 is black and 127 white.
    const level = isDark(row, (index % side) - QUIET_ZONE) ? -128 : 127;
    const change = level - before;
    const size = change ? Math.floor(Math.log2(Math.abs(change))) + 1 : 0;
    bits += sizeCodes[size]! + (size ? signed(change, size) : '') + END_OF_BLOCK;
    before = level;
  }
  bits = bits.padEnd(Math.ceil(bits.length / 8) * 8, '1');
  const body: number[] = [];
  for (let at = 0; at < bits.length; at += 8) {
    const byte = Number.parseInt(bits.slice(at, at + 8), 2);
    // 0xff starts a segment, so it must be followed by a zero.
    body.push(...(byte === 0xff ? [0xff, 0] : [byte]));
  }

  const pixels = side * 8;
  const edge = [pixels >> 8, pixels & 255];
  return Buffer.from([
    0xff,
    0xd8,
    ...segment(0xe0, [0x4a, 0x46, 0x49, 0x46, 0, 1, 1, 0, 0, 1, 0, 1, 0, 0]),
    ...segment(0xdb, [0, ...Array.from({ length: 64 }, () => 8)]),
    ...segment(0xc0, [8, ...edge, ...edge, 1, 1, 0x11, 0]),
    ...segment(0xc4, [0, ...sizes, ...sizeCodes.keys()]),
    ...segment(0xc4, [0x10, 1, ...Array.from({ length: 15 }, () => 0), 0]),
    ...segment(0xda, [1, 1, 0, 0, 63, 0]),
    ...body,
    0xff,
    0xd9,
  ]).toString('base64');
};
