// Refined treasures with their gems and souls.
import { int8, int32, list, received, record, sent, text } from './schema';

/**
 * The hero is given by both `heroIndex` and `heroId`, as in the other requests here that concern
 * one hero's treasure.
 */
export const CG_LIANBAO_DO_UP = sent(1630, { heroIndex: int32, heroId: int32 });

export const CG_LIANBAO_GEM_FENJIE_DO = sent(1631, { itemId: int32, count: int32 });
export const GC_LIANBAO_GEM_FENJIE_DO = received(1647, { unused: int32, unused2: int32 });
export const CG_LIANBAO_GEM_FENJIE_QUERY = sent(1632, { itemId: int32 });
export const GC_LIANBAO_GEM_FENJIE_QUERY = received(1648, { unused: int32, items: list('ItemInfo') });
/**
 * Takes the same `gemIds` as CG_LIANBAO_GEM_HECHENG_QUERY_ITEM, so the list whose costs and
 * product were shown can be sent on unchanged.
 */
export const CG_LIANBAO_GEM_HECHENG_DO = sent(1633, { gemIds: list(int32) });
export const GC_LIANBAO_GEM_HECHENG_DO = received(1649, { unused: list(int32), item: 'ItemInfo' });
export const CG_LIANBAO_GEM_HECHENG_QUERY_BASE = sent(1634);
export const GC_LIANBAO_GEM_HECHENG_QUERY_BASE = received(1650, { costs: list('ItemInfo') });

export const CG_LIANBAO_GEM_HECHENG_QUERY_ITEM = sent(1635, { gemIds: list(int32) });
/** `products` is empty when the product is random. */
export const GC_LIANBAO_GEM_HECHENG_QUERY_ITEM = received(1651, {
  materials: list('ItemInfo'),
  costs: list('ItemInfo'),
  products: list('ItemInfo'),
  randomIcons: list(int32),
});

export const CG_LIANBAO_HOLE_WEAR_DO = sent(1636, { heroIndex: int32, heroId: int32, holeId: int32, gemId: int32 });
export const GC_LIANBAO_HOLE_WEAR_DO = received(1652);
/**
 * Has the same four fields as CG_LIANBAO_HOLE_WEAR_DO, so the values that set a gem also serve to
 * take it out.
 */
export const CG_LIANBAO_HOLE_WEAR_OFF = sent(1637, { heroIndex: int32, heroId: int32, holeId: int32, gemId: int32 });
export const GC_LIANBAO_HOLE_WEAR_OFF = received(1653);

export const CG_LIANBAO_HOLE_WEAR_QUERY = sent(1638, { heroIndex: int32, heroId: int32, tab: int32, holeId: int32 });
/**
 * The hero is not repeated, just the hole, so the caller has to remember for whom it asked. `gem`
 * is a list and may be empty; check its length before reading it.
 */
export const GC_LIANBAO_HOLE_WEAR_QUERY = received(1654, {
  gemType: int8,
  holeId: int8,
  gem: list('ItemInfo'),
});

/**
 * The numbered fields belong in pairs: `isActvie1` tells whether the first line is active and
 * `actNeed1` what it takes, and likewise for the second.
 */
export const LianbaoSoulInfo = record({
  attr: list('AttrInfo'),
  skill: 'SkillInfo',
  isActvie1: int8,
  isActvie2: int8,
  actNeed1: text, // what activates the first line
  actNeed2: text,
});
export const CG_LIANBAO_MAIN_QUERY = sent(1639, { heroIndex: int32, heroId: int32 });
/**
 * The hero is repeated in this reply and in GC_LIANBAO_OPEN_QUERY, so whichever of the two arrives
 * can be matched to the hero on screen.
 */
export const GC_LIANBAO_MAIN_QUERY = received(1655, {
  heroIndex: int32,
  heroId: int32,
  items: list('ItemInfo'),
  maxLv: int8,
  lv: int8,
  holes: list('GemHoleInfo'),
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  soul: 'LianbaoSoulInfo',
});

/**
 * Two lists travel as text and run in parallel: indexes "0|3" with ids "1001|1004" name two
 * materials, the second at index 3 with id 1004. Build both in the same order.
 */
export const CG_LIANBAO_OPEN_DO = sent(1640, {
  heroIndex: int32,
  heroId: int32,
  materialIndexes: text, // joined by "|"
  materialIds: text, // joined by "|"
});

/** Answers `CG_LIANBAO_MAIN_QUERY` while the hero's treasure is locked. */
export const GC_LIANBAO_OPEN_QUERY = received(1656, {
  heroIndex: int32,
  heroId: int32,
  needHeros: int8,
  holeOpenLvs: list(int8),
  isRed: int8,
  attrs: list('AttrInfo'),
});

export const CG_LIANBAO_REMAKE_DO = sent(1641, { heroIndex: int32, heroId: int32 });

export const CG_LIANBAO_REMAKE_QUERY = sent(1642, { heroIndex: int32, heroId: int32 });
/**
 * `cost` is what the remake takes and `returned` what it gives back; one is a single item, the
 * other a list.
 */
export const GC_LIANBAO_REMAKE_QUERY = received(1657, {
  heroIndex: int32,
  heroId: int32,
  cost: 'ItemInfo',
  returned: list('ItemInfo'),
});

export const CG_LIANBAO_SOUL_PREVIEW = sent(1643);
export const GC_LIANBAO_SOUL_PREVIEW = received(1658, {
  attrs: list('AttrInfo'),
  skills: list('SkillInfo'),
});

/**
 * Since 0 means that nothing is locked, the lines have to be counted from 1; an index taken from a
 * list needs 1 added.
 */
export const CG_LIANBAO_SOUL_REMAKE = sent(1644, {
  heroIndex: int32,
  heroId: int32,
  lockedLine: int32, // 0 for none
});
export const GC_LIANBAO_SOUL_REMAKE = received(1659, {
  heroIndex: int32,
  heroId: int32,
  soul: 'LianbaoSoulInfo',
});

export const CG_LIANBAO_SOUL_REMAKE_QUERY = sent(1645, { heroIndex: int32, heroId: int32 });
/**
 * `lockCosts` is kept apart from `costs`, so the price of a locked line can be shown by itself.
 * `unsaved` is a list that may be empty, so test it before comparing its soul with the present
 * one.
 */
export const GC_LIANBAO_SOUL_REMAKE_QUERY = received(1660, {
  costs: list('ItemInfo'),
  lockCosts: list('ItemInfo'),
  unsaved: list('LianbaoSoulInfo'),
});

/**
 * Names the hero but does not carry the soul, so the client cannot choose here what is stored; the
 * soul that holds afterwards comes back in GC_LIANBAO_SOUL_SAVE.
 */
export const CG_LIANBAO_SOUL_SAVE = sent(1646, { heroIndex: int32, heroId: int32 });
export const GC_LIANBAO_SOUL_SAVE = received(1661, {
  heroIndex: int32,
  heroId: int32,
  soul: 'LianbaoSoulInfo',
});
