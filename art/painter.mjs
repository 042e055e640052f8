// Draws SVG text in a process of its own: a drawing that the renderer can't bear ends this one, not the server.
import { renderAsync } from '@resvg/resvg-js';

process.on('message', async ({ id, drawing, options, asPixels }) => {
  try {
    const picture = await renderAsync(drawing, options);
    const { width, height } = picture;
    process.send({ id, width, height, bytes: asPixels ? picture.pixels : picture.asPng() });
  } catch (error) {
    process.send({ id, error: String(error) });
  }
});
