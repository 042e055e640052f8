// How cells look: what all have in common, and in a table where a cell in one piece differs from one in five parts.
import type { TextProps } from '../../engine/text/TextNode';
import { getHeroStarSkin } from '../../uikit/names';
import { numberFix } from '../../uikit/numbers';
import { CellKind, DataFuwen, DataHero, DataYuPei, type GridData } from './GridData';

/** Width and height of a cell. */
export const CELL_SIZE = 110;
export const MIDDLE = CELL_SIZE / 2;

export type TextLook = Partial<TextProps> & {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  zOrder?: number;
};

/** What is drawn above what. */
export const Level = {
  FRAME: 0,
  ICON: 1,
  EFFECT: 2,
  COUNT_GROUND: 3,
  STARS: 4,
  BAR: 5,
  BADGE: 6,
  TEXT: 7,
  COVER: 8,
  MARK: 9,
  RED_DOT: 10,
} as const;

const whole = {
  emptyFrame: 'grid/image_gridBg1.png',
  /** The badges of heroes and of all others. */
  campBadge: { hero: -5, other: -8 },
  greatStarX: 27,
  barY: { hero: 120, other: 106 },
  claimed: { skin: 'mail/icon_yilingqu.png', x: 8, y: 32, scale: 1 },
  redDotX: 93,
  name: { x: -20, width: 150, below: 25 },
  overBottom: { x: 16, width: 81 },
  selectScale: 1,
};

/** In rows of lists the parts of a cell lie close together. */
const inParts: typeof whole = {
  emptyFrame: 'grid/image_gridBgKong.png',
  campBadge: { hero: -8, other: -8 },
  greatStarX: 24,
  barY: { hero: 120, other: 120 },
  claimed: { skin: 'common/img_yilingqu.png', x: 0, y: 32, scale: 0.9 },
  redDotX: 85,
  name: { x: -8, width: 126, below: 11 },
  overBottom: { x: 0, width: 110 },
  selectScale: 0.88,
};

export const cellLooks = { whole, inParts };
export type CellLook = typeof whole;

/** The frame of a rarity; what has none looks like the lowest. */
export const frameSkin = (kind: CellKind, rarity: number) =>
  `grid/image_${kind === CellKind.HERO ? 'heroBg' : 'gridBg'}${Math.max(rarity, 1)}.png`;

/** A few effects are drawn for a place of their own. */
const effectPlaces: Readonly<Record<number, readonly [x: number, y: number]>> = {
  10440: [55.5, 55],
  10441: [55.5, 55],
  10194: [53, 60],
  10443: [55, 55],
};

export function effectPlace(effect: number, kind: CellKind) {
  const place = effectPlaces[effect];
  const [x, y] = place ?? [MIDDLE, MIDDLE];
  return { x, y, scale: place ? 1 : kind === CellKind.HERO ? 1.25 : 1.1 };
}

/** The stars of heroes and all that has theirs tell the tier by their kind; from ten on there is a single great one. */
export function starsOf(count: number, hasTiers: boolean, greatStarX: number) {
  if (!hasTiers || count < 6) return { skin: getHeroStarSkin(1), count, x: 0 };
  if (count < 10) return { skin: getHeroStarSkin(count), count: count - 5, x: 0 };
  return { skin: getHeroStarSkin(count), count: 1, x: count === 14 ? 17 : count === 15 ? 11 : greatStarX };
}

/** Runes have a level, but it stands elsewhere. */
export function levelOf(data: GridData) {
  const level = data instanceof DataFuwen ? 0 : data.lv;
  return {
    text: level ? `${data instanceof DataYuPei ? '+' : ''}${level}` : '',
    color: data instanceof DataHero && data.isGongMing ? '#61e9f4' : '#ffffff',
  };
}

const GRADES = ['D', 'S', 'SS', 'SSS', 'A', 'B', 'C', 'D'];
export const GetHeroWeightLv = (grade: number) => GRADES[grade] ?? 'D';
/** By the grade that a hero has. Cells take the small picture, variant 1. */
export const GetHeroWeightImgPath = (grade: number, variant = 0) =>
  `grid/${GetHeroWeightLv(grade)}${variant ? '2' : ''}.png`;

export const progressText = (value: number, max: number, inPercent: boolean) =>
  inPercent ? `${Math.round((value / max) * 100)}%` : `${numberFix(value)}/${numberFix(max)}`;

/** What has a bar, but nothing in it yet. */
export const isUnbegun = (data: GridData) => data.getExp() === 0 && data.getExpMax() > 0;
