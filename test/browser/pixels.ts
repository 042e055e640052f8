import { createCanvas, loadImage } from '@napi-rs/canvas';

/** How many pixels of a picture have each colour, in steps of 16. */
async function countOf(png: Buffer) {
  const image = await loadImage(png);
  const context = createCanvas(image.width, image.height).getContext('2d');
  context.drawImage(image, 0, 0);
  const { data } = context.getImageData(0, 0, image.width, image.height);
  const colours = new Map<number, number>();
  for (let i = 0; i < data.length; i += 4) {
    const colour = ((data[i] >> 4) << 8) | ((data[i + 1] >> 4) << 4) | (data[i + 2] >> 4);
    colours.set(colour, (colours.get(colour) ?? 0) + 1);
  }
  return colours;
}

/** How many different colours a picture has. A blank page has one, a drawn one has hundreds. */
export const coloursIn = async (png: Buffer) => (await countOf(png)).size;

/** Which part of it is black, as where a picture has gone. */
export async function blackIn(png: Buffer) {
  const colours = await countOf(png);
  return (colours.get(0) ?? 0) / [...colours.values()].reduce((sum, one) => sum + one);
}
