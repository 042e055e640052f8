/*
 * Tests the palace of doors, first the pure door rules and then the page against the practice
 * server. `palaceLuck.door` sets in advance which door hides the prize, and `connection` delays or
 * cuts the answers. The page tests open the palace, most of them choose a prize and wait, and then
 * compare the open doors and the keys left. Door numbers count from 1 but `doors[...]` from 0, so
 * door 11 is pressed as `doors[10]`.
 */
import { expect, test } from 'vitest';
import { palaceLuck } from '../../../../practice/events/draws/palace';
import { connection, playerOf } from '../../../../practice/frame/server';
import { PALACE_KEY } from '../../../../practice/items/money';
import { startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { ItemInfo, Panel, PanelManager, set } from '../../../uikit/panel';
import { BagPanel } from '../../bag/page/BagPanel';
import { hostOf } from '../host/hosts';
import { type DoorState, doorState, type Floor, withFind } from './floor';
import { SGSelectReward } from './SGSelectReward';
import { ShenGongPanel } from './ShenGongPanel';

const thing = set(new ItemInfo(), { id: 102 });
/**
 * Door 4 has been opened here and the prize is still hidden; the cases below vary this one floor.
 */
const floor: Floor = { level: 2, top: 5, prize: thing, prizeAt: 0, found: new Map([[4, thing]]) };

// Finding the prize behind door 7 on floor 2 of 5 makes it a way on, as 2 < 5. On floor 5 that
// test fails, and the door is merely open because it is in `found`.
test.each<[what: string, floor: Floor, door: number, state: DoorState]>([
  ['nobody has opened', floor, 3, 'closed'],
  ['was opened', floor, 4, 'open'],
  ['waits for a choice', { ...floor, prize: undefined }, 3, 'locked'],
  ['hid the prize', withFind(floor, 7, thing, true), 7, 'way'],
  ['hid the prize of the last floor', withFind({ ...floor, level: 5 }, 7, thing, true), 7, 'open'],
  ['hid something else', withFind(floor, 7, thing, false), 7, 'open'],
])('a door that %s', (_, floor, door, state) => {
  expect(doorState(floor, door)).toBe(state);
});

const panel = () => ShenGongPanel.instance;
const gained = () => RewardCommonPanel.instance;
const open = () => PanelManager.open(Panel.EVENTS_289);
/** Of the doors that stand open. */
const seen = () => panel().ui.doors.flatMap(({ leafLeft, chain }, i) => (leafLeft.visible || chain.alpha ? [] : i + 1));

test('floor by floor the player climbs to the top, also when the line is lost on the way', async () => {
  const game = await startGame({ player: { items: { [PALACE_KEY]: 8 } } });
  await game.open(ShenGongPanel, open);
  // No prize has been chosen yet, so the press brings a hint and costs no key.
  await game.press('doors[0]');
  expect(game.text()).toContain('请先添加本层宝物');
  for (let level = 1; level <= 5; level++) {
    // The prize moves with the floor, from door 11 on the first to door 15 on the fifth.
    palaceLuck.door = 10 + level;
    expect(seen()).toEqual([]);
    await game.press('btnSelect', 'spBox[0].items[0].cell', 'box.btnSelect');
    await game.step(1000);
    if (level === 2) {
      await game.press('doors[3]');
      // Door 4 was pressed before the line broke, so it must stand open again once the page is
      // back.
      connection.cut();
      await game.step(8000);
      await game.open(ShenGongPanel, open);
      expect(seen()).toEqual([4]);
    }
    await game.press(`doors[${9 + level}]`);
    // The reward waits until the door has had time to open.
    expect(gained().inStage()).toBe(false);
    await game.step(600);
    expect(gained().inStage()).toBe(true);
    gained().close();
    // A second press on the prize door takes the way up; the top floor has none.
    if (level < 5) await game.press(`doors[${9 + level}]`);
    await game.step(600);
  }
  expect(game.text('txtMapName')).toBe('最高层');
  expect(seen()).toEqual([15]);
  expect(game.faults()).toEqual([]);
  // One key for the prize door of each of five floors and one for door 4 make six, so 8 - 6 = 2.
  expect(game.player.items[PALACE_KEY]).toBe(2);
});

/**
 * Opens the palace with a prize already chosen and the doors ready to be pressed.
 */
async function inPalace(keys = 20, way: Panel = Panel.EVENTS_289) {
  const game = await startGame({ player: { items: { [PALACE_KEY]: keys } } });
  await game.open(ShenGongPanel, () => PanelManager.open(way));
  await game.press('btnSelect', 'spBox[0].items[0].cell', 'box.btnSelect');
  await game.step(1000);
  return game;
}

test('what the player has chosen to look for is still chosen after a look elsewhere', async () => {
  const game = await startGame();
  await game.open(ShenGongPanel, open);
  // The choice is left unconfirmed on purpose: it is the dialog itself that must remember it.
  await game.press('btnSelect', 'spBox[0].items[0].cell');
  const chosen = game.text('SGSelectReward.txtName');
  await game.open(BagPanel);
  await game.press('btnClose');
  expect(game.text('SGSelectReward.txtName')).toBe(chosen);
  const { cell } = SGSelectReward.instance.ui.spBox.rows[0].items[0];
  expect([chosen !== '', cell.getChoose()]).toEqual([true, true]);
});

test('impatient taps open each door once, and a refusal leaves all of them shut', async () => {
  const game = await inPalace(3);
  // The last of 5 × 7 doors, which nobody presses here, so no way on gets in between.
  palaceLuck.door = 35;
  connection.late = 400;
  await game.pressAtOnce('doors[0]', 'doors[0]', 'doors[1]');
  await game.pressAtOnce('doors[0]', 'doors[1]');
  // Five taps are out, but no answer has come yet, and a door opens only with its answer.
  expect(seen()).toEqual([]);
  await game.step(1500);
  // Two doors cost two of the three keys, however often they were tapped.
  expect([seen(), game.player.items[PALACE_KEY]]).toEqual([[1, 2], 1]);
  connection.late = 0;
  // The last key goes on door 3, so door 4 is refused and must stay shut.
  await game.press('doors[2]', 'doors[3]');
  await game.step(600);
  expect(game.text()).toContain('道具不足');
  expect(seen()).toEqual([1, 2, 3]);
});

test('whoever has found the stairs is asked before he opens more doors, and not again on this floor', async () => {
  // As long as no group has listed it, the palace stands alone.
  const game = await inPalace(20, Panel.DIVINE_CRAFT);
  expect(hostOf(Panel.DIVINE_CRAFT).inStage()).toBe(true);
  palaceLuck.door = 1;
  await game.press('doors[0]');
  await game.step(600);
  gained().close();
  // No door hides the prize from now on.
  palaceLuck.door = 0;
  await game.press('doors[1]', 'btnCancel');
  expect(seen()).toEqual([1]);
  // The question is answered for door 2; door 3 then opens with no further answer given.
  await game.press('doors[1]', 'btnLogin', 'btnConfirm', 'doors[2]');
  await game.step(600);
  expect(seen()).toEqual([1, 2, 3]);
  // What was found is found: nothing else can be chosen here.
  await game.press('gridTarget');
  expect(game.text()).not.toContain('请选择物品');
});

test('what was behind a door is seen by whoever has left it, and does not lie on the next floor', async () => {
  const game = await inPalace();
  palaceLuck.door = 1;
  connection.late = 400;
  await game.pressAtOnce('doors[0]');
  // The page is closed while the answer is still 400 away, yet the reward must appear.
  hostOf(Panel.EVENTS_289).close();
  await game.step(1000);
  expect(gained().inStage()).toBe(true);
  gained().close();
  connection.late = 0;
  await game.open(ShenGongPanel, open);
  // Door 1 hid the prize, so this press climbs to floor 2 and opens nothing there.
  await game.press('doors[0]');
  await game.step(600);
  expect([game.text('txtMapName'), seen()]).toEqual(['神宫2层', []]);
  // A find for slot 4 that nobody on this floor has asked for must not open door 4.
  playerOf('test').send.GC_ABS_ACT_SHENGONG_FANPAI({ panelId: 201, slot: 4, item: { id: 102, cnt: 1 }, isBig: 1 });
  await game.step(600);
  expect(seen()).toEqual([]);
});
