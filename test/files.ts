// What the client asks for in tests must also be there when it is built, where nobody draws on demand.

import { borrowedPaths } from '../art/borrowed';
import { scenes } from '../src/engine/scene';
import { sounds } from '../src/engine/sound';
import { bakedPaths } from '../tools/client/bakedPaths';

/** Since the game began. */
export const asked = new Set<string>();
const allPaths = async () => new Set([...(await bakedPaths(scenes)), ...borrowedPaths]);
let known = await allPaths();
let scenesThen = scenes.size;

export const noteFile = (url: string) => {
  asked.add(url.replace(/\?.*/, ''));
};

/** Fails with the names of files that the build would not bring. Each is told once. */
export async function checkFiles() {
  for (const { url } of sounds.played) asked.add(url);
  const lost = () => [...asked].filter((url) => !known.has(url));
  if (lost().length && scenes.size !== scenesThen) {
    known = await allPaths();
    scenesThen = scenes.size;
  }
  const missing = lost();
  asked.clear();
  if (!missing.length) return;
  const hosts = missing.filter((url) => url.startsWith('res/spine/host/'));
  const ways = [
    hosts.length < missing.length &&
      'Draw it in a file that ends with .art.ts, or, if it is drawn by its number, name it in one that ends with .files.ts.',
    hosts.length &&
      "Who invites to an event comes with the ground that he stands on: draw that by eventView('garden', { hero: '小乔' }).",
  ].filter(Boolean);
  throw new Error(`The built client would lack ${missing.join(', ')}. ${ways.join(' ')}`);
}
