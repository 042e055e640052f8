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
    const { arrayBuffer } = Response.prototype;
    Response.prototype.arrayBuffer = async function () {
      const bytes = await arrayBuffer.call(this);
      names.set(bytes, this.url.replace(/.*\/sound\/|\.\w+$/g, ''));
      return bytes;
    };
    const { decodeAudioData } = BaseAudioContext.prototype;
    BaseAudioContext.prototype.decodeAudioData = function (bytes, done, ...more) {
      const name = names.get(bytes) ?? 'unknown';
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
