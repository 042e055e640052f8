import { createCanvas, loadImage } from '@napi-rs/canvas';

export interface Picture {
  name: string;
  bytes: Buffer;
}

const COLUMNS = 8;
const WIDTH = 240;
const GAP = 8;
const LINE = 26;

/** Many pictures on one sheet, row by row, each with its name above it. */
export async function contactSheet(pictures: readonly Picture[]): Promise<Buffer> {
  const images = await Promise.all(pictures.map(({ bytes }) => loadImage(bytes)));
  const height = Math.max(...images.map((image) => (image.height * WIDTH) / image.width));
  const columns = Math.min(COLUMNS, images.length);
  const rows = Math.ceil(images.length / columns);
  const sheet = createCanvas(columns * (WIDTH + GAP) + GAP, rows * (height + LINE + GAP) + GAP);
  const context = sheet.getContext('2d');
  context.fillStyle = '#20242a';
  context.fillRect(0, 0, sheet.width, sheet.height);
  context.font = '18px sans-serif';
  context.fillStyle = '#ffffff';
  for (const [i, image] of images.entries()) {
    const x = GAP + (i % columns) * (WIDTH + GAP);
    const y = GAP + Math.floor(i / columns) * (height + LINE + GAP);
    context.fillText(pictures[i].name, x, y + LINE - 8, WIDTH);
    context.drawImage(image, x, y + LINE, WIDTH, (image.height * WIDTH) / image.width);
  }
  return sheet.encode('jpeg', 88);
}
