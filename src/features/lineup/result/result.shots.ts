import { Combat } from '../../../data/Combat';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { CombatFinishInfo, CombatStatInfo, ItemInfo, RoleBaseInfo, RoleData, set } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { BattleBoxRewardDialog } from './BattleBoxRewardDialog';
import { BattleDataDetailDialog } from './BattleDataDetailDialog';
import { BattleEndCrossPanel } from './BattleEndCrossPanel';
import { BattleEndCrossTeamPanel } from './BattleEndCrossTeamPanel';
import { BattleEndPanel } from './BattleEndPanel';

const things = (count: number) =>
  [...ItemBag.datas.values()].flatMap(({ source }) => (source instanceof ItemInfo ? source : [])).slice(0, count);

const rival = () => set(new RoleBaseInfo(), { name: '虎牢关守将', lv: 38, head: 302001 });

const units = () =>
  HeroBag.getActiveHeros()
    .slice(0, 12)
    .map(({ id, name, camp, star, lv }, i) =>
      set(new CombatStatInfo(), {
        ...{ pos: i + 1, heroID: id, head: id, body: String(id), name, camp, star, lv },
        ...{ hurt: 260_000 - i * 17_000, hp: i % 4 ? 0 : 84_000, beHurt: 40_000 + i * 9000, bout: 9 - (i % 5) },
        isDie: Number(i > 6),
      }),
    );

const recordOf = (type: number, more: Partial<CombatFinishInfo>) =>
  set(new CombatFinishInfo(), { type, ret: 1, self: RoleData.roleBase, target: rival(), result: units(), ...more });

const result =
  (type: number, more: () => Partial<CombatFinishInfo> = () => ({})) =>
  () =>
    opened(BattleEndPanel.instance, (end) => end.show(recordOf(type, more())), 2500);

const goals = {
  desc1: '战斗胜利',
  desc2: '上阵{1}名武将-3',
  desc3: '{1}回合内获胜-8',
  starState: 1,
  firstRewardIdx: 2,
};

const both = () => ({
  jifen: 1112,
  jifenChange: 31,
  targetJifen: 1081,
  targetJifenChange: -31,
  winCnt: 0,
  fightCnt: 0,
});
const members = (count: number) =>
  HeroBag.getActiveHeros()
    .slice(0, count)
    .map(({ id }, i) => ({ roleBase: set(new RoleBaseInfo(), { head: id, lv: 30 + i }), isMaster: 0 }));

shots({
  won: result(Combat.CAMPAIGN, () => ({ param: '0', items: things(4), tip: '再过3关开启竞技场' })),
  lost: result(Combat.CAMPAIGN, () => ({ ret: 0 })),
  wonMuch: result(Combat.ILLUSION_TOWER, () => ({ items: things(9) })),
  wonLeague: result(Combat.LEAGUE, () => ({ param: '1112|1081|31|-31' })),
  wonBoss: result(Combat.FRIEND_BOSS, () => ({ param: '1286400|35', items: things(3) })),
  wonTrial: result(Combat.TRIAL_EVENT, () => ({ param: '2864000|2864000|12' })),
  wonStars: result(Combat.TRIAL_TOWER, () => ({ param: JSON.stringify(goals), items: things(4) })),
  wonFog: result(Combat.FOG_WAR, () => ({ param: '4|7', items: things(3) })),
  lostFog: result(Combat.FOG_WAR, () => ({ ret: 0, param: '2' })),
  wonHero: result(Combat.HERO_SHOWN_53),
  wonRecord: result(Combat.LEAGUE, () => ({ param: '1112|1081|31|-31', isVideo: 1 })),
  statistics: () => opened(BattleDataDetailDialog.instance, (dialog) => dialog.show(recordOf(1, {})), 500),
  threeBoxes: () => opened(BattleBoxRewardDialog.instance, (dialog) => dialog.show(things(3)), 500),
  wonCross: () =>
    opened(
      BattleEndCrossPanel.instance,
      (end) => {
        end.GC_JJC_CROSS_AFTER_FIGHT({ result: 1, role: RoleData.roleBase, target: rival(), items: [], ...both() });
      },
      2000,
    ),
  lostTeam: () =>
    opened(
      BattleEndCrossTeamPanel.instance,
      (end) => {
        const names = { teamName: '桃园三兄弟', targetTeamName: '西凉铁骑' };
        const teams = { members: members(3), targetMembers: members(2), items: [] };
        end.GC_JJC_CROSS_AFTER_FIGHT_TEAM({ result: 0, unused: 0, isReplay: 0, ...names, ...teams, ...both() });
      },
      2000,
    ),
});
