import type { Source } from './source';

async function get(url: string) {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`${reply.status} ${url}`);
  return reply;
}

export const webSource: Source = {
  bytes: async (url) => (await get(url)).arrayBuffer(),
  async picture(url) {
    const resource = await createImageBitmap(await (await get(url)).blob());
    return { width: resource.width, height: resource.height, resource };
  },
  async font(url, family) {
    const face = await new FontFace(family, `url(${JSON.stringify(url)})`).load();
    document.fonts.add(face);
  },
};
