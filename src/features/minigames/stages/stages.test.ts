/*
 * Plays the board game as a player would, by presses and drags on a running game, and checks what
 * is on the stage, what it says and what was sent. Only the first test works on bare numbers, with
 * floorAt. Most of the others go through begin, which opens the map, and lead, which drags the
 * hero to a cell. Time moves on by game.step and until, so the waits between drags are part of
 * each case. The switches set with turn make the connection late or let it refuse.
 */
import { expect, test } from 'vitest';
import { turn } from '../../../../practice/frame';
import { boardOf, wayThrough } from '../../../../practice/minigames/stages';
import { startGame } from '../../../../test/game';
import { drag, followGuide } from '../../../../test/screen';
import { until } from '../../../../test/time';
import { Channel } from '../../../boot/platform/codes';
import { SmallGame } from '../../../data/SmallGame';
import { storage } from '../../../engine/storage';
import { Global, Panel, PanelManager, set } from '../../../uikit/panel';
import { MainScreen } from '../../city/main/MainScreen';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { ShenmoBattlePanel } from './ShenmoBattlePanel';
import { ShenmoEnd } from './ShenmoEnd';
import { ShenmoPanel } from './ShenmoPanel';
import { floorAt, floorTop } from './tower';

// The middles of the three floors lie at x 517 and at y about 1131, 918 and 705. The first two
// points are within 127, half a width, of floors 0 and 1. The third is about 205 above the top one
// and the fourth 143 beside it, so both miss. The last is just 70 from the start, less than the 80
// that counts as a move.
test('a floor is meant by whoever is let go on it, but not near where he stood', () => {
  const floors = [0, 1, 2].map((floor) => ({ x: 390, y: floorTop(1280, floor) }));
  const from = { x: 160, y: 1107 };
  const meant = (x: number, y: number) => floorAt(floors, from, { x, y });
  expect([meant(517, 1131), meant(560, 894), meant(517, 500), meant(660, 700), meant(230, 1107)]).toEqual([
    0, 1, -1, -1, -1,
  ]);
  // Here he is let go right on the middle of floor 0, but only about 44 from where he stood. The
  // short way wins over the hit.
  expect(floorAt(floors, { x: 480, y: 1107 }, { x: 517, y: 1131 })).toBe(-1);
});
const battle = () => ShenmoBattlePanel.instance;

async function begin(url = '?lang=en&smallGame=0') {
  const game = await startGame({ url });
  PanelManager.open(Panel.SMALL_GAME);
  await until('the map', () => ShenmoPanel.instance.inStage());
  await game.step(300);
  return game;
}

/** The hero goes to a cell, as a finger would lead him. */
function lead(side: number, id: number) {
  // Cells are sought by side and id over all floors, so it does not matter which list holds them.
  // A floor that has already gone is not found, and the test breaks off here.
  const floor = battle()
    .floors.flat()
    .find((one) => one.side === side && one.cell.gidID === id)!;
  const hero = battle().getRoleXY();
  // The numbers are taken out before the next place is reckoned, so the drag starts from where the
  // hero stood even if the point object changes.
  const [x, y] = [hero.x, hero.y];
  // About the middle of a floor of 254 by 129, well within the reach of floorAt.
  const to = floor.toStage(127, 64);
  drag('heroes[0]', to.x - x, to.y - y);
}

test('whoever chooses well wins all thirty stages', async () => {
  const game = await begin();
  for (let map = 0; map < 3; map++) {
    await game.press(`tabs.item${map}`);
    for (let stage = 1; stage <= 10; stage++) {
      await game.press(`sign[${stage - 1}]`);
      await until('the battle', () => battle().inStage());
      await game.step(300);
      expect(game.faults()).toEqual([]);
      // The board is worked out from map and stage, counted from 0 and from 1, and its way gives
      // the cells in the order in which the hero must take them.
      for (const [side, id] of wayThrough(boardOf(map, stage))!) {
        lead(side, id);
        // Long enough for the fight to be over and the floors to settle. A drag sent earlier could
        // be ignored while the last one is unanswered.
        await game.step(2600);
      }
      await until(`stage ${stage} of map ${map} to be won`, () => ShenmoEnd.instance.inStage());
      expect(game.text()).toContain('Rewards');
      await game.press('btnOk');
      await until('the map', () => ShenmoPanel.instance.inStage());
    }
  }
});

test('the way back from a board leads to the map, also before any fight', async () => {
  const game = await begin();
  await game.press('sign[0]');
  await until('the battle', () => battle().inStage());
  await game.press('btnBack');
  expect([battle().inStage(), ShenmoPanel.instance.inStage()]).toEqual([false, true]);
  // Nobody is taken there who has gone by then.
  turn('connection.late', '500');
  await game.press('sign[0]', 'btnBack');
  await game.step(1000);
  expect([battle().inStage(), MainScreen.instance.inStage()]).toEqual([false, true]);
});

test('a hero who does not wait until the floors have come down stands on his all the same', async () => {
  const game = await begin('?lang=en&smallGame=0&board.stage=3');
  await game.press('sign[2]');
  await until('the battle', () => battle().inStage());
  await game.step(300);
  lead(2, 1);
  await game.step(1000);
  lead(2, 2);
  // The floor objects are kept, not their places in the list, because the list gets shorter as
  // floors go.
  const [first, , last] = battle().floors[1];
  await until('the first floor to go', () => !battle().floors[1].includes(first));
  // Sent as soon as the first floor has left the list, while the others may still be coming down.
  lead(2, 3);
  await game.step(700);
  // With -1 digits the check allows a difference of less than 5, so the hero may stand between 35
  // and 45 below the corner of his floor.
  expect(battle().getRoleXY().y - last.toStage(0, 0).y).toBeCloseTo(40, -1);
});

test('whoever always takes the nearest enemy loses, and can try again', async () => {
  const game = await begin('?lang=en&smallGame=0&board.stage=4');
  // Stage 4 is the one reached, so sign[2] is stage 3 and only says that it is cleared.
  await game.press('sign[2]');
  expect(game.text()).toContain('Cleared');
  // sign[4] is stage 5 and still closed. Pressing it must not get in the way of sign[3], which
  // starts the battle.
  await game.press('sign[4]', 'sign[3]');
  await until('the battle', () => battle().inStage());
  await game.step(300);
  lead(2, battle().floors[1][0].cell.gidID);
  await until('the end', () => ShenmoEnd.instance.inStage());
  expect([game.text('txtLost'), game.faults()]).toEqual(["Defeated. Don't lose heart!", []]);
  // A loss does not move the player on or back: the same sign starts stage 4 again.
  await game.press('btnOk', 'sign[3]');
  await until('the battle', () => battle().inStage());
  expect(game.text('txtStage')).toBe('Stage 4');
});

test('a new player is led through the first stage', async () => {
  const game = await startGame({ url: '?lang=en&smallGame=0', isNewcomer: true });
  PanelManager.open(Panel.SMALL_GAME);
  await until('the map', () => ShenmoPanel.instance.inStage());
  await until('the first word', () => game.text().includes('Stage by stage'));
  followGuide();
  await until('the battle', () => battle().inStage());
  await until('the second word', () => game.text().includes('Begin with an enemy'));
  await game.step(300);
  lead(2, 1);
  await until('the third word', () => game.text().includes('takes on the strength'));
  await game.step(1500);
  lead(2, 2);
  await until('the end', () => ShenmoEnd.instance.inStage());
  // Tried again until there is a hand to follow, since it may come later than the end panel.
  await until('the last hand', () => followGuide());
  await until('the map', () => ShenmoPanel.instance.inStage());
});

test('no second drag while the first is not answered, and after a refusal the hero stands where he was', async () => {
  const game = await begin('?lang=en&smallGame=1');
  await game.press('sign[0]');
  await until('the battle', () => battle().inStage());
  await game.step(300);
  const asked = () => game.sent.filter(([name]) => name === 'CG_SHENMOHUANJING_COPY_FIGHT').length;
  // With an answer 3000 away, the second drag after 500 falls into the wait, and just one question
  // may have gone out.
  turn('connection.late', '3000');
  lead(2, 1);
  await game.step(500);
  lead(2, 2);
  expect(asked()).toBe(1);
  await game.step(6000);
  turn('connection.late', '0');
  // Set after the first answer is in, so that the refusal meets the next drag alone. That drag is
  // sent, which makes two, and the hero has to come back to the place noted before it.
  turn('connection.refuse', 'Not now');
  const { x, y } = battle().getRoleXY();
  lead(2, 2);
  await game.step(2000);
  expect(asked()).toBe(2);
  expect({ ...battle().getRoleXY() }).toEqual({ x, y });
});

// Each row changes one thing from a case in which the board comes: level 8, channel NK, the first
// board and no mark. A row that fails thus names its own condition.
test.each<[string, { lv?: number; channel?: string; id?: number; mark?: string; isTest?: number }, comes: boolean]>([
  ['comes by itself', {}, true],
  ['waits for level 8', { lv: 7 }, false],
  ['is known on other channels only by its panel', { channel: '' }, false],
  ['comes once', { mark: '1' }, false],
  ['is not there in other builds', { id: SmallGame.BEAR_GAME }, false],
  ['does not come on servers for tests', { isTest: 1 }, false],
])('the board %s', async (_, { lv = 8, channel = Channel.NK, id = 0, mark = '', isTest = 0 }, comes) => {
  const game = await startGame({ player: { lv } });
  set(Global, { SMALL_GAME_ID: id, GAME_PLATFORM: channel, isTest });
  // The mark is kept by game and server. It is written before openPataGame, which has to find it
  // there.
  storage.set(`${id}_${Global.GLOBAL_SERVER_ID}`, mark);
  SmallGameLauncher.openPataGame();
  await game.step(1000);
  expect(ShenmoPanel.instance.inStage()).toBe(comes);
  if (comes) expect(storage.get(`${id}_${Global.GLOBAL_SERVER_ID}`)).toBe('1');
});
