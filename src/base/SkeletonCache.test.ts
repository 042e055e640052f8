import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../engine/clock';
import { Image } from '../engine/Image';
import { loader } from '../engine/loader';
import { pictureAt } from '../engine/pictures';
import { set } from '../engine/set';
import { setSource, source } from '../engine/source';
import { stage } from '../engine/stage';
import { resetStores } from '../engine/store';
import { Global } from './Global';
import { type PooledRole, SkeletonCache } from './SkeletonCache';

const skeleton = new TextEncoder().encode(
  JSON.stringify({
    skeleton: { version: '5.5', name: 'a', frameRate: 30, armature: [{ name: 'a', bone: [{ name: 'root' }] }] },
    sheet: { SubTexture: [] },
  }),
).buffer;

beforeEach(() => {
  resetStores();
  clock.now = 1_000_000;
  setSource({
    bytes: async () => skeleton,
    picture: async () => ({ width: 10, height: 10 }),
    font: async () => {},
  });
});

const body = (id: number) => `res/spine/hero/${id}.sk`;
const arrived = () => new Promise((resolve) => setTimeout(resolve));
/** Lets time pass, with a sweep at its end. */
const sweepAfter = (ms: number) => {
  clock.now += ms;
  SkeletonCache.update();
};
async function load(path: string) {
  const res = SkeletonCache.getRes(path);
  await arrived();
  return res;
}
const wait = async (path: string, dispose = vi.fn()) => {
  const role: PooledRole = { res: await load(path), dispose };
  return { role, dispose };
};

test('a skeleton goes ten seconds after its last use and comes back when it is shown again', async () => {
  const idle = await load(body(1));
  const shown = await load(body(2));
  const kept = await load('res/spine/10001.sk');
  expect(idle.getTemplet()).toBeDefined();
  expect(SkeletonCache.getRes(body(1))).toBe(idle);

  clock.now += 10_001;
  shown.update();
  SkeletonCache.update();
  expect([idle.isReady, shown.isReady, kept.isReady]).toEqual([false, true, true]);
  expect(pictureAt('res/spine/hero/1.png').ready).toBe(false);

  // Its figure was only hidden, and did not ask the cache again.
  idle.update();
  await arrived();
  expect(idle.isReady).toBe(true);
});

test('a figure whose file came damaged is asked for again', async () => {
  let file = skeleton.slice(0, 20);
  setSource({ bytes: async () => file, picture: async () => ({ width: 10, height: 10 }), font: async () => {} });
  const res = await load(body(1));
  expect([res.isReady, res.isMissing]).toEqual([false, true]);
  file = skeleton;
  stage.tick(5000, clock.now);
  await arrived();
  expect([res.isReady, res.isMissing]).toEqual([true, false]);
});

test('sweeps are ten seconds apart and rest while the page is hidden', async () => {
  const res = await load(body(1));
  SkeletonCache.stamp = clock.now + 5000;
  sweepAfter(15_000);
  expect(res.isReady).toBe(true);
  stage.show(false);
  sweepAfter(60_000);
  expect(res.isReady).toBe(true);
  stage.show(true);
  sweepAfter(0);
  expect(res.isReady).toBe(false);
});

test('two skeletons are never shared', async () => {
  expect(await load('res/spine/10100.sk')).not.toBe(await load('res/spine/10100.sk'));
});

test('waiting figures hold their skeleton, two of a body at most, for two minutes', async () => {
  const first = await wait(body(1));
  const second = await wait(body(1));
  expect([first, second, first].map(({ role }) => SkeletonCache.cacheRole('1', role))).toEqual([true, true, false]);

  sweepAfter(119_000);
  expect(first.role.res.isReady).toBe(true);
  sweepAfter(11_000);
  expect([first.dispose.mock.calls, second.dispose.mock.calls]).toEqual([[[false]], [[false]]]);
  expect(SkeletonCache.getCacheRole('1')).toBeUndefined();
  sweepAfter(11_000);
  expect(first.role.res.isReady).toBe(false);
});

test('a skeleton is free once its last waiting figure has gone back to battle', async () => {
  const { role } = await wait(body(1));
  SkeletonCache.cacheRole('1', role);
  clock.now += 60_000;
  expect(SkeletonCache.getCacheRole('1')).toBe(role);
  SkeletonCache.update();
  expect(role.res.isReady).toBe(true);
  sweepAfter(11_000);
  expect(role.res.isReady).toBe(false);
});

test('pictures go five hundred frames after they were last on the stage', async () => {
  const image = new Image();
  image.skin = 'res/cg/story.png';
  Global.resource.add(image.skin);
  const picture = pictureAt(image.skin);
  stage.add(image);
  await arrived();
  clock.frame += 1000;
  sweepAfter(11_000);
  expect(picture.ready).toBe(true);
  image.remove();
  clock.frame += 500;
  sweepAfter(11_000);
  expect(picture.ready).toBe(true);
  clock.frame += 1;
  sweepAfter(11_000);
  expect(picture.ready).toBe(false);
});

test('when memory is short, pictures go that nobody has seen for minutes, the longest first, and come back', async () => {
  // 64 MB each.
  setSource({ ...source(), picture: async () => ({ width: 4096, height: 4096 }) });
  const skins = ['a', 'kept', 'b', 'c'].map((name) => `res/image/com/${name}/bg.jpg`);
  loader.load(skins);
  await arrived();
  const images = skins.map((skin) => stage.add(set(new Image(), { skin })));
  const pictures = skins.map(pictureAt);
  pictures[1].isKept = true;
  for (const image of images) {
    clock.time += 1000;
    image.remove();
  }
  stage.add(images[0]);
  const there = () => pictures.map(({ ready }) => ready);
  clock.time += 170_000;
  sweepAfter(11_000);
  expect(there()).toEqual([true, true, true, true]);
  clock.time += 20_000;
  sweepAfter(11_000);
  // One is on the stage, and one shall stay.
  expect(there()).toEqual([true, true, false, false]);
  images[0].remove();
  clock.time += 200_000;
  sweepAfter(11_000);
  expect(there()).toEqual([false, true, false, false]);
  stage.add(images[3]);
  await arrived();
  expect(there()).toEqual([false, true, false, true]);
});

test('skeletons on the keep list outlast sweeps, but not the start of a battle', async () => {
  const res = await load(body(1));
  SkeletonCache.setOutCaches([body(1), body(2)]);
  sweepAfter(60_000);
  expect(res.isReady).toBe(true);
  SkeletonCache.clearAll();
  expect(res.isReady).toBe(false);
});

test('a battle asks panels for their pictures that were opened five minutes ago', () => {
  const panel = (inStage: boolean, age: number) => {
    const view = new Image();
    const clearTex = vi.fn();
    Global.ui2panel.set(view, { inStage: () => inStage, clearTex, onResize() {} });
    Global.ui2time.set(view, clock.now - age);
    return clearTex;
  };
  const panels = [panel(false, 300_000), panel(false, 299_999), panel(true, 300_000)];
  SkeletonCache.clearAll();
  expect(panels.map((clearTex) => clearTex.mock.calls.length)).toEqual([1, 0, 0]);
});
