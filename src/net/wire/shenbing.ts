// Divine weapons.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for activating divine weapons, putting them on heroes, and raising their
 * level, stars and soul. ShenbingInfo is the full description of a weapon and is reused by the
 * general, hero, selection and maximum-preview replies. The upgrade queries instead return
 * narrower replies, with current attributes beside the next ones and, for levels and stars, a list
 * of costs. Most requests that act on one weapon pass `shenbingId`, which the record spells
 * `shenBingID`.
 */
export const CG_SHENBING_ACTIVE = sent(1178, { shenbingId: int32 });
export const GC_SHENBING_ACTIVE = received(1191, { shenbingId: int32 });

export const CG_SHENBING_HERO_PUTOFF = sent(1365, { shenbingId: int32 });
export const GC_SHENBING_HERO_PUTOFF = received(1606, { shenbingId: int32 });
export const CG_SHENBING_HERO_PUTON = sent(1496, { heroId: int32, heroIndex: int32, shenbingId: int32 });

/**
 * `putOnHero` is a list so that an empty one can mean nobody wears the weapon; check its length
 * before taking entry 0. `skillStar` runs parallel to `skill`: with three skills, `skillStar[2]`
 * belongs to `skill[2]`, so sorting or filtering one list alone breaks the match. Test
 * `redPointFlag` with a mask: 3 & 1 is 1, so activation is possible, while 2 & 1 is 0 although the
 * flag is not zero.
 */
export const ShenbingInfo = record({
  shenBingID: int32,
  order: int16,
  status: int8,
  name: text,
  lv: int16,
  star: int16,
  body: int32,
  head: int32,
  zhandouli: int32,
  rare: int8,
  attrs: list('AttrInfo'),
  activeItem: 'ItemInfo',
  skill: list('SkillInfo'),
  skillStar: list(int32), // one for each skill
  putOnHero: list('HeroBriefInfo'), // nobody or one hero
  redPointFlag: int32, // bit 0: can be activated
  actLv: int16,
});
export const CG_SHENBING_HERO_QUERY = sent(1498, { heroId: int32, heroIndex: int32 });
export const GC_SHENBING_HERO_QUERY = received(1607, {
  isRed: int8,
  shenbings: list('ShenbingInfo'),
});

export const CG_SHENBING_HERO_SELECT_QUERY = sent(1560);
export const GC_SHENBING_HERO_SELECT_QUERY = received(1608, { shenbings: list('ShenbingInfo') });

export const CG_SHENBING_JUEXING_UP = sent(1180, { shenbingId: int32 });
export const CG_SHENBING_LV_UP = sent(1183, { shenbingId: int32 });

export const CG_SHENBING_LV_UP_QUERY = sent(1184, { shenbingId: int32 });
export const GC_SHENBING_LV_UP_QUERY = received(1192, {
  shenbingId: int32,
  lv: int16,
  status: int8,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
});

export const CG_SHENBING_MAX_PREVIEW = sent(1185);
export const GC_SHENBING_MAX_PREVIEW = received(1193, { shenbing: 'ShenbingInfo' });

export const CG_SHENBING_QUERY = sent(1186);
export const GC_SHENBING_QUERY = received(1194, {
  shenbings: list('ShenbingInfo'),
  totalAttrs: list('AttrInfo'),
  unused: list('AttrInfo'),
  unused2: float64,
  soulRed: int8,
  unused3: int16,
});

export const CG_SHENBING_SOUL_QUERY = sent(1187);
export const GC_SHENBING_SOUL_QUERY = received(1195, {
  cnt: int32,
  maxCnt: int32,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  cost: 'ItemInfo',
});

export const CG_SHENBING_SOUL_USE = sent(1188);
/**
 * Carries no fields, so the new count and attributes can't be read from it; GC_SHENBING_SOUL_QUERY
 * is the message that holds them.
 */
export const GC_SHENBING_SOUL_USE = received(1196);

export const CG_SHENBING_STAR_UP = sent(1189, { shenbingId: int32 });

export const CG_SHENBING_STAR_UP_QUERY = sent(1190, { shenbingId: int32 });
/**
 * `skillStars` uses int8 entries, while `skillStar` in ShenbingInfo uses int32, so the two lists
 * are not interchangeable in the layout.
 */
export const GC_SHENBING_STAR_UP_QUERY = received(1197, {
  shenbingId: int32,
  star: int16,
  status: int8, // 3 at the highest star
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  skills: list('SkillInfo'),
  skillStars: list(int8),
});

export const CG_SHENBING_ZHUHUN_DO = sent(1598);

export const CG_SHENBING_ZHUHUN_ITEM_SELECT = sent(1599);
export const GC_SHENBING_ZHUHUN_ITEM_SELECT = received(1609, {
  unused: int32,
  items: list('ItemInfo'),
});

export const CG_SHENBING_ZHUHUN_QUERY = sent(1600);
export const GC_SHENBING_ZHUHUN_QUERY = received(1611, {
  unused: int32,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  unused2: int32,
  unused3: int32,
  unused4: int32,
  unused5: int8,
  unused6: int16,
  unused7: int16,
});
