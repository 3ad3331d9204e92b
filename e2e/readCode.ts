import type { Page } from '@playwright/test';
import readQrCode from 'jsqr';

/** Reads the code on the screen like an inspector's scanner. */
export async function readCode(page: Page) {
  const picture = (await page.getByLabel('Billettkontroll').first().screenshot()).toString('base64');
  const { data, width, height } = await page.evaluate(async (base64) => {
    const image = new Image();
    image.src = `data:image/png;base64,${base64}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height);
    const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
    context.drawImage(image, 0, 0);
    const { data, width, height } = context.getImageData(0, 0, image.width, image.height);
    return { data: [...data], width, height };
  }, picture);
  return readQrCode(Uint8ClampedArray.from(data), width, height);
}
