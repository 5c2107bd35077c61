import type { Page } from '@playwright/test';
import { BinaryBitmap, HybridBinarizer, QRCodeReader, RGBLuminanceSource, type Reader } from '@zxing/library';

/** What an inspector's scanner reads from the screen. */
export const readCode = async (page: Page, reader: Reader = new QRCodeReader()) => {
  const picture = (await page.screenshot({ scale: 'css' })).toString('base64');
  const { width, height, light } = await page.evaluate(async png => {
    const image = new Image();
    image.src = `data:image/png;base64,${png}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), {
      width: image.width,
      height: image.height,
    });
    const board = canvas.getContext('2d')!;
    board.drawImage(image, 0, 0);
    const { data } = board.getImageData(0, 0, image.width, image.height);
    return {
      width: image.width,
      height: image.height,
      light: Array.from({ length: data.length / 4 }, (_, pixel) => data[pixel * 4 + 1]!),
    };
  }, picture);
  const source = new RGBLuminanceSource(Uint8ClampedArray.from(light), width, height);
  return reader.decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
};
