import type { ItemInfo, ZhuanpanSlotInfo } from '../../../net/records';

export const Wheel = { ORDINARY: 1, ADVANCED: 2 } as const;

/** In the order in which they were won. */
export const prizesOf = (slots: readonly ZhuanpanSlotInfo[], ids: readonly number[]): ItemInfo[] =>
  ids.flatMap((won) => slots.find(({ id }) => id === won)?.item ?? []);

/** Some prizes can be won only so often. */
export const isUsedUp = ({ getCnt, maxCnt }: ZhuanpanSlotInfo) => maxCnt > 0 && getCnt === maxCnt;

const LEVEL = 50;
const VIP = 3;
export const mayWishHigher = (lv: number, vipLv: number) => lv >= LEVEL || vipLv >= VIP;
