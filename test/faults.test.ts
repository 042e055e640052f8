/*
 * Puts faults on the stage on purpose and compares them with what game.faults() says, word for
 * word. The first panel has one example for each kind of complaint beside things that are fine.
 * The second lies partly under the menu bar, where it matters whether scrolling can still bring a
 * button out.
 */
import { expect, test } from 'vitest';
import { EventBus } from '../src/data/EventBus';
import { box, label, plainButton, scrollPanel } from '../src/engine/parts';
import { scene } from '../src/engine/scene';
import { BasePanel } from '../src/uikit/BasePanel';
import { startGame } from './game';

/**
 * By default larger than the 54 px that a finger needs, so that only odd sizes are named.
 */
const button = (name: string, x: number, y: number, width = 100, height = 80) =>
  plainButton({ name, x, y, width, height, solid: true });

/**
 * The places are chosen with care: lid covers under completely, which is no overlap, while first
 * and second share 30 by 40 px and leave each other's middle free. The middle of gone is at x =
 * 740, beside the stage.
 */
const MessScene = scene(
  'test/Mess',
  box(
    { name: 'ground', left: 0, right: 0, top: 0, bottom: 0, solid: true },
    button('good', 20, 20),
    button('flat', 20, 200, 100, 30),
    button('near', 20, 236, 100, 80),
    button('under', 300, 20),
    button('lid', 290, 10, 200, 100),
    button('first', 300, 200, 120),
    button('second', 390, 240, 120),
    button('gone', 690, 400),
    label({ text: '提示', x: 20, y: 500, width: 20 }),
    label({ text: '点击任意位置关闭', x: 640, y: 600, fontSize: 30 }),
    label({ text: '没有翻译的话', x: 20, y: 700 }),
    label({ text: '发送的内容不能为空', x: 20, y: 800, width: 100, overflow: 'clip' }),
    // The first one is seen when somebody scrolls there, the second one never.
    scrollPanel(
      { x: 20, y: 900, width: 200, height: 100 },
      label({ text: '确定', y: 90 }),
      label({ text: '取消', x: 20, y: -15 }),
      box({ width: 200, height: 300 }),
    ),
  ),
);

class Mess extends BasePanel<typeof MessScene> {
  readonly scene = MessScene;
}

test('whatever a player would frown at is named', async () => {
  // Chinese words are a fault only when the game runs in English.
  const game = await startGame({ url: '?lang=en' });
  await game.open({ instance: new Mess() });
  // Texts come first, then single controls, then overlaps. The 60 is the most that is measured, 30
  // to either side, though flat is 100 wide.
  expect(game.faults()).toEqual([
    '"Notice" shrinks to 6 px',
    '"Tap anywhere to close" is cut',
    '"没有翻译的话" is Chinese',
    '"There is nothing to send" is cut',
    '"Cancel" is cut',
    'flat can be touched on 60 by 31 only',
    'under lies under lid',
    'gone lies beside the stage',
    'first and second overlap',
  ]);
});

const HallScene = scene(
  'test/Hall',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    plainButton({ name: 'pay', left: 20, bottom: 30, width: 200, height: 80 }),
    scrollPanel(
      { name: 'rows', x: 300, top: 200, bottom: 0, width: 300, through: true },
      plainButton({ name: 'above', y: 900, width: 200, height: 80 }),
      plainButton({ name: 'last', y: 2000, width: 200, height: 80 }),
    ),
  ),
);

test('what lies under a bar is named, unless a list brings it out from there', async () => {
  class Hall extends BasePanel<typeof HallScene> {
    readonly scene = HallScene;
    protected override onFirst() {
      this.setFull();
    }
    /**
     * Brings up the menu bar that covers the lower end of the panel.
     */
    protected override onAppear() {
      EventBus.event('open_menu', this);
    }
  }
  const game = await startGame();
  const { ui } = await game.open({ instance: new Hall() });
  const buried = () => game.faults().filter((fault) => fault.includes('under'));
  expect(buried()).toEqual(['pay lies under the MenuPanel']);
  // At the end of the list no scrolling is left to lift the last button, so now it counts as
  // buried.
  ui.rows.scrollY = ui.rows.endY;
  expect(buried()).toEqual(['pay lies under the MenuPanel', 'last lies under the MenuPanel']);
});
