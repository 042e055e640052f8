import { afterEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { set } from '../set';
import { stage } from '../stage';
import { Button } from './Button';
import { letDrag, onLongPress, whileHeld } from './gestures';

const { pointer } = stage;
afterEach(() => {
  pointer.cancel();
  stage.removeChildren();
  // The next finger comes later.
  stage.tick(1000, 0);
});

function told() {
  const node = stage.add(set(new Node(), { x: 100, y: 100, width: 50, height: 50 }));
  const events: string[] = [];
  node.on('tap', events, () => events.push('tap'));
  return { node, events, tell: (event: string) => () => events.push(event) };
}

test('a long press is told once and taps nothing; a short or a moved one is none', () => {
  const { node, events, tell } = told();
  onLongPress(node, 1000, tell('replaced'));
  onLongPress(node, 1000, tell('long'));
  for (const [rest, to] of [
    [900, 110],
    [1000, 110],
    [1000, 140],
  ]) {
    pointer.press(110, 110);
    pointer.move(to, 110);
    stage.tick(rest, 0);
    pointer.release(to, 110);
    stage.tick(2000, 0);
  }
  expect(events).toEqual(['tap', 'long', 'tap']);
});

test('a held button goes on until the finger leaves it or there is nothing more to do', () => {
  const { node, events, tell } = told();
  const steps = (end: () => void) => {
    events.length = 0;
    pointer.press(110, 110);
    for (let i = 0; i < 7; i++) stage.tick(100, 0);
    end();
    for (let i = 0; i < 7; i++) stage.tick(100, 0);
    pointer.cancel();
    return events.length;
  };
  whileHeld(node, tell('step'));
  expect(steps(() => pointer.move(300, 110))).toBe(4);
  expect(steps(() => set(node, { disabled: true }))).toBe(4);
});

test('a node is dragged and dropped, or only tapped', () => {
  const { node, events, tell } = told();
  letDrag(node, { started: tell('started'), dropped: tell('dropped') });
  pointer.press(110, 110);
  pointer.move(115, 110);
  pointer.release(115, 110);
  pointer.press(110, 110);
  pointer.move(130, 110);
  pointer.move(210, 310);
  pointer.release(210, 310);
  expect([node.x, node.y]).toEqual([200, 300]);
  expect(events).toEqual(['tap', 'started', 'dropped']);
});

test.each<[what: string, change: (button: Button) => unknown, taps: number]>([
  ['the same', () => {}, 2],
  ['another control', () => told(), 1],
  ['other words', (button) => set(button, { label: 'Take off' }), 1],
  ['the row of another item', (button) => set(button.parent!, { about: 'Cao Cao' }), 1],
])('a second tap that finds %s there counts as the player has meant it', (_, change, taps) => {
  const row = stage.add(set(new Node(), { about: 'Liu Bei' }));
  const button = row.add(set(new Button(), { x: 100, y: 100, width: 50, height: 50, label: 'Put on' }));
  const heard: string[] = [];
  const tapOnce = () => {
    pointer.press(110, 110);
    pointer.release(110, 110);
    stage.tick(100, 0);
  };
  button.on('tap', heard, () => heard.push(button.label));
  tapOnce();
  change(button);
  tapOnce();
  expect(heard).toHaveLength(taps);
  stage.tick(200, 0);
  expect(pointer.isSecondHalf(110, 110)).toBe(false);
});
