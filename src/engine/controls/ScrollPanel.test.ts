/*
 * Plays finger and wheel on the shared stage and checks where a scroll panel's content ends up.
 * The tests tick the stage by hand, so speeds, coasting and tweens follow from the number of
 * frames asked for. Most cases rest on how far a content can go, which is its length less the
 * panel's.
 */
import { afterEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { set } from '../set';
import { stage } from '../stage';
import type { Direction } from './ScrollPanel';
import { ScrollPanel } from './ScrollPanel';

// The tests share one stage and pointer, so a press or panel left over would take part in the next
// test.
afterEach(() => {
  stage.pointer.cancel();
  stage.removeChildren();
});

const box = (place: Partial<Node>) => set(new Node(), place);

function panel(props: Partial<ScrollPanel>, length = 1000, direction: Direction = 'vertical') {
  const made = set(new ScrollPanel(), { width: 300, height: 300, direction, ...props });
  made.add(box(direction === 'vertical' ? { width: 300, height: length } : { width: length, height: 300 }));
  return made;
}

const FRAME = 16;
const frames = (count: number) => {
  for (let i = 0; i < count; i++) stage.tick(FRAME, 0);
};

/** Moves the finger in small steps, a frame each. */
function swipe(from: [number, number], by: [number, number], steps = 10) {
  stage.pointer.press(...from);
  for (let i = 1; i <= steps; i++) {
    // A frame follows each step because the panel takes its speed from how far the content went
    // between frames.
    stage.pointer.move(from[0] + (by[0] * i) / steps, from[1] + (by[1] * i) / steps);
    frames(1);
  }
}

test('a press that moves drags the content and taps nothing', () => {
  const scroll = stage.add(panel({}));
  const taps: string[] = [];
  scroll.content.children[0].on('tap', taps, () => taps.push('row'));
  swipe([50, 200], [3, -6]);
  stage.pointer.release(53, 194);
  expect([scroll.scrollY, taps]).toEqual([0, ['row']]);
  // The first 10 of the 110 pixels go into telling a drag from a tap, which leaves 100.
  swipe([50, 200], [0, -110]);
  expect(scroll.scrollY).toBe(100);
  expect(scroll.content.y).toBe(-100);
  // Each frame in which the finger rests cuts the speed to 0.4 of itself, so next to nothing is
  // left to run on with.
  frames(10);
  stage.pointer.release(50, 90);
  expect(taps).toHaveLength(1);
  frames(5);
  expect(scroll.scrollY).toBe(100);
});

test('a content that is let go in motion runs on, and a press catches it', () => {
  const scroll = stage.add(panel({}, 20_000));
  swipe([50, 250], [0, -200]);
  stage.pointer.release(50, 50);
  const letGo = scroll.scrollY;
  frames(5);
  expect(scroll.scrollY).toBeGreaterThan(letGo + 50);
  const taps: string[] = [];
  scroll.on('tap', taps, () => taps.push('panel'));
  // The content still runs faster than CATCH_SPEED, so this press counts as a drag at once and
  // cannot end as a tap.
  stage.pointer.press(50, 100);
  const caught = scroll.scrollY;
  frames(5);
  stage.pointer.release(50, 100);
  frames(5);
  expect(scroll.scrollY).toBe(caught);
  expect(taps).toEqual([]);
});

test.each([
  ['as far as its elastic goes', {}, 200],
  ['not at all without elastic', { elastic: 0 }, 0],
])('beyond its end it can be pulled %s, and comes back', (_, props, most) => {
  const scroll = stage.add(panel(props));
  swipe([50, 50], [0, 5000]);
  expect(-scroll.scrollY).toBeLessThanOrEqual(most);
  expect(scroll.scrollY < 0).toBe(most > 0);
  stage.pointer.release(50, 5050);
  frames(40);
  expect(scroll.scrollY).toBe(0);
  expect(scroll.isMoving).toBe(false);
});

test('the first clear direction decides between a strip and the list around it', () => {
  const list = stage.add(panel({}));
  const strip = list.add(panel({ width: 300, height: 100 }, 900, 'horizontal'));
  const after = (by: [number, number]) => {
    swipe([150, 50], by);
    stage.pointer.cancel();
    const places = [strip.scrollX, list.scrollY];
    strip.scrollX = list.scrollY = 0;
    return places.map(Math.round);
  };
  // Sideways is the larger part, so the strip takes the press and the list finds it taken. In the
  // next case the strip cannot move upright and leaves it to the list.
  expect(after([-60, -20])).toEqual([50, 0]);
  expect(after([-10, -60])).toEqual([0, 50]);
});

test('a place set before there is any content is taken up when it comes', () => {
  const scroll = new ScrollPanel();
  scroll.direction = 'both';
  scroll.scrollX = 360;
  scroll.scrollY = 9999;
  set(scroll, { width: 720, height: 500 });
  scroll.add(box({ width: 1278, height: 800 }));
  stage.add(scroll);
  // The ends are 1278 - 720 = 558 and 800 - 500 = 300, so 360 stays and 9999 is cut.
  expect([scroll.scrollX, scroll.scrollY]).toEqual([360, 300]);
});

test('it moves to a place by itself, and tells of each step', () => {
  const scroll = stage.add(panel({}));
  let told = 0;
  scroll.on('scroll', scroll, () => told++);
  // The goal is cut to the end, 700. 160 ms are ten frames: five are midway, eleven are past it.
  scroll.scrollTo(0, 5000, 160);
  frames(5);
  expect(scroll.scrollY).toBeGreaterThan(0);
  expect(scroll.scrollY).toBeLessThan(700);
  frames(6);
  expect(scroll.scrollY).toBe(700);
  expect(told).toBeGreaterThan(5);
});

test('presses beside the content reach what lies behind', () => {
  const taps: string[] = [];
  const behind = stage.add(box({ width: 300, height: 300 }));
  behind.on('tap', taps, () => taps.push('behind'));
  const scroll = stage.add(panel({}, 120));
  scroll.on('tap', taps, () => taps.push('panel'));
  for (const y of [60, 200]) {
    stage.pointer.press(50, y);
    stage.pointer.release(50, y);
  }
  expect(taps).toEqual(['panel', 'behind']);
});

test('the wheel moves the innermost panel that still can', () => {
  const list = stage.add(panel({}));
  const inner = list.add(panel({ height: 100 }, 150));
  stage.pointer.wheel(50, 50, 0, 40);
  expect([inner.scrollY, list.scrollY]).toEqual([40, 0]);
  // The inner panel has 50 to go, so this turn moves it by the last 10. The next one moves nothing
  // there and goes on to the list whole.
  stage.pointer.wheel(50, 50, 0, 40);
  stage.pointer.wheel(50, 50, 0, 40);
  expect([inner.scrollY, list.scrollY]).toEqual([50, 40]);
});
