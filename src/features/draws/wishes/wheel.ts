import type { ItemInfo, ZhuanpanSlotInfo } from '../../../net/records';

export const Wheel = { ORDINARY: 1, ADVANCED: 2 } as const;

/** From one of the eight slots to the next, in degrees; the first one is at the top. */
const STEP = 45;

/** Where the pointer stops: at the last prize. */
export const targetOf = (slots: readonly ZhuanpanSlotInfo[], ids: readonly number[]) =>
  Math.max(
    0,
    slots.findIndex(({ id }) => id === ids.at(-1)),
  );
export const angleOf = (target: number) => target * STEP;

/** In the order in which they were won. */
export const prizesOf = (slots: readonly ZhuanpanSlotInfo[], ids: readonly number[]): ItemInfo[] =>
  ids.flatMap((won) => slots.find(({ id }) => id === won)?.item ?? []);

/** The light on the prize is drawn for slots at the corners, or for those between them. */
export const lightOn = (target: number) =>
  target % 2 ? { angle: angleOf(target + 1), action: 'animation1' } : { angle: angleOf(target), action: 'animation2' };

/** Some prizes can be won only so often. */
export const isUsedUp = ({ getCnt, maxCnt }: ZhuanpanSlotInfo) => maxCnt > 0 && getCnt === maxCnt;

const LEVEL = 50;
const VIP = 3;
export const mayWishHigher = (lv: number, vipLv: number) => lv >= LEVEL || vipLv >= VIP;
