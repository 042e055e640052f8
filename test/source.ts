// Resources in tests: scenes as they stand in the code, pictures by their size alone.
import { pictureSize } from '../art';
import { type Poses, SkeletonData } from '../src/engine/SkeletonData';
import { scenes } from '../src/engine/scene';
import { NoSuchFile, type Source } from '../src/engine/source';
import { noteFile } from './files';
import { outside } from './time';

const sceneModules = import.meta.glob('../src/**/*.scene.ts');

/** Figures are read once as well, and their poses worked out. */
const figures = new WeakMap<ArrayBuffer | Uint8Array, SkeletonData>();
const { read } = SkeletonData;
SkeletonData.read = (bytes) => {
  const known = figures.get(bytes);
  if (known) return known;
  const figure = read(bytes);
  const poses = new Map<string, Poses>();
  const work = figure.poses.bind(figure);
  figure.poses = (animation) => {
    if (!poses.has(animation)) poses.set(animation, work(animation));
    return poses.get(animation)!;
  };
  figures.set(bytes, figure);
  return figure;
};

const encode = (value: unknown) => new TextEncoder().encode(JSON.stringify(value)).buffer;

async function sceneAt(path: string) {
  // Scenes of widgets may not be imported by anything yet.
  const name = path.slice(path.lastIndexOf('/') + 1);
  if (!scenes.has(path)) {
    const likely = Object.keys(sceneModules).filter((file) => file.endsWith(`/${name}.scene.ts`));
    await Promise.all(likely.map((file) => sceneModules[file]()));
  }
  if (!scenes.has(path)) await Promise.all(Object.values(sceneModules).map((load) => load()));
  return scenes.get(path);
}

/** Drawn once for all tests that share this code: the drawings stay as they are meanwhile. */
const drawn = new Map<string, Promise<ArrayBuffer>>();

async function bytes(url: string): Promise<ArrayBuffer> {
  const scene = /^res\/image\/com\/config\/(.+)\.json$/.exec(url)?.[1];
  if (scene) {
    const file = await sceneAt(scene);
    if (!file) throw new NoSuchFile(`There is no scene ${scene}`);
    return encode(file);
  }
  // Pictures of scenes are found without their sheets.
  if (/^res\/image\/.*\.atlas$/.test(url))
    return encode({ image: url.replace(/^.*\/(.+)\.atlas$/, '$1.sheet.png'), frames: {} });
  return fileAt(url.replace(/\?.*/, ''));
}

/** As the build would write it. */
export function fileAt(path: string): Promise<ArrayBuffer> {
  const file = drawn.get(path) ?? draw(path);
  drawn.set(path, file);
  return file;
}

async function draw(path: string) {
  const { resourceAt } = await import('../tools/client/resources');
  const found = await resourceAt(path);
  if (!found) throw new NoSuchFile(`There is no ${path}`);
  return new Uint8Array(await found.bytes()).buffer;
}

export const memorySource: Source = {
  bytes(url) {
    noteFile(url);
    return outside(bytes(url));
  },
  async picture(url) {
    noteFile(url);
    const size = pictureSize(url);
    if (!size && !url.endsWith('.sheet.png')) throw new NoSuchFile(`There is no ${url}`);
    return size ?? { width: 1, height: 1 };
  },
  // The measuring fonts are there from the start.
  async font(url) {
    noteFile(url);
  },
  sizeOf: pictureSize,
};
