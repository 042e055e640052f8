/*
 * Reads skeletons and sheets through skeletonResource, as a caller would, and checks what the game
 * relies on: animation names, events, heights and visibility. Most cases go through read and then
 * expectWhole, which looks for broken numbers, unknown parts and animations that show nothing. The
 * rest follow single values through the flat pose arrays, where the place of a number comes from
 * frame, slot and POSE_SIZE.
 */
import { loadImage } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { ActionName } from '../../src/data/ActionName';
import { POSE_SIZE, SkeletonData } from '../../src/engine/SkeletonData';
import { skeletonResource } from '.';
import { effectElements, effectShapes } from './effects/rules';

const read = async (name: string) => SkeletonData.read(await skeletonResource(`res/spine/${name}.sk`)!.bytes());
/**
 * Place of the opacity among the POSE_SIZE numbers of one slot; it is the seventh that draw in
 * sheet.ts unpacks.
 */
const ALPHA = 6;
const marks = /^(Fly|Big)_/;
/**
 * Names that begin with Fly_ or Big_ are not asked of a body, and the set drops values that occur
 * twice.
 */
const named = [...new Set(Object.values(ActionName))].filter((name) => !marks.test(name));

/** Every part that a slot shows lies on the sheet, and something is seen in the middle of every animation. */
function expectWhole(data: SkeletonData, name: string) {
  const parts = new Set(data.sheet.SubTexture.map((part) => part.name));
  for (const { displays } of data.slots) for (const { part } of displays) expect(parts, name).toContain(part);
  for (const [animation] of data.durations) {
    const { values, displays } = data.poses(animation);
    expect(values.every(Number.isFinite), `${name} ${animation}`).toBe(true);
    // The displays of all frames are searched together, so a single filled slot in a single frame
    // is enough; -1 stands for an empty one.
    expect(
      displays.some((display) => display >= 0),
      `${name} ${animation}`,
    ).toBe(true);
  }
}

// One for each way of fighting, beasts on legs and wings, and a wall.
test.each(['101001', '101005', '102001', '103001', '104001', '105003', '405010', '90000', '90001', '20018'])(
  'the body %s knows every animation that the game plays',
  async (body) => {
    const data = await read(`hero/${body}`);
    expect([...data.durations.keys()]).toEqual(expect.arrayContaining(named));
    expectWhole(data, body);
    // This body is held to the names and to expectWhole only, not to a shadow or a hit.
    if (body === '20018') return;
    expect(data.slots.find(({ bone }) => bone === 'bone_Shadow')?.name).toBe('shadow');
    expect(data.events.get('attack1')![0]?.name).toBe('Hit1');
  },
);

test('a great blow strikes first of all, throws its targets, and sets them down where they were', async () => {
  for (const body of ['101001', '101005', '102001', '103001', '104001', '90000']) {
    const data = await read(`hero/${body}`);
    const events = data.events.get('skill1')!;
    const at = (name: string) => events.find((event) => event.name === name)!.time;
    expect(events[0].name).toBe('Hit1');
    const path = data.path('skill1', 'bone_fly');
    // The path has 30 entries a second, so 500 ms is entry 15; the last of the six matrix numbers
    // is the vertical shift.
    const height = (ms: number) => path[Math.round((ms * 30) / 1000)][5];
    // Up is negative: the target must rise by more than 30 units.
    expect(Math.min(...path.map(([, , , , , y]) => y)), body).toBeLessThan(-30);
    // Rounding can leave -0, which toEqual tells apart from 0, hence Math.abs.
    expect([height(at('Hit1') - 50), height(at('Fly_Over') + 50)].map(Math.round).map(Math.abs)).toEqual([0, 0]);
  }
});

// In each row the first string is the path below res/spine, the others are animations; having more
// than these is allowed.
test.each([
  ['10200', 'animation', 'animation2'],
  ['10082', 'idle', 'open', 'idle2'],
  ['10150', 'animation1', 'animation3', 'animation7'],
  ['10162', 'animation', 'animation_lan', 'animation_huang'],
  ['10221', 'idle'],
  ['10476', 'animation1', 'animation2'],
  ['10484', 'animation1', 'animation2'],
  ['yingxiongzhuangbei_uitx', 'animation_lan'],
  ['DiLao_ShiTou', 'enter', 'idle'],
  ['cn/Win', 'enter', 'idle'],
  ['tw/10101', 'animation'],
  ['ui/10461', 'idle', 'right', 'wrong'],
  ['ui/10801', 'idle', 'hold', 'fish'],
  ['city/mian_people3', 'idle_F', 'idle_B', 'walk_F', 'walk_B'],
  ['city/judian7', 'animation'],
  ['family/screen', 'animation'],
  ['skill/whatever_hit', 'animation'],
  ['91234', 'animation'],
])('the effect %s has the animations that are asked of it', async (name, ...animations) => {
  const data = await read(name);
  expect([...data.durations.keys()]).toEqual(expect.arrayContaining(animations));
  expectWhole(data, name);
});

test('what has its time in an action is seen then, and neither before nor after', async () => {
  const data = await read('10082');
  const { count, values, displays } = data.poses('open');
  const alpha = (part: string, ms: number) => {
    // The first entries of displays belong to frame 0, so this finds the slot that holds the part
    // and is filled from the start.
    const slot = data.slots.findIndex(({ displays: all }, i) => all[0]?.part === part && displays[i] >= 0);
    // Time as a share of the duration, stretched over the frames: 700 of 1500 ms with 46 poses is
    // frame 21.
    const frame = Math.round((ms / data.durations.get('open')!) * (count - 1));
    return values[(frame * data.slots.length + slot) * POSE_SIZE + ALPHA];
  };
  // The egg gives way to the low part somewhere between 700 and 900 ms, and the two are not seen
  // together at the moments tried.
  expect(['egg', 'low'].map((part) => [0, 700, 900, 1400].map((ms) => alpha(part, ms)))).toEqual([
    [1, 1, 0, 0],
    [0, 0, 1, 1],
  ]);
});

test('battle effects come in every shape and element', async () => {
  for (const [i, shape] of effectShapes.entries()) {
    // Elements are dealt out in turn, so each shape is tried with one element, not with every
    // pair.
    const name = `skill/${shape}_${effectElements[i % effectElements.length]}`;
    expectWhole(await read(name), name);
  }
});

test('sheets are small pictures, and other paths are not answered', async () => {
  const sheet = await skeletonResource('res/spine/hero/203007.png')!.bytes();
  const { width, height } = await loadImage(sheet);
  expect([width, height].every((side) => side > 300 && side <= 1024)).toBe(true);
  expect(skeletonResource('res/image/com/a.png')).toBeUndefined();
});
