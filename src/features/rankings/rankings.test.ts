import { expect, test } from 'vitest';
import { playerOf } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { isHeard } from '../../../test/screen';
import { disconnected } from '../../base/moments';
import { BillboardType } from '../../data/billboard';
import { RoleFunc } from '../../data/RoleFunc';
import { set } from '../../engine/set';
import { BillboardData } from '../../gamekit/bags/BillboardData';
import { BillboardGroupInfo } from '../../net/records';
import { BillboardMainPanel } from './BillboardMainPanel';
import { power } from './boards';

const panel = () => BillboardMainPanel.instance;
const { ROLE_PATA, ROLE_ZHANLI, ROLE_JJC, ROLE_UNION, ROLE_HERO } = BillboardType;

test('every board fills, and shows where the player stands', async () => {
  const game = await startGame({ player: { name: '阿斗' }, url: '?towers.floor=31' });
  await game.press('btnRank');
  const seen: Record<string, string> = {};
  for (const i of panel().ui.mainList.items.keys()) {
    panel().ui.mainList.scrollToItem(Math.max(0, i - 1));
    await game.press(`mainList[${i}].tab`);
    const list = (['ranks', 'teams', 'heroes'] as const).find((name) => panel().ui[name].visible);
    expect(game.text(`${list}.list[0]`)).toMatch(/\S/);
    seen[game.text('txtTitle')] = game.text(`${list}.own`).replaceAll('\n', ' ');
    expect(game.faults()).toEqual([]);
  }
  const own = power(game.player.zhandouli);
  expect(seen).toMatchObject({
    战力排名: expect.stringMatching(`36 阿斗 ${own}$`),
    武将排名: expect.stringMatching(/^. 112 阿斗 S1 战力 \d+万?$/),
    战役通关排名: '21 36 阿斗 关卡:1-1',
    通天塔排名: '17 36 阿斗 层数:30',
    公会排名: '未上榜 暂无公会',
    单骑破阵排名: '未上榜 36 阿斗',
    群英联赛排名: `未上榜 36 阿斗 积分:1000 ${own}`,
    试炼排名: `未上榜 36 阿斗 S1 积分:1000 ${own}`,
    组队竞技排名: `未上榜 暂无队伍 ${own}`,
    巅峰排名: `未上榜 36 阿斗 S1 积分:0 ${own}`,
  });
});

test('behind the flags of guilds stands no player', async () => {
  const game = await startGame();
  await game.open(BillboardMainPanel, (one) => one.show(ROLE_ZHANLI));
  const heads = ['ranks.list[0].head', 'podium.first.head'];
  await game.step(1000);
  expect(heads.map(isHeard)).toEqual([true, true]);
  await game.open(BillboardMainPanel, (one) => one.show(ROLE_UNION));
  await game.step(1000);
  expect(heads.map(isHeard)).toEqual([false, false]);
});

test('the tower has a board for each camp, as long as they are open', async () => {
  const game = await startGame();
  await game.open(BillboardMainPanel, (one) => one.show(ROLE_PATA, 3));
  expect(game.sent.at(-1)).toEqual(['CG_BILLBOARD_QUERY', 24]);
  await game.press('tab.camps.item0');
  expect(game.sent.at(-1)).toEqual(['CG_BILLBOARD_QUERY', 22]);
  RoleFunc.list = [RoleFunc.CAMP_TOWER_RANKINGS, RoleFunc.LORD_TRIAL_RANKING];
  await game.press('tab.item0');
  expect(panel().ui.tab.camps.item(0)!.visible).toBe(false);
  expect(panel().ui.mainList.items).not.toContain(BillboardType.ROLE_CHAMPION);
});

test('late answers fill no other board, and after a refusal the old one stays', async () => {
  const game = await startGame();
  await game.open(BillboardMainPanel, (one) => one.show(ROLE_HERO));
  connection.late = 300;
  panel().show(ROLE_HERO, 1);
  panel().show(ROLE_UNION);
  panel().show(ROLE_HERO, 2);
  await game.step(2000);
  expect([panel().ui.txtTitle.text, panel().ui.tab.camps.selected]).toEqual(['武将排名', 1]);
  expect(panel().ui.heroes.list.items.every((hero) => (hero as { camp: number }).camp === 2)).toBe(true);
  connection.late = 0;
  connection.refuse = '不行';
  panel().show(ROLE_ZHANLI);
  await game.step(200);
  expect([panel().ui.txtTitle.text, panel().ui.tab.camps.selected]).toEqual(['武将排名', 1]);
});

test('a board that few stand on has free places', async () => {
  const game = await startGame();
  await game.open(BillboardMainPanel, (one) => one.show(ROLE_JJC));
  expect(BillboardData.getBillboardDataByType(ROLE_JJC).length).toBeGreaterThan(3);
  const ranks = [1, 2].map((rank) => ({ rank, jifen: 1500 - rank, roleBase: { uuid: `p${rank}`, name: `甲${rank}` } }));
  playerOf('test').send.GC_JJC_QUERY({ ranks, jifen: 1234, rank: 0 });
  await game.step(100);
  expect(game.text('podium')).toContain('虚位以待');
  expect(game.text('ranks.own')).toMatch(/未上榜.*积分:1234/s);
});

test('pages gather until a board is whole, each board for itself', () => {
  const page = (...ranks: number[]) =>
    ranks.map((rank) => set(new BillboardGroupInfo(), { group: [{ rank } as never] }));
  const ranksOf = (type: number) => BillboardData.getBillboardDataByType(type).map(({ group }) => group[0].rank);
  BillboardData.GC_BILLBOARD_QUERY(60, page(1, 2), 0);
  BillboardData.GC_BILLBOARD_QUERY(61, page(7), 0);
  BillboardData.GC_BILLBOARD_QUERY(60, page(3), 1);
  expect([ranksOf(60), ranksOf(61)]).toEqual([[1, 2, 3], []]);
  disconnected.come();
  BillboardData.GC_BILLBOARD_QUERY(61, page(1), 1);
  expect(ranksOf(61)).toEqual([1]);
  BillboardData.GC_BILLBOARD_QUERY(60, page(9), 1);
  expect(ranksOf(60)).toEqual([9]);
});
