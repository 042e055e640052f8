import { createCanvas, loadImage } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { withoutProfile } from './withoutProfile';

test('a picture is smaller without its profile, and looks the same', async () => {
  const pixels = async (bytes: Uint8Array) => {
    const canvas = createCanvas(30, 20);
    canvas.getContext('2d').drawImage(await loadImage(bytes), 0, 0);
    return canvas.data().toString('base64');
  };
  const canvas = createCanvas(30, 20);
  const context = canvas.getContext('2d');
  context.fillStyle = '#c8402f80';
  context.fillRect(3, 4, 20, 10);
  const full = canvas.toBuffer('image/webp');
  const lean = withoutProfile(full);
  expect(full.length - lean.length).toBeGreaterThan(400);
  expect(await pixels(lean)).toBe(await pixels(full));
});
