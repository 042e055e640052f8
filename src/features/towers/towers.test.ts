import { expect, test } from 'vitest';
import { setLineup } from '../../../practice/fight/lineups';
import { connection, playerOf } from '../../../practice/frame/server';
import { heroAt } from '../../../practice/heroes';
import { keysOf } from '../../../practice/towers/keys';
import { COIN } from '../../../practice/towers/trial';
import { Panel, startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { ItemConst } from '../../data/ItemConst';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { type BillboardEntryInfo, Msg, PanelManager } from '../../uikit/panel';
import { BillboardMainPanel } from '../rankings/BillboardMainPanel';
import { HuanjingMainPanel } from './hall/HuanjingMainPanel';
import { HuanjingInfoPanel } from './illusion/HuanjingInfoPanel';
import { HuanjingTowerPanel } from './illusion/HuanjingTowerPanel';
import { ShilianBoxPanel } from './trial/ShilianBoxPanel';
import { ShilianInfoPanel } from './trial/ShilianInfoPanel';
import { ShilianTowerPanel } from './trial/ShilianTowerPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);
const veteran = { player: { lv: 60, diamonds: 1000 } };

test('floor by floor, for a key each, and every height pays once', async () => {
  const game = await startGame(veteran);
  await game.open(HuanjingMainPanel, Panel.TOWERS);
  expect(game.text('txtTowerCnt')).toBe('第1层');
  expect(game.faults()).toEqual([]);
  await game.press('imgTower');
  expect(game.faults()).toEqual([]);
  // Ten floors are told, and the player's is the last one.
  await game.press('list[9].btnInfo', 'btnFight', 'btnQuick');
  await game.fight('btnFight');
  expect([game.text('list[9].txtName'), game.text('keys')]).toEqual(['第2层', '9']);

  // Floors that end in 1 or 2 are fought with a line-up, others at once.
  await game.press('btnSkip');
  await game.fight('btnFight');
  await game.fight('btnSkip');
  expect(sent(game, 'CG_HUANGJINGTOWER_SAODANG')).toEqual([['CG_HUANGJINGTOWER_SAODANG', 3]]);
  expect([game.text('list[9].txtName'), game.text('keys')]).toEqual(['第4层', '7']);

  await game.press('btnReward', 'list[0].claim.take');
  const { diamonds } = game.player;
  expect(diamonds).toBeGreaterThan(1000);
  // What was taken stands last.
  expect(game.text('list[0]')).toContain('通关5层');
  expect(game.text('list[19]')).toMatch(/通关3层[\s\S]*已领取/);
});

test('others have really won the floor on which they can be watched', async () => {
  const game = await startGame({ ...veteran, url: '?towers.floor=40' });
  await game.open(HuanjingTowerPanel, (tower) => tower.show());
  await game.press('list[9].btnInfo', 'btnVideo');
  expect(game.faults()).toEqual([]);
  const name = game.text('list[0].txtName');
  const result = await game.fight('list[0].btnVideo');
  expect(result).not.toContain('获得奖励');
  expect(game.text('list[9].txtName')).toBe('第40层');
  // The ranking knows them as well.
  await game.press('btnPaihang');
  const { ranks } = BillboardMainPanel.instance.ui;
  const winner = ranks.list.items.find((one) => (one as BillboardEntryInfo).roleBase.name === name);
  expect((winner as BillboardEntryInfo).arg).toBeGreaterThanOrEqual(40);
});

test('without a key nobody fights, and the page asks once when one has come back', async () => {
  const game = await startGame({ ...veteran, url: '?towers.key=30' });
  for (let i = 0; i < 10; i++) keysOf.spend(playerOf('test'));
  await game.open(HuanjingTowerPanel, (tower) => tower.show());
  await game.press('list[9].imgRole', 'btnFight');
  expect(game.text()).toContain('塔钥用完了');
  const asked = sent(game, 'CG_HUANGJINGTOWER_QUERY').length;
  HuanjingTowerPanel.instance.ui.list.scrollTo(0, 300);
  await game.step(31_000);
  expect([game.text('keys'), HuanjingTowerPanel.instance.ui.list.scrollY]).toEqual(['1', 300]);
  expect(sent(game, 'CG_HUANGJINGTOWER_QUERY')).toHaveLength(asked + 1);

  await game.press('keys.btnAdd', 'btnAdd', 'btnSure');
  expect([game.text('keys'), game.player.diamonds]).toEqual(['3', 900]);
  await game.press('btnReturn');
  await game.step(60_000);
  expect(sent(game, 'CG_HUANGJINGTOWER_QUERY')).toHaveLength(asked + 2);
});

test('the towers of the camps open above floor 300, each for its own heroes', async () => {
  const low = await startGame({ ...veteran, url: '?towers.floor=300' });
  await low.open(HuanjingMainPanel, (hall) => hall.show());
  await low.press('entrances0');
  expect(low.text()).toContain('该塔尚未开放');

  const game = await startGame({ ...veteran, url: '?towers.floor=301' });
  await game.open(HuanjingMainPanel, (hall) => hall.show());
  // The gate of Shu.
  await game.press('entrances1');
  expect(game.text('txtTitle')).toBe('蜀之门');
  await game.press('list[9].imgRole');
  const stranger = HeroBag.getTeamHeros().findIndex(({ camp }) => camp !== 2);
  await game.press(`scroll[${stranger}].grid`);
  expect(game.text()).toContain('只有蜀国武将可以出战');
  expect(await game.fight('btnQuick', 'btnFight')).toContain('获得奖励');
  expect(game.text('txtCount')).toBe('今日可挑战次数：9');

  // Whoever gets past the line-up is stopped by the server, in quick fights as well.
  setLineup(playerOf('test'), Combat.CAMP_TOWER_2, String(HeroBag.getTeamHeros()[stranger].index));
  Msg.CG_CAMPTOWER_SAODANG(2, 2);
  await game.step(200);
  expect(game.text()).toContain('只有蜀国武将可以出战');
  expect(game.text('list[9].txtName')).toBe('第2层');
});

test('whoever asks for his floor from elsewhere comes to the tower first, and above the last one there is none', async () => {
  const game = await startGame({ ...veteran, url: '?towers.floor=40' });
  await game.open(HuanjingTowerPanel, Panel.TOWER_FLOOR);
  await game.open(HuanjingInfoPanel, Panel.TOWER_FLOOR);
  expect(game.text('HuanjingInfoPanel.txtTitle')).toBe('关卡40');

  const winner = await startGame({ ...veteran, url: '?towers.floor=501' });
  await winner.open(HuanjingMainPanel, (hall) => hall.show());
  expect(winner.text('txtTowerCnt')).toBe('第500层');
  await winner.press('imgTower');
  PanelManager.open(Panel.TOWER_FLOOR);
  await winner.step(1000);
  expect([HuanjingTowerPanel.instance.inStage(), HuanjingInfoPanel.instance.inStage()]).toEqual([true, false]);
});

test('an answer about one tower changes nothing in another', async () => {
  const game = await startGame({ ...veteran, url: '?towers.floor=301' });
  connection.late = 300;
  const tower = HuanjingTowerPanel.instance;
  tower.show(0);
  await game.open(HuanjingTowerPanel, (one) => one.show(3));
  await game.step(2000);
  expect([game.text('txtTitle'), game.text('list[9].txtName')]).toEqual(['吴之台', '第1层']);
  playerOf('test').send.GC_HUANGJINGTOWER_QUERY({ tili: 7, leftTime: 1, floors: [{ lv: 77, bodyID: '201001' }] });
  await game.step(3000);
  expect([game.text('txtTitle'), game.text('list[9].txtName')]).toEqual(['吴之台', '第1层']);

  const info = HuanjingInfoPanel.instance;
  info.show(1, 2);
  await game.open(HuanjingInfoPanel, (one) => one.show(5, 3));
  await game.step(1000);
  expect(game.text('txtTitle')).toBe('关卡5');
});

test('a floor that was won with one star is found again, and won with all of them', async () => {
  const game = await startGame(veteran);
  /** Alone and without help from the hall of heroes, he takes too long, and he is no warrior. */
  const priest = 28;
  setLineup(playerOf('test'), Combat.TRIAL_TOWER, String(priest));
  heroAt(playerOf('test'), priest)!.owner = undefined;
  await game.open(ShilianTowerPanel, Panel.TRIAL_TOWER);
  expect(game.faults()).toEqual([]);
  await game.press('list[9].btnInfo');
  const stars = () => ShilianInfoPanel.instance.ui.goals.map(({ star }) => !star.skin.includes('off'));
  expect(stars()).toEqual([false, false, false]);
  expect(game.faults()).toEqual([]);

  await game.press('btnClose', 'btnSkip', 'btnQuick');
  await game.fight('btnFight');
  expect(sent(game, 'CG_COMBAT_BEGIN')).toEqual([['CG_COMBAT_BEGIN', '1|1', Combat.TRIAL_TOWER]]);
  await game.press('btnStar', 'list[0].btnFloor');
  expect(stars()).toEqual([true, false, false]);
  await game.press('btnFight', 'btnOneKey');
  await game.step(1500);
  expect(await game.fight('btnFight')).toContain('5回合内获胜');
  await game.press('btnStar');
  expect(game.text('empty')).toContain('没有这样的塔层');
  await game.press('btnClose', 'btnSd');
  expect([stars(), game.text('lblCntDesc')]).toEqual([[true, true, true], expect.stringContaining('>4<')]);
  await game.press('ShilianInfoPanel.btnSd');
  expect(game.text('ShilianInfoPanel.lblCntDesc')).toContain('>3<');
  expect(game.text('txtBuyCnt')).toContain('：3');
});

test('stars bring rewards once, and once more to whoever has bought the record', async () => {
  const game = await startGame({ player: { ...veteran.player, items: { [ItemConst.ITEM_DJQ]: 200 } } });
  await game.open(ShilianTowerPanel, Panel.TRIAL_TOWER);
  await game.press('btnSkip', 'btnOneKey', 'btnQuick');
  await game.fight('btnFight');
  await game.press('btnReward');
  expect(game.text('list[0]')).toMatch(/累计获得3星[\s\S]*3\/3[\s\S]*领取/);
  await game.press('list[0].claim.take', 'btnGuide');
  expect(game.text('list[11]')).toMatch(/累计获得3星[\s\S]*已领取/);
  expect(game.faults()).toEqual([]);

  await game.press('tabs.item1');
  expect([game.text('list[0]'), game.text('btnBuy')]).toEqual([expect.stringContaining('购买可领取'), '68元']);
  await game.press('btnBuy', 'btnConfirm');
  expect(game.text('stamp')).toBe('已购买');
  await game.press('list[0].claim.take', 'btnGuide');
  expect(game.player.diamonds).toBe(veteran.player.diamonds + 120);
  expect(game.text('list[11]')).toMatch(/累计获得3星[\s\S]*已领取/);
  expect(game.faults()).toEqual([]);
});

test('the treasury opens with the floors, and tells at once what is left', async () => {
  const game = await startGame({ player: { ...veteran.player, items: { [COIN]: 250 } } });
  const shop = () => game.open(ShilianBoxPanel);
  await shop();
  await game.press('goods[0].buy.press');
  expect(game.text()).toContain('1层解锁');
  await game.press('btnClose');
  await game.open(ShilianTowerPanel, Panel.TRIAL_TOWER);
  await game.press('btnSkip', 'btnOneKey', 'btnQuick');
  await game.fight('btnFight');
  await shop();
  await game.press('goods[2].buy.press', 'btnAdd', 'btnSure');
  expect([game.text('goods[2].txtLeft'), game.text('coins')]).toEqual(['限购:2/10', '186']);
  expect(game.faults()).toEqual([]);
});
