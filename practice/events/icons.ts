import { Panel } from '../../src/data/Panel';
import type { YunyingIconInfo } from '../../src/net/records';
import type { Given } from '../kit';

const LEFT = 1;
const RIGHT = 2;

/** Groups of events as they stand around the city, while something runs in them. Their pictures go by their numbers. */
const icons: readonly [icon: number, name: string, group: Panel, pos?: number][] = [
  [1, '福利', Panel.WELFARE],
  [2, '七日目标', Panel.SEVEN_DAY_TARGETS],
  [3, '限时武将', Panel.EVENTS],
  [4, '特权', Panel.PRIVILEGES],
  [5, '节日庆典', Panel.FESTIVAL],
  [6, '首充', Panel.FIRST_RECHARGE, RIGHT],
  [7, '限时特惠', Panel.PUSHED_GIFTS, RIGHT],
  [8, '月度活动', Panel.MONTHLY_EVENTS],
  [9, '特惠商城', Panel.OWN_SHOP, RIGHT],
  [10, '合服活动', Panel.EVENTS_3090],
  [11, '神魔降临', Panel.EVENTS_3080],
  [13, '充值活动', Panel.RECHARGE_EVENTS],
  [12, '基金', Panel.FUNDS],
  [14, '限时直购', Panel.TIMED_RECHARGE, RIGHT],
];

export const iconsOf = (stateOf: (group: Panel) => { red: number } | undefined) =>
  icons.flatMap(([id, name, panelID, pos = LEFT]): (Given<YunyingIconInfo> & { id: number; panelID: Panel })[] => {
    const now = stateOf(panelID);
    return now ? [{ id, icon: id, name, panelID, pos, sortID: 100 - id, ...now }] : [];
  });
