import { type Attribute, valueIn } from '../../../data/Attr';
import type { QiwuSkillInfo, ValhallaQiwuInfo } from '../../../net/records';

type Stars = Pick<ValhallaQiwuInfo, 'nowStar' | 'maxStar'>;

/** The second half of the stars awakens a curio: they take the places of the first ones. */
export function starsOf({ nowStar, maxStar }: Stars) {
  const places = maxStar / 2;
  const isAwake = nowStar > places;
  return { places, isAwake, count: isAwake ? nowStar - places : nowStar };
}

/** Whether the next star awakens it. */
export const isAwakening = ({ nowStar, maxStar }: Stars) => nowStar >= maxStar / 2;

const SHINE = 10440;
const BLAZE = 10194;
/** The light around those that the player has. */
export function lightOf(curio: Stars & Pick<ValhallaQiwuInfo, 'isGet'>) {
  if (!curio.isGet || !isAwakening(curio)) return 0;
  return curio.nowStar >= curio.maxStar ? BLAZE : SHINE;
}

/** Those that the player has come first. */
export const byPlace = (a: ValhallaQiwuInfo, b: ValhallaQiwuInfo) =>
  b.isGet - a.isGet || a.order - b.order || a.id - b.id;

// What it gives

export interface CurioBonus extends Attribute {
  /** What the next star adds. */
  more: number;
  /** Only awakening will bring it. */
  isToCome: boolean;
}

/** What works already, then what awakening adds later, as far as there are rows. */
export const bonusRows = (
  now: readonly Attribute[],
  next: readonly Attribute[],
  preview: readonly Attribute[],
  rows = 4,
): CurioBonus[] =>
  [
    ...now.map(({ key, value }) => ({
      key,
      value,
      more: next.length ? valueIn(next, key) - value : 0,
      isToCome: false,
    })),
    ...preview.map(({ key, value }) => ({ key, value, more: 0, isToCome: true })),
  ].slice(0, rows);

/** The star that brings a skill, counted as players see it: nothing when it works already. */
export function needOf({ isActive, needStar }: QiwuSkillInfo, maxStar: number) {
  if (isActive) return undefined;
  return needStar < maxStar / 2
    ? { words: '({1}星激活)', star: needStar }
    : { words: '(觉醒{1}星激活)', star: needStar - maxStar / 2 };
}
