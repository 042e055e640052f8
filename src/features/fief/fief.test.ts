/*
 * Plays the fief through its panels against a practice server: presses controls by their paths,
 * steps the clock, and compares texts, sent messages and the player's goods. Each test starts a
 * game of its own, but within a test the order of lines matters, as a press works on what the
 * earlier ones left open. After many of the openings `game.faults()` must be empty before the test
 * goes on.
 */
import { expect, test } from 'vitest';
import { capture, shipsOf } from '../../../practice/fief/ships';
import { setLineup } from '../../../practice/fight/lineups';
import { connection, playerOf } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { crowdOf } from '../../../practice/people/crowd';
import { Panel, startGame } from '../../../test/game';
import { sleep } from '../../../test/time';
import { Combat } from '../../data/Combat';
import { ItemConst } from '../../data/ItemConst';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { PanelManager } from '../../uikit/panel';
import { FiefPanel } from './estate/FiefPanel';
import { FiefUpgradePanel } from './estate/FiefUpgradePanel';
import { Fief } from './Fief';
import { Plot } from './kinds';
import { FiefExpeditionPanel } from './sea/FiefExpeditionPanel';
import { FiefBattlePanel } from './ships/FiefBattlePanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const estate = (game: Game) => game.open(FiefPanel, Panel.FIEF);
const sea = (game: Game) => game.open(FiefExpeditionPanel, Panel.FIEF_EXPEDITIONS);
/**
 * Keeps only messages of one name, so that their number can be compared before and after a step.
 */
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);
const { ITEM_ZILUOLAN, ITEM_HONGNI } = ItemConst;

test('a first workshop is built, harvested, and with the office grows what can be built next', async () => {
  const game = await startGame();
  await estate(game);
  expect(game.text('fields[0]')).toBe('建造');
  expect(game.text('halls[0]')).toBe('府衙\n2级解锁');
  expect(game.faults()).toEqual([]);
  // A closed plot still takes presses on its ground, and answers with the level it wants instead
  // of a dialog.
  await game.press('halls[0].ground');
  expect(game.text()).toContain('府衙等级达到2级解锁！');

  await game.press('fields[0].ground');
  expect(game.faults()).toEqual([]);
  await game.press('btnBuild');
  await game.step(2000);
  // Read after the building is paid for and before the harvest, so that only the harvest can raise
  // it.
  const { gold } = game.player;
  await game.press('fields[0].bubble', 'btnGuide');
  expect(game.player.gold).toBeGreaterThan(gold);

  await game.press('office.imgIcon');
  expect(game.faults()).toEqual([]);
  await game.press('deeds.btnUpgrade');
  // The dialog shows the price of the next step by now.
  expect(game.text('looks[0].txtLv')).toBe('Lv.2');
  await game.press('btnClose');
  // At level 2 the first hall is free to build on, and the sign with the next level moves on to
  // the second field, which wants 3.
  expect([game.text('txtTitle'), game.text('halls[0]')]).toEqual(['封地等级：2', '建造']);
  expect(game.text('fields[1]')).toBe('府衙\n3级解锁');
});

test('nobody gets in before somebody defends the fief, and everybody else is asked nothing', async () => {
  const game = await startGame();
  // An empty lineup for defence is what makes the fief ask. It has to be set before the panel is
  // opened.
  setLineup(playerOf('test'), Combat.DEFENCE, '');
  PanelManager.open(Panel.FIEF);
  await game.step(500);
  expect([FiefPanel.instance.inStage(), game.text('txtContent')]).toEqual([false, '未设置竞技场防守阵容，立即设置？']);
  await game.press('btnConfirm');
  expect(game.sent.at(-1)).toEqual(['CG_COMBAT_POS_QUERY', '', Combat.DEFENCE]);
  await game.step(1000);
  await game.press('btnOneKey', 'btnSave');
  await sea(game);
  expect(HeroBag.defendHero.length).toBeGreaterThan(0);
  // From the sea, the way back is to the estate, wherever the player came from.
  await game.press('btnBack');
  expect(FiefPanel.instance.inStage()).toBe(true);
});

test('what comes late belongs to the plot that was asked for last', async () => {
  const game = await startGame();
  turn('fief.grow', '');
  await estate(game);
  // Set after the estate is open, so that only the answers to the two dialogs are late. The second
  // is asked for 100 after the first, so both answers are still under way when the plot changes,
  // and both have come after the 1500.
  connection.late = 400;
  FiefUpgradePanel.instance.show(Fief.mines[0], Plot.GARDEN_MINE);
  await game.step(100);
  FiefUpgradePanel.instance.show(Fief.builds[1], Plot.GARDEN_BUILD);
  await game.step(1500);
  expect([game.text('FiefUpgradePanel.txtTitle'), game.text('FiefUpgradePanel.growth')]).toEqual([
    '驿站',
    expect.stringContaining('军令补给'),
  ]);
});

test('military orders are one number: in the bag, at sea, in dialogs, after fights and purchases', async () => {
  const game = await startGame({ player: { diamonds: 5000 } });
  await sea(game);
  // The same number from three sources: the label on the page, the bag, and `Fief` itself.
  // Comparing them together shows at once which one lags behind.
  const everywhere = () => [game.text('money[2]'), String(ItemBag.getCountByID(ITEM_ZILUOLAN)), String(Fief.violet)];
  expect(everywhere()).toEqual(['10', '10', '10']);
  await game.press('cities[7].body');
  expect([game.faults(), game.text('orders')]).toEqual([[], '10']);
  await game.press('btnFight');
  await game.fight('btnFight');
  expect(everywhere()).toEqual(['9', '9', '9']);

  await game.press('money[2].btnAdd');
  expect([game.faults(), game.text('CommonBuyPanel')]).toEqual([[], expect.stringContaining('9')]);
  await game.press('btnSure');
  // The fight took one of the 10, and the purchase adds 5 to the 9 left. It costs 40 diamonds,
  // 5000 - 4960.
  expect(everywhere()).toEqual(['14', '14', '14']);
  expect(game.player.diamonds).toBe(4960);

  await game.give({ [ITEM_ZILUOLAN]: -14 });
  const before = game.sent.length;
  // Without orders, neither fight nor sweep may send anything: of these seven presses only two
  // requests for information reach the server.
  await game.press('btnSweep', 'cities[12].body', 'btnFight', 'btnSweep', 'btnClose', 'Img_BOSS', 'btnSweep');
  expect(game.sent.slice(before).map(([name]) => name)).toEqual(['CG_GARDEN_COPY_INFO', 'CG_GARDEN_COPY_INFO']);
});

test('bandits are swept together, chests are not, and whoever is away is asked for once when he comes back', async () => {
  const game = await startGame();
  turn('fief.grow', '');
  await sea(game);
  const mud = game.player.items[ITEM_HONGNI];
  await game.press('btnSweep', 'btnConfirm');
  expect(await game.fight('btnFight')).toContain('获得奖励');
  // Greater than 17 * 12 - 1 means that at least 204 must have been added, while more is allowed.
  expect(game.player.items[ITEM_HONGNI]).toBeGreaterThan(mud + 17 * 12 - 1);
  expect(game.text('cities[7]')).toMatch(/分/);
  await game.press('btnSweep');
  expect(game.text()).toContain('没有可以扫荡的流寇！');

  await game.press('cities[3].body', 'btnGuide');
  expect(FiefExpeditionPanel.instance.ui.cities[3].visible).toBe(false);
  const asked = sent(game, 'CG_GARDEN_COPY').length;
  // A little more than an hour in one step. However long the absence, the request may go out just
  // once, hence `asked + 1` and not one for each interval missed.
  await game.step(3_602_000);
  expect(sent(game, 'CG_GARDEN_COPY')).toHaveLength(asked + 1);
  expect(game.text('cities[7]')).toBe('100%');
});

test('the king falls in several fights, and friends help', async () => {
  const game = await startGame();
  await sea(game);
  await game.press('Img_BOSS');
  expect(game.faults()).toEqual([]);
  await game.press('btnFight');
  await game.fight('btnFight');
  // `parseInt` stops at the first character that is no digit, so a text like 73% gives 73.
  const life = () => Number.parseInt(game.text('Img_BOSS.txtPro'), 10);
  const first = life();
  expect(first).toBeLessThan(100);
  await game.press('Img_BOSS', 'btnHelp');
  expect(game.faults()).toEqual([]);
  await game.fight('list[0].btnFight');
  expect(life()).toBeLessThan(first);
  // Ends only if fights go on lowering the king's life; how many it takes is left open.
  while (life() > 0) {
    await game.press('Img_BOSS', 'btnFight');
    await game.fight('btnFight');
  }
  await game.press('Img_BOSS');
  expect(game.text()).toContain('今日击败次数：1/2');
  expect([game.control('btnFight').disabled, game.control('btnHelp').disabled]).toEqual([true, true]);
});

test('a ship is captured, yields and is given up, and what others have taken comes back', async () => {
  const game = await startGame();
  await sea(game);
  await game.press('ownShips[0].hull');
  expect([game.text('txtTitle'), game.control('FiefBattlePanel.foes').visible]).toEqual(['我的战舫', true]);
  // Nobody fights against himself.
  expect(() => game.control('FiefBattlePanel.btnFight')).toThrow();
  await game.press('btnClose', 'capturedShips[0].hull');
  expect(game.faults()).toEqual([]);
  // The first ship in the list cannot be attacked yet, and its dialog tells how long that lasts.
  // The fight below is therefore fought against one from the second entry.
  await game.press('list[0].btnFight', 'items[0].btnFight.press', 'btnFight');
  expect(game.text()).toMatch(/\d 后可攻打/);
  await game.press('btnClose', 'btnClose', 'list[1].btnFight', 'items[0].btnFight.press');
  expect(game.faults()).toEqual([]);
  await game.press('btnFight');
  await game.fight('btnFight');
  const { gold } = game.player;
  await game.press('capturedShips[0].sign', 'btnGuide');
  expect(game.player.gold).toBeGreaterThan(gold);

  await game.press('capturedShips[0].hull');
  expect([game.faults(), game.text('held')]).toEqual([[], '已占领']);
  await game.press('btnGiveUp');
  expect(game.sent.at(-1)).toEqual(['CG_GARDEN_TREASURE_GIVEUP_COPY', 1]);
  expect(game.text('capturedShips[0].txtState')).toBe('可出征');

  turn('fief.raid', '');
  await game.step(100);
  // Read after the raid and before the ship is won back, so the comparison at the end shows that
  // this fight costs no orders.
  const orders = Fief.violet;
  expect(game.text('ownShips[0].txtState')).toBe('已被俘...');
  await game.press('ownShips[0].hull');
  expect([game.faults(), game.text('held')]).toEqual([[], '被占领']);
  await game.press('btnFight');
  await game.fight('btnFight');
  // With all that was aboard.
  expect([game.text('ownShips[0].txtState'), Fief.violet]).toEqual(['可收获', orders]);
});

test('a ship is given up from the slot in which it lies, whatever its place at its owner', async () => {
  const game = await startGame();
  turn('fief.grow', '');
  await sea(game);
  // Looks for somebody with exactly three ships, so that ship 3 exists. It lies in slot 2 after
  // the capture, and as the two numbers differ, the message shows which of them was sent.
  const [uuid] = crowdOf(0).filter((one) => shipsOf(playerOf('test'), one) === 3);
  capture(playerOf('test'), 2, uuid, 3);
  await game.open(FiefBattlePanel, (dialog) => dialog.show(uuid, 3));
  await game.press('btnGiveUp');
  expect(game.sent.at(-1)).toEqual(['CG_GARDEN_TREASURE_GIVEUP_COPY', 2]);

  // Nobody gives up what is not his any more.
  capture(playerOf('test'), 2, uuid, 3);
  await game.open(FiefBattlePanel, (dialog) => dialog.show(uuid, 3));
  // The hours pass while the dialog is open, so the button has to vanish from a dialog already
  // shown, not merely be absent from a new one.
  sleep(8 * 3600_000);
  await game.step(3000);
  expect(() => game.control('FiefBattlePanel.btnGiveUp')).toThrow();
});
