import { ItemConst } from '../../../data/ItemConst';
import { owns } from '../../../gamekit/bags/owns';
import type { HeroDynamicInfo } from '../../../net/records';

const { ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO } = ItemConst;

/** What a hero can do next: gain a level, rise a grade when the levels are at their end, or nothing more. */
export const Next = { LEVEL: 0, GRADE: 1, NOTHING: 2 } as const;
export type Next = (typeof Next)[keyof typeof Next];

type Grown = Pick<HeroDynamicInfo, 'lv' | 'maxLv' | 'quality' | 'upLvJinbi' | 'upLvSoul'>;

export const nextFor = ({ lv, maxLv, quality }: Grown, maxQuality: number): Next =>
  lv < maxLv ? Next.LEVEL : quality < maxQuality ? Next.GRADE : Next.NOTHING;

/** `upLvSoul` counts souls for a level, and fruits for a grade. */
const itemFor = (next: Next) => (next === Next.GRADE ? ITEM_JINJIEGUO : ITEM_YINGHUN);

/** Whether the player has what the next step costs. One without a price is not offered as news. */
export function canPay(now: Grown, maxQuality: number) {
  const next = nextFor(now, maxQuality);
  if (next === Next.NOTHING || !now.upLvJinbi) return false;
  return owns(ITEM_GOLD, now.upLvJinbi) && owns(itemFor(next), now.upLvSoul);
}
