import type { Locator, Page } from '@playwright/test';
import {
  BinaryBitmap,
  DecodeHintType,
  HybridBinarizer,
  QRCodeReader,
  RGBLuminanceSource,
  type Reader,
} from '@zxing/library';

/** A vector drawing, the only one that is black in every theme, or a JPEG from the ticket. */
const CODE = 'svg:has(> path[fill="#000000"]), img[src^="data:image/jpeg"]';

/** The image contains only the code. Without this hint the library misses about two percent of the codes. */
const hints = new Map([[DecodeHintType.PURE_BARCODE, true]]);

const decode = (light: number[], width: number, height: number, reader: Reader = new QRCodeReader()) => {
  const source = new RGBLuminanceSource(Uint8ClampedArray.from(light), width, height);
  return reader.decode(new BinaryBitmap(new HybridBinarizer(source)), hints).getText();
};

/** Decodes the code that is visible on the screen. */
export const readCode = async (place: Page | Locator, reader?: Reader) => {
  const code = place.locator(CODE).last();
  const png = (await code.screenshot({ scale: 'css' })).toString('base64');
  const { width, height, light } = await code.evaluate(async (drawn, data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    // The image has a white margin with transparent rounded corners.
    const edge = drawn.matches('img') ? 12 : 0;
    const width = image.width - 2 * edge;
    const height = image.height - 2 * edge;
    const context = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
    context.drawImage(image, -edge, -edge);
    const { data: dots } = context.getImageData(0, 0, width, height);
    return {
      width,
      height,
      // One channel is enough, since codes are black and white.
      light: Array.from({ length: dots.length / 4 }, (__, dot) => dots[4 * dot]!),
    };
  }, png);
  return decode(light, width, height, reader);
};

/** A row of dark squares in the outline of a code. */
const darkRow = /M(\d+) (\d+)h(\d+)v1/g;

/** Decodes the code among the drawings of a phone's screen, which are outlines. */
export const readDrawnCode = (outlines: string[]) => {
  const rows = outlines
    .flatMap(outline => [...outline.matchAll(darkRow)])
    .map(([, ...numbers]) => numbers.map(Number));
  const isDark = (column: number, row: number) =>
    rows.some(([x = 0, y, length = 0]) => y === row && x <= column && column < x + length);
  const squares = Math.max(...rows.map(([, y = 0]) => y)) + 1;
  // Four dots for each square, and a margin of four squares.
  const size = 4 * (squares + 8);
  const square = (dot: number) => Math.floor(dot / 4) - 4;
  const light = Array.from({ length: size * size }, (_, dot) =>
    isDark(square(dot % size), square(Math.floor(dot / size))) ? 0 : 255,
  );
  return decode(light, size, size);
};
