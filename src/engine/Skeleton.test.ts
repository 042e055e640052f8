/*
 * Checks how figures play, show and rest, with time that passes only through `stage.tick`. Before
 * each test a new template is read from the bytes above; `watched` then puts a figure on the stage
 * and collects its marks and ends in `told`, while `shown` counts the sprites that can be seen.
 */
import type { Sprite } from 'pixi.js';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Picture, pictureAt } from './pictures';
import { Skeleton, SkeletonTemplate } from './Skeleton';
import { stage } from './stage';
import { resetStores } from './store';

// Ten frames a second: a blow of 400 ms that throws somebody 30 to the right.
const bytes = new TextEncoder().encode(
  JSON.stringify({
    skeleton: {
      version: '5.5',
      name: 'a',
      frameRate: 10,
      armature: [
        {
          name: 'a',
          bone: [{ name: 'root' }, { name: 'bone_Shadow', parent: 'root' }, { name: 'bone_fly', parent: 'root' }],
          slot: [
            { name: 'shadow', parent: 'bone_Shadow' },
            { name: 'body', parent: 'root' },
          ],
          skin: [{ slot: ['shadow', 'body'].map((name) => ({ name, display: [{ name }] })) }],
          animation: [
            { name: 'idle', duration: 10, playTimes: 0 },
            {
              name: 'blow',
              duration: 4,
              frame: [
                { duration: 1 },
                { duration: 2, events: [{ name: 'Hit1' }] },
                { duration: 1, events: [{ name: 'Over' }] },
              ],
              bone: [
                {
                  name: 'bone_fly',
                  translateFrame: [
                    { duration: 4, tweenEasing: 0 },
                    { duration: 0, x: 30 },
                  ],
                },
              ],
            },
          ],
        },
      ],
    },
    sheet: { SubTexture: ['shadow', 'body'].map((name, i) => ({ name, x: i * 10, y: 0, width: 10, height: 10 })) },
  }),
);

let sheet: Picture;
let template: SkeletonTemplate;
beforeEach(() => {
  resetStores();
  sheet = pictureAt('figure.png');
  // As large as the two pictures of 10 by 10 that lie side by side on it.
  sheet.fill({ width: 20, height: 10 });
  template = SkeletonTemplate.read(bytes, sheet)!;
});
// All tests share one stage: a figure left on it would be ticked along in the next test.
afterEach(() => stage.removeChildren());

/**
 * A hidden drawing counts as 0, even if sprites inside it are still marked visible.
 */
const shown = (figure: Skeleton) => {
  const [drawing] = figure.view.children;
  return drawing.visible ? (drawing.children as Sprite[]).filter(({ visible }) => visible).length : 0;
};
function watched(figure = new Skeleton(template)) {
  const told: string[] = [];
  figure.on('mark', told, (name) => told.push(name));
  figure.on('ended', told, () => told.push('ended'));
  return { figure: stage.add(figure), told };
}

// At normal speed Hit1 is due at 100 ms, Over at 300 and the end at 400; at twice the speed that
// is 50, 150 and 200. The ticks add up to 49, 51, 149, 151, 199 and 201, one just before and one
// just after each.
test('events and ends come when they are due, at twice the speed too', () => {
  const { figure, told } = watched();
  figure.play('blow', false, 2);
  for (const [ms, heard] of [
    [49, []],
    [2, ['Hit1']],
    [98, ['Hit1']],
    [2, ['Hit1', 'Over']],
    [48, ['Hit1', 'Over']],
    [2, ['Hit1', 'Over', 'ended']],
    [500, ['Hit1', 'Over', 'ended']],
  ] as const) {
    stage.tick(ms, 0);
    expect(told).toEqual(heard);
  }
});

// 16 ticks of 50 ms make 800 ms, which is two rounds of 400.
test('a loop tells its events in every round and never ends', () => {
  const { figure, told } = watched();
  figure.play('blow');
  for (let i = 0; i < 16; i++) stage.tick(50, 0);
  expect(told).toEqual(['Hit1', 'Over', 'Hit1', 'Over']);
});

test('what a listener starts is not ended by what it interrupts', () => {
  const { figure, told } = watched();
  figure.on('mark', figure, () => figure.play('idle', false));
  figure.play('blow', false);
  // One tick spans the whole blow, yet neither Over nor the end is heard, because the listener has
  // changed the animation at Hit1.
  stage.tick(400, 0);
  expect([figure.playing, told]).toEqual(['idle', ['Hit1']]);
});

test('an animation that the body lacks shows nothing, and whoever waits for its end goes on', () => {
  const { figure, told } = watched();
  figure.play('idle');
  expect(shown(figure)).toBe(2);
  figure.play('dance', false);
  // The end may not come at once: after 60 ms nothing is told yet, after 120 ms it is.
  stage.tick(60, 0);
  expect([shown(figure), told]).toEqual([0, []]);
  stage.tick(60, 0);
  expect([shown(figure), told]).toEqual([0, ['ended']]);
  expect(template.path('bone_fly', 'dance')).toEqual([]);
});

test('a cut file is no template, and a figure without its sheet shows nothing until that comes', () => {
  // The first is broken JSON, the second is valid but has no skeleton in it.
  expect(SkeletonTemplate.read(bytes.slice(0, 500), sheet)).toBeUndefined();
  expect(SkeletonTemplate.read(new TextEncoder().encode('{}'), sheet)).toBeUndefined();
  const { figure } = watched();
  figure.play('idle');
  sheet.release();
  expect(shown(figure)).toBe(0);
  stage.tick(16, 0);
  sheet.fill({ width: 20, height: 10 });
  expect(shown(figure)).toBe(2);
});

test('figures rest while they are paused or off the stage', () => {
  const { figure, told } = watched();
  figure.play('blow', false);
  figure.paused = true;
  stage.tick(300, 0);
  figure.paused = false;
  figure.remove();
  stage.tick(300, 0);
  // Had either 300 ms counted, Hit1 would have been told by now.
  expect(told).toEqual([]);
  stage.add(figure);
  // The blow goes on from its start: 150 ms reach Hit1 at 100 but not Over at 300.
  stage.tick(150, 0);
  expect(told).toEqual(['Hit1']);
});

test('a slot that was taken off stays off, on this figure only', () => {
  const { figure } = watched();
  const other = stage.add(new Skeleton(template));
  figure.removeSlot(figure.slots.find(({ bone }) => bone === 'bone_Shadow')!.name);
  for (const one of [figure, other]) one.play('blow');
  stage.tick(16, 0);
  // Both share one template, so the second figure would lose its shadow too if the slot were taken
  // from there.
  expect([figure, other].map(shown)).toEqual([1, 2]);
});

test('the way of a bone is known frame by frame', () => {
  const path = template.path('bone_fly', 'blow');
  // One more than the steps, since both the start and the end are in it.
  expect(path).toHaveLength(0.4 * template.frameRate + 1);
  // Entry 4 is the shift in x: halfway through the even move to 30 it is 15.
  expect([0, 6, 12].map((frame) => Math.round(path[frame][4]))).toEqual([0, 15, 30]);
});
