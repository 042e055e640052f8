import { paidText } from '../../../gamekit/purchase/paidText';
import { acrossServers, type Prize, type Racer } from '../../../gamekit/races/showRace';
import { numberFix } from '../../../uikit/numbers';
import { type KfextactRankInfo, type KfextactRankRewardInfo, Lang, RoleData } from '../../../uikit/panel';

/** The boards that all servers share, by what they are asked for. */
export const Board = { CONTEST: 0, RECHARGE: 1 } as const;

/** The contests of which they tell. */
export const Contest = { HIDES_VALUES: 3, FANTASY_LAND: 4 } as const;

export const racerOf = ({ rank, roleBase: [role], value, needValue }: KfextactRankInfo): Racer => ({
  rank,
  ...acrossServers(role),
  value: numberFix(value),
  need: needValue > 0 ? Lang.getLangArg('跨服充值需达到{1}上榜', [paidText(needValue)]) : '',
});

/** The same on boards for those who pay. */
export const payerOf = (one: KfextactRankInfo): Racer => ({ ...racerOf(one), value: paidText(one.value) });

/** What their places bring. */
export const paidPrize = ({ value, ...tier }: KfextactRankRewardInfo): Prize => ({
  ...tier,
  need: Lang.getLangArg(RoleData.showPriceType === 1 ? '需获得VIP经验≥{1}' : '充值{1}元以上可上榜', [value]),
});
