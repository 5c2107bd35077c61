import {
  AztecCodeReader,
  BinaryBitmap,
  DecodeHintType,
  HybridBinarizer,
  QRCodeReader,
  RGBLuminanceSource,
  type Reader,
} from '@zxing/library';
import { aztecMatrix, outlineOf, qrMatrix, type Matrix } from './matrix';

const SCALE = 6;
const MARGIN = 4;

/** Renders the path as an image for the decoder. */
const picture = (matrix: Matrix) => {
  const side = (matrix.length + 2 * MARGIN) * SCALE;
  const light = new Uint8ClampedArray(side * side).fill(255);
  for (const [, x, y, length] of outlineOf(matrix).matchAll(/M(\d+) (\d+)h(\d+)v1h-\d+z/g)) {
    const start = (Number(x) + MARGIN) * SCALE;
    for (let row = 0; row < SCALE; row += 1) {
      const line = ((Number(y) + MARGIN) * SCALE + row) * side;
      light.fill(0, line + start, line + start + Number(length) * SCALE);
    }
  }
  return new BinaryBitmap(new HybridBinarizer(new RGBLuminanceSource(light, side, side)));
};

/** The image contains nothing but the code. */
const alone = new Map([[DecodeHintType.PURE_BARCODE, true]]);

const ticket = 'RV1.7f3b2c90-55aa-4e1d-9c7e-0b1a2c3d4e5f.20270105T0820.MEUCIQDk3x8yUn5';

test.each<[string, (text: string) => Matrix | Promise<Matrix>, Reader]>([
  ['QR', qrMatrix, new QRCodeReader()],
  ['Aztec', aztecMatrix, new AztecCodeReader()],
])('a scanner reads the text back from the drawn %s code', async (_, encode, reader) => {
  for (const text of [ticket, ticket.repeat(6), '7']) {
    expect(reader.decode(picture(await encode(text)), alone).getText()).toBe(text);
  }
});

test('accents survive in a QR code', async () => {
  expect(new QRCodeReader().decode(picture(qrMatrix('Noël – €')), alone).getText()).toBe('Noël – €');
});
