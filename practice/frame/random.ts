/** A fixed sequence of numbers from 0 up to 1: the same seed always gives the same one. `seed.at` says how far it is. */
export function draw(seed: { at: number }): number {
  seed.at = (seed.at + 0x6d2b79f5) | 0;
  let mixed = Math.imul(seed.at ^ (seed.at >>> 15), seed.at | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
}

/** A seed from a text. */
export const seedOf = (text: string) => {
  let at = 0;
  for (let i = 0; i < text.length; i++) at = (Math.imul(at, 31) + text.charCodeAt(i)) | 0;
  return { at };
};
