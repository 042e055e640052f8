/*
 * Plays the panel effects on real nodes with a stepped clock, and looks at positions and opacity
 * before, during and after. Effect times in these tests are scaled: the default delay of 50 is
 * played as 10 ms, the duration of 500 as 56 ms and the 80 between children as 16 ms. The steps
 * are chosen to fall between those moments, so changing a default or the play speed can break
 * them.
 */
import { beforeEach, expect, test } from 'vitest';
import { step } from '../../../test/time';
import { List } from '../../engine/controls/List';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { Label } from '../../engine/text/Label';
import { type BasePanel, panelEvents } from '../BasePanel';
import { NodeEffectConfig, startTime } from './NodeEffectConfig';
import { NumberRoll } from './NumberRoll';
import { OpenCloseTween } from './OpenCloseTween';

beforeEach(resetStores);

function rowsWith(props: Partial<NodeEffectConfig>, count = 10) {
  const list = set(new List(), { width: 300, height: 1000, columns: 3, cellWidth: 100, cellHeight: 100 });
  list.makeRow = () => set(new Node(), { width: 100, height: 100 });
  // Started by hand, so that adding the list to the stage plays nothing; props come last and
  // override this.
  const effect = list.attach(Object.assign(new NodeEffectConfig(), { when: 'shoudong', activeChiren: true }, props));
  stage.add(list);
  list.show(Array(count).fill(0), () => {});
  return { list, effect };
}
const places = (list: List) => list.rows.map(({ x, alpha }) => [Math.round(x), alpha]);

test.each([
  [0, [0, 80, 160, 240, 320, 400, 480, 560, 640, 720]],
  [3, [0, 80, 160, 200, 280, 360, 400, 480, 560, 600]],
])('with %i in a row, children start at %j', (chirenRowNum, times) => {
  // With 3 in a row, index 5 is the third child of the second row: 1 * 200 + 2 * 80 = 360. With 0
  // there are no rows, and it is 5 * 80 = 400.
  const order = { chirenDelay: 80, chirenRowDelay: 200, chirenRowNum };
  expect(times.map((_, i) => startTime(i, order))).toEqual(times);
});

test('rows come one after another, and the list can be touched when all are there', async () => {
  const { list, effect } = rowsWith({ xoff: 0.5, alphaOff: 1 }, 4);
  effect.startEffect();
  // The whole list is hidden during the delay; its own opacity comes back when the rows take over.
  expect(list.alpha).toBe(0);
  // The rows start at about 10, 26, 42 and 58 ms, so at 45 the first is ahead of the second and
  // the fourth still waits, hidden.
  await step(45);
  expect([list.alpha, list.locked, effect.isPlaying()]).toEqual([1, true, true]);
  const [first, second, , last] = list.rows;
  expect(first.alpha).toBeGreaterThan(second.alpha);
  // An xoff of 0.5 is a share of the width of 100, so the first row comes from -50 to 0.
  expect(first.x).toBeLessThan(0);
  expect(last.alpha).toBe(0);
  await step(200);
  expect(places(list)).toEqual([
    [0, 1],
    [100, 1],
    [200, 1],
    [0, 1],
  ]);
  expect([list.locked, effect.isPlaying()]).toEqual([false, false]);
});

test('cut off in the middle, everything is where it rests and nothing more starts', async () => {
  const { list, effect } = rowsWith({ xoff: 60, scaleXOff: 1 }, 3);
  const rest = places(list);
  effect.startEffect();
  // At 40 ms the third row has not had its turn and is still hidden; breaking off must bring back
  // its opacity too, and drop its timer.
  await step(40);
  effect.breakEffect();
  expect(places(list)).toEqual(rest);
  await step(200);
  expect(places(list)).toEqual(rest);
  // Leaving the stage does the same.
  effect.startEffect();
  await step(40);
  // Disabling the component breaks the effect off and unlocks the list; adding it again does not
  // start a manual effect.
  list.remove();
  stage.add(list);
  expect([places(list), list.locked]).toEqual([rest, false]);
});

test('an entrance plays when its own panel comes, and is not begun twice', async () => {
  const ui = stage.add(new Node());
  const node = ui.add(set(new Node(), { y: 50, width: 100, height: 100 }));
  // A yoff of 1 still counts as a share, the full height of 100, so the node comes from y -50 to
  // 50.
  const effect = node.attach(set(new NodeEffectConfig(), { yoff: 1 }));
  const shown = (view: Node) => panelEvents.emit('shown', { ui: view } as unknown as BasePanel);
  // A panel that does not contain the node leaves its effect alone.
  shown(new Node());
  expect(effect.isPlaying()).toBe(false);
  shown(ui);
  await step(40);
  const half = node.y;
  expect(half).toBeLessThan(50);
  // The effect is still playing, so this second event is ignored; a restart would hide the node
  // and put it back at rest first.
  shown(ui);
  expect(node.y).toBe(half);
  await step(100);
  expect([node.y, node.alpha]).toEqual([50, 1]);
});

test('what follows another control starts after it', async () => {
  const ui = stage.add(new Node());
  const [leader, follower] = ['first', 'second'].map((name) => {
    const node = ui.add(set(new Node(), { name, width: 100, height: 100 }));
    return node.attach(set(new NodeEffectConfig(), { when: 'shoudong', alphaOff: 1 }));
  });
  // The leader is looked up by this name among the nodes around the follower when the follower
  // starts, so it must be set before.
  follower.floow = 'first';
  follower.startEffect();
  // However long it takes, the follower stays hidden until its leader has begun to move, not
  // merely until its own delay is over.
  await step(500);
  expect(follower.node.alpha).toBe(0);
  leader.startEffect();
  await step(500);
  expect(follower.node.alpha).toBe(1);
});

test('an exit starts in sight and goes on in the direction in which the element came', async () => {
  const node = stage.add(set(new Node(), { x: 100, width: 100, height: 100 }));
  const effect = node.attach(new NodeEffectConfig());
  // Leaving turns the sign of the offset: an entrance would come from 60 to 100, and this goes
  // from 100 to 140.
  set(effect, { when: 'tuichu', isOff: true, xoff: 40, alphaOff: 1 });
  effect.startEffect();
  expect(node.alpha).toBe(1);
  await step(200);
  expect([node.x, node.alpha]).toEqual([140, 0]);
});

test('a number counts up to each new value, and other texts are left alone', async () => {
  const label = stage.add(new Label());
  label.attach(new NumberRoll());
  label.text = 450;
  // Setting the text starts the count at once, so the new value is already replaced by 0 here.
  expect(label.text).toBe('0');
  await step(500);
  // The default ease is fast at first: halfway through the 1000 ms it is well past half of 450.
  expect(Number(label.text)).toBeGreaterThan(225);
  expect(Number(label.text)).toBeLessThan(450);
  await step(600);
  expect(label.text).toBe('450');
  label.text = 450;
  expect(label.text).toBe('450');
  // Not digits alone, so it counts as no number: the roll forgets its aim and writes nothing.
  label.text = '12万';
  await step(1100);
  expect(label.text).toBe('12万');
  // Taken away in the middle, it keeps its value and counts anew when it is back.
  label.text = 900;
  await step(300);
  // Being disabled writes the full aim and then clears it, which is why the same 900 counts from 0
  // again when the label is back.
  label.remove();
  expect(label.text).toBe('900');
  stage.add(label);
  expect(label.text).toBe('0');
});

test('a panel slides in and out, closes at the end, and stays when it is shown again before that', async () => {
  const ui = stage.add(set(new Node(), { y: 100 }));
  let closed = 0;
  const directClose = () => {
    closed++;
    ui.remove();
  };
  const panel = { ui, directClose } as unknown as BasePanel;
  const slide = new OpenCloseTween();
  slide.show(panel);
  // The default effect moves in y and fades: 100 less the offset of 150 is -50.
  expect([ui.y, ui.alpha]).toEqual([-50, 0]);
  await step(300);
  expect([ui.y, ui.alpha]).toEqual([100, 1]);
  slide.hiddren(panel);
  await step(100);
  // The close needs 250 ms and is cut off after 100, so its end, which would call directClose, is
  // never reached.
  slide.show(panel);
  await step(400);
  expect([closed, ui.y]).toEqual([0, 100]);
  slide.hiddren(panel);
  // Ignored while the first close is running; the panel is closed once.
  slide.hiddren(panel);
  await step(300);
  // Ready for the next time.
  expect([closed, ui.y, ui.alpha]).toEqual([1, 100, 1]);
});
