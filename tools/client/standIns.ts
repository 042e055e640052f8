/** Of an atlas: a picture that names a file is another one under a second name. */
type Frames = Record<string, [...place: unknown[], slice: string, file: string]>;
const FILE = 5;

/** What an atlas says, without the second names of pictures that a publisher has brought himself. */
export function withoutStandIns(path: string, atlas: Uint8Array, own: ReadonlySet<string>): Uint8Array {
  const [home] = /^res\/image\/[^/]+\//.exec(path) ?? [''];
  const said: { frames: Frames } = JSON.parse(Buffer.from(atlas).toString());
  const left = Object.entries(said.frames).filter(([name, frame]) => !frame[FILE] || !own.has(home + name));
  return Buffer.from(JSON.stringify({ ...said, frames: Object.fromEntries(left) }));
}
