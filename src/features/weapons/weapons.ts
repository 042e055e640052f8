import { Attr, type Attribute, valueIn } from '../../data/Attr';
import type { HeroBriefInfo, ShenbingInfo } from '../../net/records';

/** Bits of what is new about a weapon. */
const CAN_WAKE = 1;
const CAN_RISE = 8;

export const isAwake = ({ status }: ShenbingInfo) => status === 1;
export const canWake = ({ redPointFlag }: ShenbingInfo) => (redPointFlag & CAN_WAKE) > 0;
export const canRise = ({ redPointFlag }: ShenbingInfo) => (redPointFlag & CAN_RISE) > 0;

// Orders

/** In their hall: those that are awake first. */
export const inHall = (a: ShenbingInfo, b: ShenbingInfo) => b.status - a.status || a.order - b.order;

/** For a hero to choose from: the free ones first, the best of them before the others. */
export const forHero = (a: ShenbingInfo, b: ShenbingInfo) =>
  b.status - a.status ||
  (isAwake(a)
    ? a.putOnHero.length - b.putOnHero.length || b.rare - a.rare || b.star - a.star || b.lv - a.lv || b.order - a.order
    : Number(canWake(b)) - Number(canWake(a)) || a.order - b.order);

type Bearer = Pick<HeroBriefInfo, 'star' | 'lv' | 'zhandouli'>;
/** Who could carry one: the greatest first. */
export const byGreatness = (a: Bearer, b: Bearer) => b.star - a.star || b.lv - a.lv || b.zhandouli - a.zhandouli;

// Attributes

const { ATK, HP, GEDANG, BAOJI, POJIA } = Attr;

/** What a weapon does for the equipment, and what counts for the whole army, only the sum of all weapons tells. */
const isTold = ({ key }: Attribute) => (key < 245 || key > 252) && key !== GEDANG && key !== BAOJI && key !== POJIA;
const MOST = 6;
const turnOf = ({ key }: Attribute) => (key === HP ? 0 : key === ATK ? 1 : 2);

export const toldAttributes = (attributes: readonly Attribute[]) =>
  attributes
    .filter(isTold)
    .toSorted((a, b) => turnOf(a) - turnOf(b))
    .slice(0, MOST);

const ALWAYS = [
  ATK,
  HP,
  Attr.DEF_SHOW,
  Attr.SPEED,
  GEDANG,
  BAOJI,
  POJIA,
  Attr.SHENBING_WEAPON_ATK_RATE,
  Attr.SHENBING_CLOTH_HP_RATE,
  Attr.SHENBING_SHIPING_ATK_RATE,
  Attr.SHENBING_SHOES_HP_RATE,
];
/** Above it are the matchless ones. */
const MATCHLESS = 600;

/** Armour goes by either number. */
const amountOf = (total: readonly Attribute[], key: number) =>
  valueIn(total, key) || (key === Attr.DEF_SHOW ? valueIn(total, Attr.DEF) : 0);

/** What all weapons give together. */
export const sumOf = (total: readonly Attribute[]) => ({
  base: ALWAYS.map((key): Attribute => ({ key, value: amountOf(total, key) })),
  matchless: total.filter(({ key }) => key > MATCHLESS),
});
export const sumText = ({ key, value }: Attribute) =>
  Attr.percentageList.has(key) ? `${(value / 100).toFixed(1)}%` : String(Math.round(value));

// Skills

/** What opens them: the stars that the weapon still lacks, or 0. */
export const opensAt = (neededStar: number | undefined, star: number) =>
  neededStar !== undefined && neededStar > star ? neededStar : 0;
