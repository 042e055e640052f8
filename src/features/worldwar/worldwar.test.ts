import { expect, test } from 'vitest';
import { connection, playerOf } from '../../../practice/frame/server';
import { cities, cityIds } from '../../../practice/worldwar/cities';
import { advance } from '../../../practice/worldwar/land';
import { questions } from '../../../practice/worldwar/questions';
import { fights, tellCity } from '../../../practice/worldwar/tell';
import { war } from '../../../practice/worldwar/week';
import { Panel, startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import type { Node } from '../../engine/Node';
import { stage } from '../../engine/stage';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { LineupPanel } from '../lineup/LineupPanel';
import { BossTownPanel } from './buildings/BossTownPanel';
import { CommonTownPanel } from './buildings/CommonTownPanel';
import { ProblemPanel } from './buildings/ProblemPanel';
import { ProblemTownPanel } from './buildings/ProblemTownPanel';
import { WorldWarPanel } from './map/WorldWarPanel';
import { WarMarketPanel } from './market/WarMarketPanel';
import { WarRewardPanel } from './rewards/WarRewardPanel';
import { WarBaoKuPanel } from './treasury/WarBaoKuPanel';
import { WorldWarData } from './WorldWarData';

type Game = Awaited<ReturnType<typeof startGame>>;
const idOf = (name: string) => cityIds.find((id) => cities[id].name === name)!;
const sent = (game: Game, message: string) => game.sent.filter(([name]) => name === message);
const on = (name: string) => `building${idOf(name)}`;
const take = (...names: string[]) => {
  for (const name of names) advance(playerOf('test'), idOf(name), cities[idOf(name)].most);
};

async function enter(url = '') {
  const game = await startGame({ player: { lv: 60, diamonds: 5000 }, url });
  await game.open(WorldWarPanel, Panel.WORLD_WAR);
  return game;
}

/** As if its picture was touched, wherever that is. */
async function visit(game: Game, name: string) {
  WorldWarData.visits.ask(idOf(name));
  await game.step(400);
}

/** What lies in the middle of the screen. */
function inMiddle(game: Game) {
  const isThere = (id: number) => {
    const { x, y } = game.control(`building${id}`).toStage(0, 0);
    return Math.hypot(x - stage.width / 2, y - stage.height / 2) < 100;
  };
  const seen = [...WorldWarData.datas.keys()].filter((id) => stage.find(`building${id}`)?.live && isThere(id));
  return seen.map((id) => cities[id].name);
}

test('a city falls to the player, its sign changes at once, and the next ones open', async () => {
  const game = await enter();
  expect(inMiddle(game)).toEqual(['长沙']);
  expect(game.faults()).toEqual([]);
  await game.press(on('长沙'));
  expect(game.text('CommonTownPanel')).toContain('450/500');
  expect(game.faults()).toEqual([]);
  await game.press('btnCombat');
  expect(await game.fight('btnFight')).toContain('获得奖励');
  expect([inMiddle(game), game.text('txtIcon')]).toEqual([['长沙'], '9/10']);
  expect(game.text(on('长沙'))).toContain('奖');

  await game.press(on('长沙'), 'btnGet');
  expect(game.text(on('长沙'))).toContain('占');
  RewardCommonPanel.instance.close();
  await visit(game, '襄阳');
  expect(game.text('CommonTownPanel')).toMatch(/襄阳[\s\S]*战斗/);
});

test('whoever leaves the line-up comes back to the building, and an army that has won sweeps it', async () => {
  const game = await enter();
  await visit(game, '武陵');
  await game.press('btnSao');
  expect(game.text('txtIcon')).toBe('9/10');
  RewardCommonPanel.instance.close();
  CommonTownPanel.instance.close();

  await visit(game, '黄巾大营');
  expect(game.text('CommonTownPanel')).toContain('无限');
  await game.press('btnCombat');
  expect(WorldWarPanel.instance.inStage()).toBe(false);
  LineupPanel.instance.close();
  await game.step(500);
  expect(CommonTownPanel.instance.inStage() && game.text('CommonTownPanel')).toContain('黄巾大营');
  CommonTownPanel.instance.close();
  expect(inMiddle(game)).toEqual(['黄巾大营']);
});

test('a dialog is about the building that was touched, whatever the server tells meanwhile', async () => {
  const game = await enter();
  const player = playerOf('test');
  tellCity(player, idOf('武陵'));
  await game.step(300);
  expect(CommonTownPanel.instance.inStage()).toBe(false);

  await visit(game, '长沙');
  tellCity(player, idOf('成都'));
  tellCity(player, idOf('皇城'));
  await game.step(300);
  expect([game.text('CommonTownPanel.txtTitle'), BossTownPanel.instance.inStage()]).toEqual(['长沙', false]);
  advance(player, idOf('长沙'), 10);
  tellCity(player, idOf('长沙'));
  await game.step(300);
  expect(game.text('txtBar')).toBe('460/500');

  // Whoever has left the land does not see what comes too late.
  CommonTownPanel.instance.close();
  connection.late = 500;
  WorldWarData.visits.ask(idOf('长沙'));
  WorldWarPanel.instance.close();
  await game.step(1500);
  expect(CommonTownPanel.instance.inStage()).toBe(false);
});

test('learning takes the scholars’ hall and opens the treasury, where two quick taps draw once', async () => {
  const game = await enter();
  await visit(game, '宝库');
  expect(game.text()).toContain('攻下相邻的城池后开放');
  await visit(game, '文心阁');
  await game.press('btnAnswer', 'btnAnswer');
  expect(sent(game, 'CG_WORLDWAR_QUESTION_ANSWER')).toEqual([]);
  for (let i = 0; i < 3; i++) {
    const right = questions.find(([question]) => question === game.text('txtContent'))![1];
    const rows = ProblemPanel.instance.ui.answers;
    await game.press(`answers[${rows.findIndex(({ label }) => label.text.endsWith(right))}]`, 'btnAnswer');
    expect(ProblemPanel.instance.inStage()).toBe(false);
    if (i < 2) await game.press('btnAnswer');
  }
  expect(game.text('ProblemTownPanel')).toMatch(/3\/3[\s\S]*领取/);
  ProblemTownPanel.instance.close();

  await visit(game, '宝库');
  expect(game.faults()).toEqual([]);
  await game.pressAtOnce('btnGo', 'btnGo');
  await game.press('btnGo');
  expect(WarBaoKuPanel.instance.ui.light.visible).toBe(true);
  await game.step(3000);
  expect(sent(game, 'CG_WORLDWAR_BAOKU_GET')).toHaveLength(1);
  expect([game.text('txtCnt'), RewardCommonPanel.instance.inStage()]).toEqual(['剩余次数：2', true]);
  expect(WarBaoKuPanel.instance.ui.slots.filter(({ taken }) => taken.visible)).toHaveLength(1);
  // Whoever does not wait for the light has won as well.
  RewardCommonPanel.instance.close();
  await game.press('btnGo', 'WarBaoKuPanel.btnClose');
  await game.step(200);
  expect(RewardCommonPanel.instance.inStage()).toBe(true);
});

test('the market sells each thing once, for coins of the war', async () => {
  const game = await enter();
  await game.give({ [ItemConst.ITEM_WORLDMARKET]: 500 });
  const coins = game.player.items[299];
  await visit(game, '集市');
  expect(game.faults()).toEqual([]);
  expect(game.text('listPanel[0]')).toContain('8折');
  await game.press('listPanel[1]', 'buttons0');
  expect(game.player.items[299]).toBe(coins - 150);
  expect(RewardCommonPanel.instance.inStage()).toBe(true);
  RewardCommonPanel.instance.close();
  expect(game.text('listPanel[1]')).toContain('已售罄');
  await game.press('listPanel[1]');
  expect(sent(game, 'CG_WORLDWAR_SHOP_BUY')).toEqual([['CG_WORLDWAR_SHOP_BUY', idOf('集市'), 2]]);
  expect(WarMarketPanel.instance.inStage()).toBe(true);
});

test('one bows once, and cities that were taken bring rewards', async () => {
  const game = await enter();
  await game.press('btnReward');
  expect(game.faults()).toEqual([]);
  await game.press('btnGood');
  RewardCommonPanel.instance.close();
  expect(WarRewardPanel.instance.ui.best.btnGood.disabled).toBe(true);
  await game.press('btnMainType.item1');
  expect(game.faults()).toEqual([]);
  expect(game.text('listRewardPanel[0]')).toContain('攻占1座城池');
  await game.press('listRewardPanel[0].claim.take');
  RewardCommonPanel.instance.close();
  expect(game.text('listRewardPanel[0]')).toContain('攻占2座城池');
  await game.press('listRewardPanel[0].claim.take');
  RewardCommonPanel.instance.close();
  // What was taken stands last, and nothing is left to do.
  expect(game.text('listRewardPanel[7]')).toMatch(/攻占2座城池[\s\S]*已领取/);
  expect(WorldWarPanel.instance.ui.btnReward.dot.visible).toBe(false);
});

test('the palace can fall, and the log leads there', async () => {
  const game = await enter('?worldwar.might=5000');
  take('襄阳', '许昌', '邺城');
  WorldWarPanel.instance.GC_WORLDWAR_REFRESH();
  await game.step(300);
  await visit(game, '皇城');
  expect(game.faults()).toEqual([]);
  expect(game.text('txtBar')).toBe('70.00%');
  await game.press('btnCombat');
  expect(await game.fight('btnFight')).toContain('获得奖励');
  await game.press('btnLog');
  expect(game.text('listPanel[0]')).toContain('test攻下了皇城');
  await game.press('listPanel[0].btnGo', 'btnGet');
  expect(game.player.diamonds).toBe(6000);
});

test('without a fight left nobody fights, and the next one is asked for once a second', async () => {
  const game = await enter('?worldwar.wait=20');
  for (let i = 0; i < 10; i++) fights.spend(playerOf('test'));
  WorldWarPanel.instance.GC_WORLDWAR_REFRESH();
  await game.step(300);
  await visit(game, '长沙');
  await game.press('btnCombat');
  expect([game.text().includes('体力不足'), LineupPanel.instance.inStage()]).toEqual([true, false]);
  CommonTownPanel.instance.close();
  connection.silent = true;
  await game.step(23_000);
  const asked = sent(game, 'CG_WORLDWAR_REFRESH_CNT').length;
  expect(asked).toBeGreaterThan(1);
  expect(asked).toBeLessThan(6);
  connection.silent = false;
  await game.step(2000);
  expect(game.text('txtIcon')).toBe('1/10');
  await game.press('btnAdd', 'btnSure');
  expect([game.text('txtIcon'), game.player.diamonds]).toEqual(['2/10', 4950]);
});

test('a new week brings a new land, and twenty visits leave nothing behind', async () => {
  const game = await enter();
  take('长沙');
  war.next();
  await game.step(500);
  expect(game.text(on('长沙'))).not.toContain('奖');
  // What is looked at stays there when the phone is turned.
  await game.press('boxGo');
  stage.fitScreen(720, 1450);
  expect(inMiddle(game)).toEqual(['黄巾大营']);
  stage.fitScreen(720, 1280);

  const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);
  const visits = async (times: number) => {
    for (let i = 0; i < times; i++) {
      WorldWarPanel.instance.close();
      await game.open(WorldWarPanel);
    }
    return count(stage);
  };
  expect(await visits(18)).toBe(await visits(2));
});
