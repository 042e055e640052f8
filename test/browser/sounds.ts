import type { Page } from 'playwright-core';

declare global {
  /** Names of what sounds now, in the order in which it began. */
  var sounding: string[];
}

/** Tells what sounds in a page that is opened afterwards: names under the folder of sounds, one for each time. */
export async function soundsIn(page: Page) {
  await page.addInitScript(() => {
    globalThis.sounding = [];
    const names = new WeakMap<object, string>();
    // The game puts files together anew from what it has fetched: only their bytes are still the same.
    const fetched = new Map<number, string>();
    const sumOf = (bytes: ArrayBuffer) => new Uint8Array(bytes).reduce((sum, byte) => (sum * 31 + byte) | 0, 0);
    const usualFetch = globalThis.fetch;
    globalThis.fetch = async (...asked) => {
      const reply = await usualFetch(...asked);
      const [, name] = /\/sound\/(.+)\.\w+$/.exec(reply.url) ?? [];
      if (name) fetched.set(sumOf(await reply.clone().arrayBuffer()), name);
      return reply;
    };
    const { decodeAudioData } = BaseAudioContext.prototype;
    BaseAudioContext.prototype.decodeAudioData = function (bytes, done, ...more) {
      const name = fetched.get(sumOf(bytes)) ?? 'unknown';
      const named = (sound: AudioBuffer) => {
        names.set(sound, name);
        done?.(sound);
      };
      return decodeAudioData.call(this, bytes, named, ...more);
    };
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      start.apply(this, when);
      const name = this.buffer && names.get(this.buffer);
      if (!name) return;
      sounding.push(name);
      this.addEventListener('ended', () => sounding.splice(sounding.indexOf(name), 1));
    };
  });
  return () => page.evaluate(() => sounding);
}
