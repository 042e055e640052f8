/*
 * Plays the battlefield through its panels against the practice server, whose state the tests read
 * and change directly. A test that plays begins with enter(), which sets the progress before the
 * panel opens, and then presses buttons or taps cells of the map. Changes made on the server later
 * are told by hand with tellField() or set off with turn(). The last two tests need no game and
 * check the rules for single enemies and for the batch.
 */
import { expect, test } from 'vitest';
import { grounds, placeOf } from '../../../practice/battlefield/maps';
import { tellField, tellPoints } from '../../../practice/battlefield/tell';
import { campaign, groundOf, tokens } from '../../../practice/battlefield/war';
import { lineupOf } from '../../../practice/fight/lineups';
import { connection, playerOf } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { offersFor } from '../../../practice/purchases';
import { Panel, startGame } from '../../../test/game';
import { until } from '../../../test/time';
import { Combat } from '../../data/Combat';
import { stage } from '../../engine/stage';
import { Curtain } from '../../uikit/Curtain';
import { PanelManager } from '../../uikit/panel';
import { topDialog } from '../../uikit/topDialog';
import { LineupPanel } from '../lineup/LineupPanel';
import { MailPanel } from '../mail/MailPanel';
import { BattlefieldHelpPanel } from './assists/BattlefieldHelpPanel';
import { BattlefieldMainPanel } from './map/BattlefieldMainPanel';
import type { BattlefieldMap } from './map/BattlefieldMap';
import { stateOf } from './map/points';
import { BattlefieldLogPanel } from './rewards/BattlefieldLogPanel';
import { BattlefieldQuickBattlePanel } from './sweeps/BattlefieldQuickBattlePanel';
import { canSweep, inOrder } from './sweeps/batch';

type Game = Awaited<ReturnType<typeof startGame>>;
const me = () => playerOf('test');
/**
 * Looked up anew at each call, because another map takes the place of the first child when the
 * server changes maps.
 */
const map = () => BattlefieldMainPanel.instance.ui.ground.children[0] as BattlefieldMap;
const [guandu, cliffs] = grounds;

async function open(game: Game) {
  await game.open(BattlefieldMainPanel, Panel.BATTLEFIELD);
  // The panel can be open before its map is built, and taps need the finished map.
  await until('the map', () => map().isBuilt);
  await game.step(1500);
}

/** On the first map, where so many are beaten. */
async function enter({ beaten = 0, url = '' } = {}) {
  const game = await startGame({ url });
  campaign(me()).maps[guandu.id].beaten = beaten;
  await open(game);
  return game;
}

/** Taps a cell, and waits until the hero stands still. */
async function tap(game: Game, { col, row }: { col: number; row: number }) {
  const { x, y } = map().centerOf(col, row);
  // Brings the cell into sight first. The pointer wants stage coordinates, so what the camera has
  // scrolled by is then taken off: x 900 with a sightX of 600 is pressed at 300.
  map().camera.watch({ x, y });
  const at = [x - map().camera.sightX, y - map().camera.sightY] as const;
  stage.pointer.press(...at);
  stage.pointer.release(...at);
  // Gives the hero time to set off; otherwise he might be found standing still before he has begun
  // to walk.
  await game.step(100);
  await until('the hero', () => !map().hero?.isWalking);
  await game.step(300);
}
const visit = (game: Game, id: number) => tap(game, placeOf(groundOf(me()), id));
/**
 * Walls share roleList with the enemies and are told apart by their negative ids.
 */
const walls = () => [...map().roleList.keys()].filter((id) => id < 0).length;
const heroAt = () => [map().hero?.col, map().hero?.row];

test('the first map is fought through, wall by wall, and leads to the second', async () => {
  const game = await enter({ url: '?battlefield.open=true' });
  expect(game.faults()).toEqual([]);
  await game.press('btnQuick');
  expect(game.text()).toContain('通关第一张地图后解锁');
  // The same card that leads on to the second map at the end of this test.
  await game.press('imgIcon1');
  expect(game.text()).toContain('请先攻克当前地图');
  const { enemies } = guandu;
  // Enemy 2 is still behind a wall while enemy 1 stands.
  await visit(game, 2);
  expect(game.text()).toContain('目标点不可到达');
  for (let id = 1; id <= enemies.length; id++) {
    // Each victory takes one wall away. The last enemy has none behind him, so nine enemies begin
    // with 8 walls and the ninth is met with 0.
    expect(walls()).toBe(enemies.length - id);
    await visit(game, id);
    expect(game.text('BattlefieldMonsterPanel.txtTitle')).toBe(enemies[id - 1].name);
    expect(game.faults()).toEqual([]);
    // Winning must not move the hero: he is back on the cell from which he went into the fight.
    const before = heroAt();
    await game.press('btnBattle');
    expect(await game.fight('LineupPanel.btnFight')).toContain('获得奖励');
    await game.step(1500);
    expect(heroAt()).toEqual(before);
  }
  expect([walls(), game.text('txtProgress')]).toEqual([0, '进度：100%']);
  // One token for each enemy; the refused visit to enemy 2 cost nothing.
  expect(tokens(me()).count).toBe(30 - enemies.length);

  await game.press('btnLog');
  await game.step(200);
  expect(game.text('BattlefieldLogPanel.list[0]')).toContain('攻克了官渡');
  expect(game.faults()).toEqual([]);
  await game.press('btnFold');
  await game.press('btnBillboard');
  expect(game.text('ranks.own')).toContain(String(campaign(me()).points));
  await game.press('BattleFieldRankPanel.btnClose', 'imgIcon1');
  // A map can be built before its enemies are known, so the walls may be counted only once
  // roleList is filled.
  await until('the second map', () => map().isBuilt && map().roleList.size > 0);
  expect([game.text('txtName'), walls()]).toEqual(['赤壁', cliffs.enemies.length - 1]);
  expect(game.text('imgBefore')).toContain('100%');
});

test('many are swept at once, the strongest first, as long as the tokens last', async () => {
  const game = await enter({ beaten: 9 });
  // Spends down to 2 tokens. The count is read once at the start and lowered in step with the
  // spending, so 30 tokens mean 28 rounds.
  for (let left = tokens(me()).count; left > 2; left--) tokens.spend(me());
  const { gold } = game.player;
  await game.press('btnQuick', 'btnAll');
  expect(game.faults()).toEqual([]);
  await game.press('BattlefieldQuickBattlePanel.btnQuick');
  // Four enemies are sent, highest id first, although the tokens suffice for two; the server stops
  // when they run out.
  expect(game.sent.at(-1)).toEqual(['CG_GARDEN_BATTLE_SAODANG_DO_BATCH', [9, 6, 4, 2]]);
  expect(game.text()).toContain('战场令已用完，只速战了2次');
  expect([game.text('txtZCL'), game.player.gold > gold]).toEqual(['0/30', true]);
  await game.press('btnGuide');

  await game.press('btnAdd');
  expect(game.text('CommonBuyPanel')).toContain('今日可兑换次数：20');
  await game.press('btnSure');
  // Buying adds a single token to the empty store.
  expect(game.text('txtZCL')).toBe('1/30');
  turn('battlefield.refill', '');
  await game.step(200);
  // With the store full there is nothing to wait for, so the countdown goes.
  expect([game.text('txtZCL'), BattlefieldMainPanel.instance.ui.imgCountDown.visible]).toEqual(['30/30', false]);
});

test('a hired hero fights along, and is gone once he is sent home', async () => {
  const game = await enter();
  // Hired heroes are those in the saved line-up of this fight that carry a helpIndex.
  const helpers = () =>
    lineupOf(me(), Combat.BATTLEFIELD_MONSTER).list?.[0].netList?.filter((one) => 'helpIndex' in one);
  await game.open(BattlefieldHelpPanel);
  expect(game.faults()).toEqual([]);
  await game.press('tabs.item1');
  expect(game.text('txtHired')).toBe('已雇佣：0/2');
  expect(game.faults()).toEqual([]);
  await game.press('friends[0].btnDo');
  // The same button now dismisses him, as the row has gone from free to hired.
  expect([game.text('txtHired'), game.text('friends[0].btnDo')]).toEqual(['已雇佣：1/2', '取消雇佣']);
  const name = game.text('friends[0].txtName');
  await game.press('BattlefieldHelpPanel.btnClose');
  await visit(game, 1);
  // The line-up is filled by one press, and the hired hero has to be among those chosen.
  await game.press('btnBattle', 'LineupPanel.btnOneKey');
  await game.fight('LineupPanel.btnFight');
  expect(helpers()).toHaveLength(1);
  await game.step(1000);

  await game.press('btnHelp', 'tabs.item1');
  expect(game.text('friends[0].txtName')).toBe(name);
  await game.press('friends[0].btnDo');
  // Sending him home also takes him out of the line-up that was saved with him.
  expect([game.text('txtHired'), helpers()]).toEqual(['已雇佣：0/2', []]);
  await game.press('tabs.item0', 'own[0].btnDo', 'btnConfirm');
  expect(game.control('BattlefieldHelpPanel.myItem').visible).toBe(true);
  // The second row, because the first now shows the stamp in place of its button.
  await game.press('own[1].btnDo');
  expect(game.text()).toContain('已派遣武将，无法再次派遣');
});

test('each step pays once, and the treasury once it is bought', async () => {
  const game = await enter();
  // Enough for the first step of the rewards, though not for the one that moves up after it is
  // taken.
  campaign(me()).used = 12;
  const { gold, diamonds } = game.player;
  await game.press('btnReward', 'list[0].claim.take');
  expect(game.player.gold - gold).toBe(60_000);
  await game.press('btnGuide');
  expect(game.text('BattlefieldRewardPanel.list[0].claim')).toBe('未达成');
  await game.press('BattlefieldRewardPanel.tabs.item1');
  expect(game.faults()).toEqual([]);
  expect(game.text('list[0].claim')).toBe('购买可领取');
  // Stands in for a payment: the offer is marked as bought on the server, and the open panel has
  // to follow without being opened again.
  offersFor(me()).get(2021)?.bought();
  await game.step(200);
  await game.press('list[0].claim.take', 'btnGuide');
  // The first two steps, at once.
  expect([game.player.diamonds - diamonds, game.text('list[0].claim')]).toEqual([180, '未达成']);
  // Nothing is left to take, so the dot on the way to the rewards is gone as well.
  expect(game.control('BattlefieldMainPanel.btnReward').find('dot')?.visible).toBe(false);
});

test('points wait for their own map, and show what the server says last', async () => {
  const game = await enter({ url: '?battlefield.open=true' });
  const goTo = (mapId: number) => {
    campaign(me()).mapId = mapId;
    tellField(me(), true);
  };
  // The server changes to the second map, tells its points, and changes back at once. Points that
  // belong to the second map must not end up on the first, which should show its own enemy 1 and 8
  // walls.
  goTo(cliffs.id);
  tellPoints(me());
  goTo(guandu.id);
  await game.step(20);
  await until('the map', () => map().isBuilt);
  await game.step(1000);
  const { col, row } = placeOf(guandu, 1);
  expect([map().roleList.get(1)?.col, map().roleList.get(1)?.row, walls()]).toEqual([col, row, 8]);

  // Swept out, ready again the next day, or without a limit.
  const isGreyWith = async (canSaodangCnt: number) => {
    // The same enemy is told each time with another count, so the later calls also prove that the
    // grey of the first one is taken back.
    const point = { id: 2, body: 401_002, monsterType: 2, posX: 28, posY: 23, canSaodangCnt };
    me().send.GC_GARDEN_BATTLE_QUERY({ points: [point], map: { mapID: guandu.id, mapBinID: guandu.file } });
    await game.step(200);
    return map().roleList.get(2)?.grey;
  };
  // 0 means that nothing is left for today, 1 that one is, and -1 that there is no limit.
  expect([await isGreyWith(0), await isGreyWith(1), await isGreyWith(-1)]).toEqual([true, false, false]);
});

test('another map that the server tells while the player looks at his line-up hides nothing, and is there when he is back', async () => {
  const game = await enter({ url: '?battlefield.open=true' });
  await visit(game, 1);
  await game.press('btnBattle');
  // Both maps have an enemy 1, so his id alone cannot show that the map has changed; the object
  // kept here can.
  const told = map().roleList.get(1);
  campaign(me()).mapId = cliffs.id;
  tellField(me(), true);
  await game.step(1000);
  // The line-up stays in front, and no curtain comes down over it while the map changes behind it.
  expect([LineupPanel.instance.inStage(), Curtain.instance.isDown]).toEqual([true, false]);
  await game.press('LineupPanel.btnClose');
  await until('the second map', () => map().isBuilt && map().roleList.get(1) !== told);
  await game.step(1000);
  // Whoever was met on the first map is not there.
  expect([game.text('txtName'), Curtain.instance.parent, topDialog()]).toEqual(['赤壁', null, undefined]);
});

test('when the event ends, nobody fights any more, until it begins anew', async () => {
  const game = await enter({ beaten: 4 });
  campaign(me()).points = 200;
  // The first turn ends the event, the second one below begins it anew.
  turn('battlefield.next', '');
  await game.step(200);
  expect(BattlefieldMainPanel.instance.ui.boxTime.visible).toBe(false);
  await visit(game, 1);
  expect(game.text()).toContain('活动已结束');
  turn('battlefield.next', '');
  await game.step(500);
  // Four were beaten before, which left 4 walls; all 8 are back.
  expect([walls(), game.text('txtProgress')]).toEqual([8, '进度：0%']);
  // The prize for the place.
  await game.press('BattlefieldMainPanel.btnClose');
  await game.open(MailPanel);
  await game.press('listPanel[0]');
  expect(game.text()).toContain('烽火战场已经结束');
});

test('whoever has left hears no more of whom he has met', async () => {
  const game = await enter({ beaten: 9 });
  // The reply takes 400, so the panel is closed before it arrives. Stepping on by 1500 lets it
  // come, and it must not open the batch panel then.
  connection.late = 400;
  await game.press('btnQuick', 'BattlefieldMainPanel.btnClose');
  await game.step(1500);
  expect(BattlefieldQuickBattlePanel.instance.inStage()).toBe(false);
});

test('the way to the log is there whenever the log is not', async () => {
  const game = await enter();
  const isThere = () => BattlefieldMainPanel.instance.ui.btnLog.visible;
  await game.press('btnLog');
  expect(isThere()).toBe(false);
  // Another panel opens and closes over the battlefield in between, and the button has to be right
  // after that too.
  PanelManager.open(Panel.HEROES);
  await game.step(1000);
  await game.press('btnClose');
  BattlefieldLogPanel.instance.close();
  await game.step(300);
  expect(isThere()).toBe(true);

  // After a lost connection everything begins anew.
  connection.cut();
  // Waits until the player has a line again and the battlefield has been closed; reconnecting may
  // take long, hence the longer limit.
  await until('the city', () => me().line !== undefined && !BattlefieldMainPanel.instance.inStage(), 30_000);
  await game.step(2000);
  await open(game);
  expect(walls()).toBe(8);
});

// The id against the next one decides first: 3 with next 3 is next, and 4 is ahead. One already
// beaten can be swept with a count of -1, while a count of 0 makes it over. The last case is over
// in spite of a count of 3; its monsterType is 1, not 2.
test.each([
  [{ id: 3, monsterType: 2, canSaodangCnt: 0 }, 3, 'next'],
  [{ id: 4, monsterType: 2, canSaodangCnt: 2 }, 3, 'ahead'],
  [{ id: 2, monsterType: 2, canSaodangCnt: -1 }, 3, 'sweepable'],
  [{ id: 2, monsterType: 2, canSaodangCnt: 0 }, 0, 'over'],
  [{ id: 9, monsterType: 1, canSaodangCnt: 3 }, 0, 'over'],
])('how it stands with an enemy: %j, next %i', (point, next, state) => {
  expect(stateOf(point, next)).toBe(state);
});

test('the batch begins with those who were beaten last, and no limit counts as many', () => {
  const point = (battleID: number, isCanSaodang: number, canSaodangCnt: number) => ({
    battleID,
    isCanSaodang,
    canSaodangCnt,
  });
  // Those with the flag come first, from the highest battleID down: 3, 2, 1. The rest follow
  // upwards: 4, 5.
  const points = inOrder([point(4, 0, 3), point(1, 1, -1), point(5, 0, 3), point(3, 1, 0), point(2, 1, 2)]);
  expect(points.map(({ battleID }) => battleID)).toEqual([3, 2, 1, 4, 5]);
  // It takes both the flag and a count other than 0. So 3 fails with its count of 0, 1 passes with
  // -1, and 4 and 5 fail for want of the flag in spite of a count of 3.
  expect(points.map(canSweep)).toEqual([false, true, true, false, false]);
});
