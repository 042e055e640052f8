import { createCanvas, loadImage } from '@napi-rs/canvas';

/** How many different colours a picture has, in steps of 16. A blank page has one, a drawn one has hundreds. */
export async function coloursIn(png: Buffer) {
  const image = await loadImage(png);
  const context = createCanvas(image.width, image.height).getContext('2d');
  context.drawImage(image, 0, 0);
  const { data } = context.getImageData(0, 0, image.width, image.height);
  const colours = new Set<number>();
  for (let i = 0; i < data.length; i += 4) {
    colours.add(((data[i] >> 4) << 8) | ((data[i + 1] >> 4) << 4) | (data[i + 2] >> 4));
  }
  return colours.size;
}
