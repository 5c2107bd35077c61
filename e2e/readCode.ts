import type { Page } from '@playwright/test';
import {
  BinaryBitmap,
  GlobalHistogramBinarizer,
  HybridBinarizer,
  QRCodeReader,
  RGBLuminanceSource,
  type Reader,
} from '@zxing/library';

/** The screen, seen from closer by. */
const look = async (page: Page, png: string, scale: number) => {
  const { width, height, light } = await page.evaluate(
    async ([data, factor]) => {
      const image = new Image();
      image.src = `data:image/png;base64,${data}`;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), {
        width: image.width * factor,
        height: image.height * factor,
      });
      const board = canvas.getContext('2d')!;
      board.drawImage(image, 0, 0, canvas.width, canvas.height);
      const pixels = board.getImageData(0, 0, canvas.width, canvas.height).data;
      return {
        width: canvas.width,
        height: canvas.height,
        light: Array.from({ length: pixels.length / 4 }, (_, pixel) => pixels[pixel * 4 + 1]!),
      };
    },
    [png, scale] as const,
  );
  return new RGBLuminanceSource(Uint8ClampedArray.from(light), width, height);
};

/** What an inspector's scanner reads from the screen. Like a hand, it comes closer until it can. */
export const readCode = async (page: Page, reader: Reader = new QRCodeReader()) => {
  const png = (await page.screenshot({ scale: 'css' })).toString('base64');
  let failure: unknown;
  for (const scale of [1, 1.5, 2, 3]) {
    const source = await look(page, png, scale);
    for (const Binarizer of [HybridBinarizer, GlobalHistogramBinarizer]) {
      try {
        return reader.decode(new BinaryBitmap(new Binarizer(source))).getText();
      } catch (error) {
        failure = error;
      }
    }
  }
  throw failure;
};
