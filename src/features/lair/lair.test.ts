/*
 * Plays the lair through its real panels against the practice server. Most tests enter with a
 * line-up, empty a vein, travel there and press seats, then compare what the panels show with what
 * the server holds. Switches make an hour of digging pass or let somebody rob the seat, and the
 * connection can be made late or refuse. Time moves only by the steps of the game, so each step
 * has to be long enough for the walk or answer it waits for.
 */
import { expect, test } from 'vitest';
import { setLineup } from '../../../practice/fight/lineups';
import { connection, playerOf } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { become, leave } from '../../../practice/guild/membership';
import { boardOf } from '../../../practice/lair/guilds';
import { cities } from '../../../practice/lair/land';
import { lair } from '../../../practice/lair/season';
import { bonusIn, clear, holderAt, holdersIn, own, put } from '../../../practice/lair/seats';
import { fights, tellInfo } from '../../../practice/lair/tell';
import { Panel, startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { ItemConst } from '../../data/ItemConst';
import { clock } from '../../engine/clock';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { Msg, PanelManager } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { DragonLairData } from './DragonLairData';
import { DragonLairInfoPanel } from './log/DragonLairInfoPanel';
import { DragonLairMainPanel } from './map/DragonLairMainPanel';
import { DragonLairRankPanel } from './ranks/DragonLairRankPanel';
import { DragonLairListPanel } from './seats/DragonLairListPanel';
import { DragonLairTeamPanel } from './seats/DragonLairTeamPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const { ITEM_LONGMAI } = ItemConst;
const idOf = (name: string) => cities.find((city) => city.name === name)!.id;
/**
 * Cities on the map are named by their ids, and the body is the part that takes the tap.
 */
const on = (name: string) => `city${idOf(name)}.body`;
/**
 * Each message is kept as its name followed by its arguments.
 */
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);
/**
 * The newest mail is expected at the front; its goods are counted by item id.
 */
const lastMail = () => (playerOf('test').saved.mail as { mails: { goods: Record<number, number> }[] }).mails[0].goods;

/**
 * The line-up is set before the map opens, otherwise the line-up panel would come first. Fields
 * given here win over the defaults.
 */
async function enter(player = {}) {
  const game = await startGame({ player: { lv: 60, diamonds: 5000, ...player } });
  setLineup(playerOf('test'), Combat.DRAGON_LAIR, '1|2|3|0|0|0');
  await game.open(DragonLairMainPanel, Panel.DRAGON_LAIR);
  return game;
}
/** An empty vein, as far as nobody else comes. */
function empty(name: string) {
  const player = playerOf('test');
  // The server counts seats from 1 to 9, the panel from 0: seats[4] on the screen is index 5 here.
  for (let index = 1; index <= 9; index++) clear(player, { zone: 1, city: idOf(name), index });
}
async function travel(game: Game, name: string) {
  // Ids run from 1 in the order of the list, so the city with id 6 is entry 5. The map is scrolled
  // first to bring the city into view for the tap.
  DragonLairMainPanel.instance.ui.bg.scrollTo(cities[idOf(name) - 1].x - 200, cities[idOf(name) - 1].y - 500);
  await game.press(on(name), 'btnConfirm');
  // He walks there first.
  await game.step(1500);
}

test('whoever comes first says who defends him, and the way in goes on by itself', async () => {
  const game = await startGame({ player: { lv: 60 } });
  PanelManager.open(Panel.DRAGON_LAIR);
  await game.step(1500);
  // The map was asked for, but the line-up panel stands in its place.
  expect([LineupPanel.instance.inStage(), DragonLairMainPanel.instance.inStage()]).toEqual([true, false]);
  // Saving is enough: the lair's fight entry opens the map once the line-up is sent.
  await game.press('btnSave');
  await game.step(1000);
  expect([DragonLairMainPanel.instance.inStage(), game.faults()]).toEqual([true, []]);
});

test('a seat is taken, lost to somebody who can be found and beaten, and what it had yielded comes by mail', async () => {
  const game = await enter();
  const player = playerOf('test');
  empty('青藤谷');
  await travel(game, '青藤谷');
  expect([game.text('DragonLairListPanel.txtTitle'), game.faults()]).toEqual(['初级龙脉', []]);
  await game.press('seats[4]');
  expect(game.text('seats[4]')).toContain('我');
  turn('lair.ripen', '');
  await game.step(300);
  DragonLairListPanel.instance.close();
  // The last digit is left open because seconds may go on running after the hour.
  expect(game.text('btnGet')).toContain('01:00:0');

  turn('lair.rob', '');
  await game.step(1000);
  // One hour of digging yields 36 without a guild's bonus. It was never collected, so it comes by
  // mail when the seat is lost.
  expect(lastMail()[ITEM_LONGMAI]).toBe(36);
  const thief = holderAt(player, { zone: 1, city: idOf('青藤谷'), index: 5 });
  // Index 0 means that he holds no seat.
  expect(thief).not.toBe('test');
  // The player finds himself in a town.
  expect(own(player).index).toBe(0);
  expect(DragonLairData.isHere(1, own(player).city)).toBe(true);
  await game.press('btnMsg');
  // The button's label may stand on a line of its own, which a plain dot would not cross.
  expect(game.text('list[0]')).toMatch(/攻击你的.*\[青藤谷\].*成功[\s\S]*点击复仇/);
  expect(game.faults()).toEqual([]);
  await game.press('list[0].btnDeed');
  expect(await game.fight('btnFight')).toContain('获得奖励');
  expect(DragonLairMainPanel.instance.inStage()).toBe(true);
  await game.press('btnMsg');
  // The revenge is a new entry on top. The old loss has moved to second place, and its button now
  // says that it has been avenged.
  expect([game.text('list[0]'), game.text('list[1]')]).toEqual([
    expect.stringContaining('复仇成功，获得奖励'),
    expect.stringMatching(/复仇成功$/),
  ]);
});

test('a city opens by itself only for those who went there, and never over what they read', async () => {
  const game = await enter();
  // First the city, then the log; the pairs below are in this order.
  const isShown = () => [DragonLairListPanel.instance, DragonLairInfoPanel.instance].map((panel) => panel.isOpened);
  empty('青藤谷');
  await travel(game, '青藤谷');
  await game.press('seats[4]');
  expect(isShown()).toEqual([true, false]);
  turn('lair.rob', '');
  await game.step(3000);
  // Being robbed moves him to another city, yet no city opens by itself, and the one he was
  // looking at is gone.
  expect([own(playerOf('test')).index, isShown()]).toEqual([0, [false, false]]);

  empty('青藤谷');
  await travel(game, '青藤谷');
  await game.press('seats[4]', 'DragonLairListPanel.btnClose', 'btnMsg');
  turn('lair.rob', '');
  await game.step(3000);
  // The same robbery while he reads the log: it stays open and nothing comes over it.
  expect([own(playerOf('test')).index, isShown()]).toEqual([0, [false, true]]);
  DragonLairInfoPanel.instance.close();

  // The log is still on its way when he arrives.
  connection.late = 800;
  // Answers now take 800 ms. The log is asked for 200 ms after he sets out, so both the walk and
  // the log are still under way together.
  await game.press(on('青藤谷'));
  await game.pressAtOnce('btnConfirm');
  await game.step(200);
  await game.pressAtOnce('btnMsg');
  await game.step(4000);
  expect([DragonLairData.cityId, isShown()]).toEqual([idOf('青藤谷'), [false, true]]);
});

test('a fight for a seat costs stamina and leads back to the map, unless the seat has changed hands', async () => {
  const game = await enter();
  const player = playerOf('test');
  // Index 3 is seats[2] on the screen.
  const seat = { zone: 1, city: idOf('青藤谷'), index: 3 };
  empty('青藤谷');
  put(player, seat, 'crowd110');
  await travel(game, '青藤谷');
  await game.press('seats[2]');
  expect([game.text('txtCnt'), game.faults()]).toEqual(['5/5', []]);
  await game.press('btnFight');
  // The holder changes between the two presses: the first led to the line-up, the second would
  // start the fight against somebody who has left the seat.
  put(player, seat, 'crowd111');
  await game.press('btnFight');
  expect(game.text()).toContain('这个席位已经易主');
  LineupPanel.instance.close();
  await game.step(500);
  DragonLairTeamPanel.instance.close();
  await game.press('seats[2]', 'btnFight');
  await game.fight('btnFight');
  // Only one chance is gone of five, so the refused attempt cost nothing.
  expect([DragonLairMainPanel.instance.inStage(), game.text('txtIcon')]).toEqual([true, '4/5']);
  expect(holderAt(player, seat)).toBe('test');

  // Four more bring 4 down to 0. They are spent on the server alone, so the client has to be told.
  for (let i = 0; i < 4; i++) fights.spend(player);
  tellInfo(player);
  put(player, { ...seat, index: 4 }, 'crowd112');
  await game.press(on('青藤谷'));
  await game.press('seats[3]', 'btnConfirm', 'btnFight');
  // Without a chance left he is offered to buy one, and the line-up does not open.
  expect([LineupPanel.instance.inStage(), game.text('CommonBuyPanel')]).toEqual([false, expect.stringContaining('50')]);
});

test('the player is where the server says: a refusal takes him back', async () => {
  const game = await enter();
  // Copied as numbers, because the figure itself is about to move.
  const before = { x: DragonLairMainPanel.instance.ui.me.x, y: DragonLairMainPanel.instance.ui.me.y };
  connection.late = 600;
  connection.refuse = '这条龙脉已被同公会的人占满';
  await game.press(on('紫烟崖'), 'btnConfirm');
  await game.step(200);
  // The refusal takes 600 ms, so after 200 he is already on his way.
  expect(DragonLairMainPanel.instance.ui.me.x).not.toBe(before.x);
  await game.step(4000);
  const { x, y } = DragonLairMainPanel.instance.ui.me;
  expect([{ x, y }, DragonLairData.cityId, DragonLairListPanel.instance.inStage()]).toEqual([before, 1, false]);
  // His taps are about the old city again.
  connection.refuse = '';
  // No confirmation is pressed here: the city where he stands opens at the first tap.
  await game.press(on('伏龙镇'));
  await game.step(1500);
  expect(game.text('DragonLairListPanel.txtTitle')).toBe('伏龙镇');
});

test('heroes stand only above the challenge to the one whom they defend', async () => {
  const game = await enter();
  const player = playerOf('test');
  empty('青藤谷');
  put(player, { zone: 1, city: idOf('青藤谷'), index: 1 }, 'crowd20');
  put(player, { zone: 1, city: idOf('青藤谷'), index: 2 }, 'crowd90');
  await travel(game, '青藤谷');
  const names = [0, 1].map((i) => DragonLairListPanel.instance.ui.seats[i].txtName.text);
  connection.late = 400;
  // Two holders are asked for within 100 ms while answers take 400, so the first answer arrives
  // when the second holder is already on show.
  DragonLairTeamPanel.instance.show(1, idOf('青藤谷'), 1, 'crowd20');
  await game.step(100);
  DragonLairTeamPanel.instance.show(1, idOf('青藤谷'), 2, 'crowd90');
  await game.step(1500);
  expect(game.text('DragonLairTeamPanel')).toContain(names[1]);
  expect(game.text('DragonLairTeamPanel')).not.toContain(names[0]);
});

test('when the time is over nothing is given up, and the next season begins on the open map', async () => {
  const game = await enter();
  const player = playerOf('test');
  empty('青藤谷');
  // Nobody sits down from afar.
  Msg.CG_LONGXUE_TARGET(Combat.DRAGON_LAIR_SEAT, `1|${idOf('青藤谷')}|1`);
  await game.step(300);
  // The request went past the panels straight to the server, which refuses it and leaves him
  // without a seat.
  expect([game.text().includes('此路不通'), own(player).index]).toEqual([true, 0]);
  await travel(game, '青藤谷');
  await game.press('seats[0]', 'DragonLairListPanel.btnClose');
  turn('lair.ripen', '');
  // Ends the time for taking seats and begins the settling. The hour he had gathered comes by
  // mail, 36 as before.
  lair.next();
  await game.step(1500);
  expect([game.text('htmlTime'), lastMail()[ITEM_LONGMAI]]).toEqual([expect.stringContaining('结算时间'), 36]);
  const before = game.sent.length;
  await game.press(on('紫烟崖'));
  expect(game.text()).toContain('活动已结束');
  // The tap is turned down on the client, without a message to the server.
  expect(game.sent.slice(before)).toEqual([]);
  lair.next();
  await game.step(1500);
  expect(game.text('htmlTime')).toContain('剩余时间');
  // The palace already has holders when the new season starts.
  expect(holdersIn(player, { zone: 1, city: idOf('龙珠皇宫') }).length).toBeGreaterThan(5);
});

test('a guild that digs together digs faster, and rises', async () => {
  const game = await startGame({ player: { lv: 60 } });
  const player = playerOf('test');
  become(player, 1);
  setLineup(player, Combat.DRAGON_LAIR, '1|2|3|0|0|0');
  await game.open(DragonLairMainPanel, Panel.DRAGON_LAIR);
  const place = { zone: 1, city: idOf('碧水湾') };
  // At least one of these seats has to be free, or the presses below have no seat to aim at.
  const free = [2, 4, 6, 8, 9].find((index) => !holderAt(player, { ...place, index }))!;
  // The first rank is the best, so rising means a smaller number.
  const rank = () => boardOf(player).find(({ guild }) => guild.members.some(({ uuid }) => uuid === 'test'))!.rank;
  const before = rank();
  await travel(game, '碧水湾');
  await game.press(`seats[${free - 1}]`);
  const percent = Math.round(bonusIn(player, place) * 100);
  expect(percent).toBeGreaterThan(8);
  expect(game.text('txtUnionCnt')).toBe(`${percent}%`);
  for (let i = 0; i < 3; i++) {
    // Each round digs two hours, 72 before the bonus. With 10 percent that would be 79.2, and the
    // fraction is dropped: 79.
    turn('lair.ripen', '');
    turn('lair.ripen', '');
    await game.step(200);
    // Before the first harvest there may be no entry for the item at all.
    const coins = game.player.items[ITEM_LONGMAI] ?? 0;
    // Pressing his own seat collects what it has gathered.
    await game.press(`seats[${free - 1}]`);
    RewardCommonPanel.instance.close();
    expect((game.player.items[ITEM_LONGMAI] ?? 0) - coins).toBe(Math.floor(72 * (1 + percent / 100)));
  }
  expect(rank()).toBeLessThan(before);
  DragonLairListPanel.instance.close();

  await game.press('btnReward');
  expect(game.faults()).toEqual([]);
  await game.press('btnMainType.item1');
  expect([game.faults(), game.text('listRewardPanel[0]')]).toEqual([[], expect.stringContaining('获得20龙脉积分')]);
  await game.press('listRewardPanel[0].claim.take');
  expect(sent(game, 'CG_LONGXUE_DABIAO_GET')).toEqual([['CG_LONGXUE_DABIAO_GET', 1]]);
  RewardCommonPanel.instance.close();

  // Whoever has bowed does so again tomorrow.
  await game.press('btnMainType.item0');
  const { btnGood } = DragonLairRankPanel.instance.ui.best;
  expect(btnGood.disabled).toBe(false);
  await game.press('best.btnGood');
  await game.step(2500);
  RewardCommonPanel.instance.close();
  expect(btnGood.disabled).toBe(true);
  // Closing and opening again must not make the button usable a second time on the same day.
  await game.press('DragonLairRankPanel.btnClose', 'btnReward');
  expect(btnGood.disabled).toBe(true);
  // Two seconds before midnight in local time; the steps that follow carry the clock into the next
  // day.
  clock.now = new Date(clock.now).setHours(23, 59, 58);
  await game.step(15_000);
  expect(btnGood.disabled).toBe(false);
  leave(player);
});
