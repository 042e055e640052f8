/*
 * Plays the campaign from the outside: the tests press buttons by name, read texts from the screen
 * and look at what was sent. The practice server runs along with them, so a test can prepare its
 * state beforehand, delay its answers or make it refuse. Besides climbing and claiming, they pin
 * down the order in which pop-ups may appear, which depends on fights, claims and the curtain
 * together.
 */
import { expect, test } from 'vitest';
import { campaign } from '../../../practice/campaign';
import { groundOf } from '../../../practice/campaign/stages';
import { connection, playerOf, seconds } from '../../../practice/frame/server';
import { itemInfo } from '../../../practice/kit';
import { startGame } from '../../../test/game';
import { isHeard } from '../../../test/screen';
import { until } from '../../../test/time';
import { ItemConst } from '../../data/ItemConst';
import { areOffersHeld, PopupQueue } from '../../data/PopupQueue';
import { Curtain } from '../../uikit/Curtain';
import { CityScene } from '../city/CityScene';
import { MainScreen } from '../city/main/MainScreen';
import { RoleLvupPanel } from '../profile/levelUp/RoleLvupPanel';
import { ZzHangPanel } from './income/ZzHangPanel';
import { ZhengZhanPanel } from './page/ZhengZhanPanel';

/**
 * Asked for anew on each call, since the server's record of the player is there only once a game
 * has started.
 */
const mine = () => campaign(playerOf('test'));

test('a fresh player climbs the stages of a chapter, one after another, and moves on to the next one', async () => {
  const game = await startGame({ player: { lv: 60 } });
  await game.press('btnZhengZhan', 'btnFightBoss', 'btnQuick', 'btnFight');
  expect(game.text('btnNext')).toBe('下一关');
  // The first fight was stage 1, and these eight presses fight stages 2 to 9, which leaves stage
  // 10 as the next one.
  for (let stage = 2; stage < 10; stage++) await game.press('btnNext');
  await game.press('btnBack');
  expect(game.text('btnMap')).toBe('第1章\n第10关');
  await game.fight('btnFightBoss', 'btnFight');
  // Winning the last stage of a chapter does not move the label on; that takes a press of
  // btnNextChapter.
  expect(game.text('btnMap')).toBe('第1章\n第10关');
  await game.press('btnNextChapter');
  expect(game.text('btnMap')).toBe('第2章\n第11关');
  expect(game.faults()).toEqual([]);
});

test('after a fight nothing is seen of the city until the campaign is back, and pop-ups wait for that', async () => {
  const game = await startGame();
  await game.press('btnZhengZhan', 'btnFightBoss', 'btnFight');
  await until('the fight', () => isHeard('btnExit'));
  expect(CityScene.mapID).toBe(groundOf(1));
  await game.press('btnExit');
  await game.step(1000);
  // Slow answers stretch the moment between leaving the fight and seeing the campaign, so that the
  // state in between can be looked at.
  connection.late = 500;
  const seen: boolean[] = [];
  PopupQueue.push({ open: () => seen.push(ZhengZhanPanel.instance.inStage()) }, PopupQueue.ROLE);
  await game.pressAtOnce('btnBack');
  // The city is already in place, but behind the lowered curtain, and the waiting pop-up has not
  // been opened.
  expect([Curtain.instance.isDown, MainScreen.instance.inStage(), seen]).toEqual([true, true, []]);
  await game.step(2000);
  expect([Curtain.instance.parent, ZhengZhanPanel.instance.inStage(), seen]).toEqual([null, true, [true]]);
});

test('the chest counts on, is emptied once, and begins anew', async () => {
  const game = await startGame({ player: { gold: 0 } });
  // Moves the start of the income an hour back, which the page then shows as 01:00:01 or so.
  mine().since = seconds() - 3600;
  await game.press('btnZhengZhan');
  // The second in which something happened may have begun before.
  expect(game.text('txtTime')).toMatch(/^01:00:0[12]$/);
  await game.step(2000);
  expect(game.text('txtTime')).toMatch(/^01:00:0[34]$/);
  // Two taps at once must lead to a single request, which is counted below.
  await game.pressAtOnce('baoxiangTx', 'baoxiangTx');
  // First the chest opens.
  expect(ZzHangPanel.instance.inStage()).toBe(false);
  await game.step(600);
  expect(game.sent.filter(([name]) => name === 'CG_BATTLE_HANG_GET')).toHaveLength(1);
  expect(game.text('txtHang')).toContain('挂机时间：01:00:0');
  const { gold } = game.player;
  expect(gold).toBeGreaterThan(4000);
  await game.press('btnGuide');
  expect(game.text('txtTime')).toMatch(/^00:00:0[12]$/);
  await game.press('baoxiangTx');
  expect(game.text()).toContain('没有可领取的收益');
  expect(game.player.gold).toBe(gold);
});

test('a boss who is out of reach says so, and shows what makes the player stronger', async () => {
  const game = await startGame({ player: { lv: 3 } });
  mine().stage = 20;
  await game.press('btnZhengZhan');
  expect(game.text('btnFightBoss')).toBe('12级可挑战');
  await game.press('btnFightBoss');
  expect(game.text('txtDesc')).toMatch(/12级.*可继续挑战/);
  // The refusal comes from the page itself: no query for the fight has gone to the server.
  expect(game.sent.filter(([name]) => name === 'CG_COMBAT_POS_QUERY')).toEqual([]);
});

test('lines about more income lie across nothing else that the victory has brought', async () => {
  const game = await startGame();
  await game.open(ZhengZhanPanel);
  playerOf('test').send.GC_BATTLE_REWARD_UP({ oldExpRate: 60, newExpRate: 80 });
  playerOf('test').send.GC_LEVEL_UP({ levelUp: { oldLv: 36, newLv: 37, items: [itemInfo(ItemConst.ITEM_GOLD, 1)] } });
  await until('the new level', () => RoleLvupPanel.instance.inStage());
  await game.step(2000);
  expect(game.text()).not.toContain('挂机收益提升');
  let isTaught = true;
  // Holds offers back for as long as the flag is set. The lines must still wait after the level
  // panel has been closed, and appear once the flag falls.
  areOffersHeld.when(() => isTaught);
  await game.press('RoleLvupPanel.btnGuide');
  await game.step(500);
  expect(game.text()).not.toContain('挂机收益提升');
  isTaught = false;
  await game.step(500);
  expect(game.text()).toContain('挂机收益提升');
});

test('new levels wait behind what has brought them, and a refused claim keeps none of them back', async () => {
  const game = await startGame();
  const seen: string[] = [];
  const levelUp = (name: string) => PopupQueue.push({ open: () => seen.push(name) }, PopupQueue.ROLE);
  await game.open(ZhengZhanPanel);
  // Not awaited, so that the new level is queued while the claim is still on its way.
  const claim = game.press('baoxiangTx');
  levelUp('first');
  await claim;
  await game.step(600);
  expect([ZzHangPanel.instance.inStage(), seen]).toEqual([true, []]);
  await game.press('btnGuide');
  expect(seen).toEqual(['first']);
  PopupQueue.open();

  // Ten more minutes of income, so that there is something to claim again.
  mine().since -= 600;
  await game.step(10_000);
  connection.refuse = '不行';
  const refused = game.press('baoxiangTx');
  levelUp('second');
  // Still held back while the answer is awaited; the refusal then lets it through without the
  // income panel having opened.
  expect(seen).toEqual(['first']);
  await refused;
  expect([ZzHangPanel.instance.inStage(), seen]).toEqual([false, ['first', 'second']]);
});
