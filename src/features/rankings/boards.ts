import { BillboardType } from '../../data/billboard';
import { EnemyInfoPanel } from '../../gamekit/dialogs/EnemyInfoPanel';
import { numberFix } from '../../uikit/numbers';
import { type BillboardEntryInfo, Lang, type RoleBaseInfo } from '../../uikit/panel';
import { toMonthAndDay } from '../../uikit/times';

const {
  ROLE_ZHANLI,
  ROLE_HERO,
  ROLE_BATTLE,
  ROLE_PATA,
  ROLE_UNION,
  ROLE_DILAO,
  ROLE_JJC,
  ROLE_CHAMPION,
  ROLE_JJC_ZUDUI,
  DIANFENG_NORMAL,
} = BillboardType;

/** What stands in the columns of a board for players. */
interface Board {
  title: string;
  value(one: BillboardEntryInfo): string;
  extra?(one: BillboardEntryInfo): string;
  note?(one: BillboardEntryInfo): string;
  /** A press on a head, where that does not show the player's card. */
  press?(one: BillboardEntryInfo): void;
}

export const power = (zhandouli: number) => Lang.fill('战力 {1}', [numberFix(zhandouli)]);
const powerOf = ({ roleBase }: { roleBase: RoleBaseInfo }) => power(roleBase.zhandouli);
const points = ({ arg }: BillboardEntryInfo) => Lang.fill('积分:{1}', [arg]);
const server = ({ svrName }: BillboardEntryInfo) => svrName;

/** 2027-01-05 */
const dayOf = (moment: number) => `${new Date(moment * 1000).getFullYear()}-${toMonthAndDay(moment, '-')}`;

const showOpponent = ({ roleBase }: BillboardEntryInfo) =>
  EnemyInfoPanel.instance.show(EnemyInfoPanel.DIANFENG, roleBase);

const contest = { value: points, extra: powerOf, note: server };

/** In the order of their buttons. */
export const boards: ReadonlyMap<number, Board> = new Map<number, Board>([
  [ROLE_ZHANLI, { title: '战力排名', value: powerOf }],
  [ROLE_HERO, { title: '武将排名', value: powerOf }],
  [ROLE_BATTLE, { title: '战役通关排名', value: ({ name }) => Lang.fill('关卡:{1}', [name || '0-0']) }],
  [ROLE_PATA, { title: '通天塔排名', value: ({ arg }) => Lang.fill('层数:{1}', [arg]) }],
  [ROLE_UNION, { title: '公会排名', value: ({ arg }) => power(arg) }],
  [ROLE_DILAO, { title: '单骑破阵排名', value: ({ name }) => name, extra: ({ arg }) => (arg ? dayOf(arg) : '') }],
  [ROLE_JJC, { title: '群英联赛排名', value: points, extra: powerOf }],
  [ROLE_CHAMPION, { title: '试炼排名', ...contest, press: () => {} }],
  [ROLE_JJC_ZUDUI, { title: '组队竞技排名', ...contest }],
  [DIANFENG_NORMAL, { title: '巅峰排名', ...contest, press: showOpponent }],
]);
