/*
 * Plays the grain transport through from the player's side: sending, being robbed, robbing,
 * offering, privileges and rankings. The tests press the real controls and read texts, sent
 * messages and the ship store, while the practice server answers and its switches bring on what
 * would otherwise be left to chance or time. Nearly all begin with a defence already set, because
 * without one the first attempt to send leads to the choice of a team instead.
 */
import { expect, test } from 'vitest';
import { setLineup } from '../../../practice/fight/lineups';
import { playerOf } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { scores } from '../../../practice/grain/scores';
import { privileges } from '../../../practice/privileges/held';
import { type GameOptions, Panel, startGame } from '../../../test/game';
import { HOUR } from '../../base/durations';
import { Combat } from '../../data/Combat';
import { ItemConst } from '../../data/ItemConst';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { PanelManager, RoleData } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { ShipAltarTip } from './altar/ShipAltarTip';
import { ShipInfoPanel } from './raids/ShipInfoPanel';
import { ShipPanel } from './river/ShipPanel';
import { type Ship, ShipData, ShipStatus } from './ShipData';
import { ShipLuckyPanel } from './transport/ShipLuckyPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const river = (game: Game) => game.open(ShipPanel, Panel.GRAIN_TRANSPORT);
const GRAIN = ItemConst.ITEM_YUSHI;

/** Somebody defends the player's ships already. */
async function withDefence(options?: GameOptions) {
  // The lineup is set before the river opens, so the first ship can sail without a detour.
  const game = await startGame(options);
  setLineup(playerOf('test'), Combat.GRAIN_SHIP_LINEUP, '1|2|3|0|0|0');
  await river(game);
  return game;
}
/**
 * The store keeps lists of ships in a map; here they are one flat list.
 */
const allShips = () => [...ShipData.data.values()].flat();
/** The ship that comes while `run` goes on. */
async function newShip(run: () => Promise<void>): Promise<Ship> {
  // Ids are noted before the run, so the new ship is the one whose id was not there. If none came,
  // the result is undefined despite the type.
  const before = allShips().map(({ id }) => id);
  await run();
  return allShips().find(({ id }) => !before.includes(id))!;
}
/**
 * Kinds count from 1 and rows from 0, so kind 3 presses list[2].
 */
const send = (game: Game, kind: number) =>
  newShip(() => game.press('btnTransport', `list[${kind - 1}].btnSend`, 'btnConfirm'));
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);

test('nobody sends a ship before somebody defends it; then it sails, arrives and is paid', async () => {
  const game = await startGame();
  await river(game);
  expect(game.faults()).toEqual([]);
  await game.press('btnTransport');
  expect(game.faults()).toEqual([]);
  // Without a defence this brings up the choice of a team, which is filled and saved next; only
  // the second attempt sends a ship.
  await game.press('list[0].btnSend', 'btnConfirm');
  await game.step(1000);
  await game.press('btnOneKey', 'btnSave');
  const own = await newShip(() => game.press('list[0].btnSend', 'btnConfirm'));
  // One of three trips is used up, which leaves 2/3.
  expect([own.head, game.text('ShipPanel.counts[0]')]).toEqual([game.player.head, '今日可运输：2/3']);

  // The player may have had no grain at all, and then the item is missing from his things.
  const had = game.player.items[GRAIN] ?? 0;
  // A tenth more than an hour, so that the voyage is surely over.
  await game.step(1.1 * 1000 * HOUR);
  expect(allShips()).not.toContain(own);
  expect(game.player.items[GRAIN]).toBeGreaterThan(had);
  await game.press('btnLog');
  expect([game.faults(), game.text('ShipLogPanel')]).toEqual([
    [],
    expect.stringMatching(/抵达目的地，获得了银两×12000、漕粮×12/),
  ]);
});

test('the dragon ship takes a friend along who was confirmed, and nobody else does', async () => {
  const game = await withDefence();
  // Row 4 is kind 5, the dragon ship. Cancelling its question leads to the choice of a friend.
  await game.press('btnTransport', 'list[4].btnSend', 'btnCancel');
  expect(game.faults()).toEqual([]);
  await game.press('btnSure');
  // Confirming with nobody chosen only brings a notice, and nothing may have been sent.
  expect([game.text(), sent(game, 'CG_CAOYUN_YUNSHU_DO')]).toEqual([expect.stringContaining('未选择好友'), []]);
  // Here a friend is picked but the panel is closed without confirming, so the next ship has to
  // sail with an empty name for the friend.
  await game.press('TransportSupportPanel.list[1]', 'TransportSupportPanel.btnClose');
  await game.press('list[4].btnSend', 'btnConfirm');
  expect(sent(game, 'CG_CAOYUN_YUNSHU_DO')).toEqual([['CG_CAOYUN_YUNSHU_DO', '', 5]]);

  await game.press('btnTransport', 'list[4].btnSend', 'btnCancel');
  await game.press('TransportSupportPanel.list[1]', 'btnSure');
  // The same pick, now confirmed, puts the friend's uuid into the message.
  expect(game.sent.at(-1)).toEqual(['CG_CAOYUN_YUNSHU_DO', RoleData.friendList[1].roleBase.uuid, 5]);
  expect(game.text('ShipPanel.counts[0]')).toBe('今日可运输：1/3');
});

test('a robbed ship burns on the open river, can be salvaged, brings less, and is avenged', async () => {
  const game = await withDefence({ player: { lv: 40 } });
  const own = await send(game, 3);
  // Looked up anew by id each time, so that it tells the present state of the ship and not the one
  // at departure.
  const now = () => allShips().find(({ id }) => id === own.id)!;
  // The switch has the ship robbed at once instead of waiting for a raider.
  turn('grain.rob', '');
  await game.step(100);
  expect([now().status, game.control('btnLog').visible]).toEqual([ShipStatus.SUNK, true]);
  expect(ShipPanel.instance.ui.btnLog.dot.visible).toBe(true);
  await game.press('btnOne', 'btnGuide');
  // Salvaging also clears the dot on the button, as nothing is left to be done there.
  expect([now().status, ShipPanel.instance.ui.btnOne.dot.visible]).toEqual([ShipStatus.SALVAGED, false]);

  await game.press('btnLog');
  // Reading the log takes its dot away; the dot at the end of the test must therefore come from
  // later news.
  expect([game.faults(), ShipPanel.instance.ui.btnLog.dot.visible]).toEqual([[], false]);
  expect(game.text('ShipLogPanel.list[0]')).toContain('点击复仇');
  await game.press('ShipLogPanel.list[0].btnDeed');
  await game.fight('btnFight');
  expect(ShipPanel.instance.inStage()).toBe(true);

  // Counted only after the revenge, so that nothing won in that fight is mistaken for the cargo.
  const had = game.player.items[GRAIN];
  turn('grain.hurry', '');
  await game.step(60_000);
  // Of 34 a robbed ship keeps six tenths: 20.4, rounded to 20.
  expect(game.player.items[GRAIN] - had).toBe(Math.round(34 * 0.6));
  // News that came since the log was read.
  expect(ShipPanel.instance.ui.btnLog.dot.visible).toBe(true);
});

test('ships of others are robbed, but neither the own ones nor those that are gone', async () => {
  const game = await withDefence();
  await game.press('btnStop');
  expect(game.faults()).toEqual([]);
  await game.press('btnFight');
  // No ship has been chosen yet, so the button gives a notice instead of a fight.
  expect(game.text()).toContain('请选择你要拦截的船!');
  await game.press('btnRefresh', 'ShipPlayerListPanel.list[0]', 'btnFight');
  await game.fight('btnFight');
  expect(game.text('counts[1]')).toBe('今日可拦截：4/5');
  const wreck = allShips().find(({ status }) => status === ShipStatus.SUNK)!;
  await game.open(ShipInfoPanel, (dialog) => dialog.show(wreck.id));
  // The wreck can still be looked at, but its button is dead and says why.
  expect([game.faults(), game.control('btnFight').disabled, game.text('btnFight')]).toEqual([[], true, '被击毁']);
  await game.press('btnClose');

  const own = await send(game, 1);
  await game.open(ShipInfoPanel, (dialog) => dialog.show(own.id));
  expect([game.faults(), ShipInfoPanel.instance.ui.btnFight.visible]).toEqual([[], false]);
  await game.press('btnClose');

  // The own ship sails too by now and must be left out, or there would be no button to press.
  const prey = allShips().find(({ id, status }) => id !== own.id && status === ShipStatus.SAILS)!;
  await game.open(ShipInfoPanel, (dialog) => dialog.show(prey.id));
  await game.press('btnFight');
  // The ship arrives while the team is still being chosen, so the attack has to be refused at the
  // last moment.
  turn('grain.hurry', '');
  await game.step(60_000);
  await game.press('btnFight');
  expect(game.text()).toContain('这艘船已经到达');
  LineupPanel.instance.close();
  // Nobody chooses a team against a ship that has gone.
  await game.step(5000);
  LineupPanel.instance.show(Combat.GRAIN_SHIP, String(prey.id));
  await game.step(1000);
  // Splitting by the notice gives two pieces when it stands there exactly once: the new one, with
  // the earlier one gone.
  expect([game.text().split('这艘船已经到达').length, LineupPanel.instance.inStage()]).toEqual([2, false]);
});

test('an offering that reaches a step of the altar gives one more trip at once', async () => {
  const game = await withDefence({ player: { diamonds: 5000 } });
  const trips = () => game.text('ShipPanel.counts[0]');
  await game.press('btnAltar');
  expect(game.faults()).toEqual([]);
  // Offers until the limit is no longer 3, but at most six times, so that a step never reached
  // fails the test instead of hanging it.
  for (let i = 0; trips().endsWith('/3') && i < 6; i++) await game.press('offerings[2].btnOffer');
  // No ship has sailed, so both the trips left and the limit grow from 3 to 4.
  expect(trips()).toBe('今日可运输：4/4');
  await game.press('buffs[2]');
  expect(game.text('ShipAltarTip')).toBe('运输次数上限+1');
  ShipAltarTip.instance.close();
  await game.press('ShipAltarPanel.tabs.item1');
  expect(game.text('ShipAltarPanel.txtTitle')).toBe('河神之祭');
});

test('whoever has the privilege sails once more a day, and hears of his luck once', async () => {
  const game = await withDefence();
  // Bought behind the page's back; the list asks for the new count when it is opened.
  privileges(playerOf('test')).bought.push(Panel.GRAIN_PRIVILEGE);
  const lucky = () => ShipLuckyPanel.instance.inStage();
  await game.press('btnTransport');
  expect(game.text('txtCount')).toBe('今日可运输：4/4');
  // Luck may come with any of the first trips, so ships are sent until it is told, three at most.
  for (let i = 0; i < 3 && !lucky(); i++) await game.press('list[0].btnSend', 'btnConfirm', 'btnTransport');
  expect([lucky(), game.faults()]).toEqual([true, []]);
  ShipLuckyPanel.instance.close();
  // Opening the list again must not tell the same luck twice.
  await game.press('btnClose', 'btnTransport');
  expect(lucky()).toBe(false);
});

test('a page that slept shows what one shows that was opened just now', async () => {
  const game = await withDefence();
  await send(game, 4);
  // Rounded and sorted, so neither fractions of a pixel nor the order of the children matter.
  const places = () => ShipPanel.instance.ui.boxShip.children.map(({ x, y }) => [Math.round(x), Math.round(y)]).sort();
  stage.show(false);
  // An hour passes on the clock while the stage is hidden and no frame is drawn.
  clock.now += 1000 * HOUR;
  stage.show(true);
  await game.step(1000);
  const woken = places();
  await game.press('btnClose');
  await river(game);
  // The length makes sure that two empty rivers do not pass for equal ones.
  expect([woken.length > 3, places()]).toEqual([true, woken]);
});

test('the rankings of the day say where the player stands, and the hall leads to them', async () => {
  const game = await withDefence();
  await game.press('btnRank');
  for (const tab of [0, 1, 2, 3]) {
    await game.press(`ShipRankRewardPanel.tabs.item${tab}`);
    // A player without a score is on none of the four lists.
    expect([game.faults(), game.text('ShipRankRewardPanel.txtRank')]).toEqual([[], '我的排名：未上榜']);
  }
  expect(game.text('gains')).toBe('');
  scores(playerOf('test')).raids = 5000;
  // Going to another tab and back has the rewards asked for again, now with the new score.
  await game.press('ShipRankRewardPanel.tabs.item1', 'ShipRankRewardPanel.tabs.item3');
  expect([game.text('gains'), game.text('tiers[0]')]).toEqual([expect.stringMatching(/\d/), expect.any(String)]);
  // 5000 is enough for the first tier, so the player's own gains are those of its row.
  expect(game.text('tiers[0]')).toContain(game.text('gains'));
  PanelManager.open(Panel.ARENA);
  await game.step(1000);
  await game.drag('listPanel', 0, -900);
  await game.press('btnCyRank');
  // The title of the first tab, although the last one was open before: a panel opened afresh
  // starts over.
  expect(game.text('ShipRankRewardPanel.txtTitle')).toBe('运输排行');
});
