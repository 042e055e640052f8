/*
 * Checks the controls by their public values and by taps and drags on the shared stage. A source
 * that gives 100 by 40 for any picture is set before the tests, so places and widths can be worked
 * out by hand. What the controls tell is gathered in arrays, which also shows when they stay
 * silent.
 */
import { afterEach, beforeAll, expect, test } from 'vitest';
import type { Node } from '../Node';
import { pageSource } from '../page/source';
import { set } from '../set';
import { setSource } from '../source';
import { stage } from '../stage';
import { Button } from './Button';
import { CheckBox } from './CheckBox';
import { FrameClip } from './FrameClip';
import { ProgressBar } from './ProgressBar';
import { Slider } from './Slider';
import { Tabs } from './Tabs';

beforeAll(() => setSource({ ...pageSource, sizeOf: () => ({ width: 100, height: 40 }) }));
afterEach(() => stage.removeChildren());

const tap = (x: number, y: number) => {
  stage.pointer.press(x, y);
  stage.pointer.release(x, y);
};

/** What a control says of itself each time that it changes. */
function changes<N extends Node, T>(control: N, read: (control: N) => T): T[] {
  const told: T[] = [];
  control.on('change', told, () => told.push(read(control)));
  return told;
}

test('a button shows its label in its middle, unless there is nothing to read', () => {
  const button = stage.add(set(new Button(), { skin: 'a.png', label: '购买', labelY: -3 }));
  const { caption } = button;
  expect(caption.x + caption.width / 2).toBe(50);
  // Half of 40, moved up by the 3 of labelY.
  expect(caption.y + caption.height / 2).toBe(17);
  const shown = ['', ' ', '5'].map((label) => {
    button.label = label;
    return caption.visible;
  });
  expect(shown).toEqual([false, false, true]);
});

test('a selected button has the second look, as far as it has one', () => {
  const button = set(new Button(), {
    skin: 'a.png',
    label: 'A',
    labelColor: '#111111',
    labelColorOn: '#222222',
  });
  button.selected = true;
  expect(button.caption.color).toBe('#222222');
  expect(button.skin).toBe('a.png');
  button.skinOn = 'b.png';
  button.selected = false;
  expect(button.caption.color).toBe('#111111');
});

test('a check box turns with every tap, but not while it is disabled', () => {
  const box = stage.add(set(new CheckBox(), { skin: 'a.png' }));
  const told = changes(box, () => box.selected);
  tap(5, 5);
  tap(5, 5);
  box.disabled = true;
  tap(5, 5);
  // Code can still turn a disabled box, and 'change' tells of it: the third entry.
  box.selected = true;
  expect(told).toEqual([true, false, true]);
});

test('tabs tell what the player has chosen, and not what code selects', () => {
  const tabs = stage.add(set(new Tabs(), { selected: 1, labels: 'A,B,C', skin: 'a.png', spacing: 10 }));
  const told: number[] = [];
  tabs.on('choose', told, () => told.push(tabs.selected));
  // The buttons stand at 0, 110 and 220, so this hits the third. The same tap once more emits
  // 'again' instead of 'choose'.
  tap(225, 10);
  tap(225, 10);
  tabs.selected = 0;
  tabs.choose(1);
  expect(told).toEqual([2, 1]);
  tabs.selected = 2;
  expect([0, 1, 2].map((i) => tabs.item(i)?.selected)).toEqual([false, false, true]);
  tabs.item(1)!.visible = false;
  tabs.arrange();
  expect(tabs.item(2)!.x).toBe(110);
});

test('a tab can be refused while it is being chosen', () => {
  const tabs = stage.add(set(new Tabs(), { labels: 'A,B', selected: 0, skin: 'a.png' }));
  // choose() selects before it emits, so a listener can put the old tab back. The setter emits
  // nothing, so this does not call itself.
  tabs.on('choose', tabs, () => {
    if (tabs.selected === 1) tabs.selected = 0;
  });
  tap(150, 10);
  expect([tabs.selected, tabs.item(0)!.selected, tabs.item(1)!.selected]).toEqual([0, true, false]);
});

test('a progress bar fills with its value, which stays within its bounds', () => {
  const bar = set(new ProgressBar(), { skin: 'a.png', barSkin: 'b.png', width: 204, inset: 2 });
  const told = changes(bar, () => [bar.value, bar.bar.width, bar.bar.visible]);
  // The inset leaves 204 - 4 = 200 for the bar, and a quarter of it is 50. Below, 7 is cut to 1,
  // the same 1 again tells nothing, and NaN becomes 0, where the bar hides.
  bar.value = 0.25;
  bar.value = 7;
  bar.value = 1;
  bar.value = Number.NaN;
  expect(told).toEqual([
    [0.25, 50, true],
    [1, 200, true],
    [0, 0, false],
  ]);
});

test('a slider follows the finger in whole steps, from where it holds the thumb', () => {
  const slider = set(new Slider(), { skin: 'a.png', thumbSkin: 'b.png', width: 500, min: 1, max: 9 });
  stage.add(slider);
  const told = changes(slider, () => slider.value);
  // The thumb stands at 0 and is 100 wide, so it is held at 90 and the value stays 1.
  stage.pointer.press(90, 10);
  expect(told).toEqual([]);
  // The thumb can travel 400, so the value is 1 + (210 - 90) / 400 * 8 = 3.4, rounded to 3.
  stage.pointer.move(210, 500);
  expect(told).toEqual([3]);
  stage.pointer.move(9999, 10);
  stage.pointer.release(9999, 10);
  expect([told, slider.thumb.x]).toEqual([[3, 9], 400]);
  // 9 no longer fits and becomes 5, which is told like a drag.
  slider.max = 5;
  slider.value = 2;
  expect([told, slider.thumb.x]).toEqual([[3, 9, 5, 2], 100]);
  // This press is beside the thumb, which is then held by its middle: 1 + (350 - 50) / 400 * 4 =
  // 4.
  tap(350, 10);
  expect(slider.value).toBe(4);
});

test('a clip shows its pictures in turn, again and again or once', () => {
  const clip = stage.add(set(new FrameClip(), { frames: ['a.png', 'b.png', 'c.png'], interval: 50 }));
  const seen = () => {
    stage.tick(50, 0);
    return clip.frame;
  };
  expect([seen(), seen(), seen(), seen()]).toEqual([1, 2, 0, 1]);
  const ended: number[] = [];
  clip.on('ended', ended, () => ended.push(clip.frame));
  clip.loop = false;
  // Playing starts over from the first picture, so the next one seen is 1 again.
  clip.play();
  expect([seen(), seen(), seen(), seen(), seen()]).toEqual([1, 2, 2, 2, 2]);
  expect(ended).toEqual([2]);
  expect(clip.playing).toBe(false);
});
