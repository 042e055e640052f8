// The hero store, training, star-up, awakening and rebirth.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Brings the complete hero, while `GC_HERO_BAG_DELETE` names it by `heroIndex` alone. A store kept
 * up to date by these two therefore has to be searchable by index.
 */
export const GC_HERO_BAG_ADD = received(766, { hero: 'HeroBriefInfo' });
export const GC_HERO_BAG_DELETE = received(767, { heroIndex: int16 });
export const HeroBagDotInfo = record({ bagIndex: int32, isDot: int8 });
export const CG_HERO_BAG_DOTS = sent(407);
export const GC_HERO_BAG_DOTS = received(408, { dots: list('HeroBagDotInfo') });
export const CG_HERO_BAG_DYNAMIC = sent(224, { heroId: int32, heroIndex: int32 });
/**
 * No `heroId` comes back, so the answer is matched to its hero by `heroIndex`.
 */
export const GC_HERO_BAG_DYNAMIC = received(768, { heroIndex: int16, dynamic: 'HeroDynamicInfo' });

/** Comes in several pieces; `isFirst` empties the store first. */
export const GC_HERO_BAG_LIST = received(770, { heros: list('HeroBriefInfo'), isFirst: int8 });

/**
 * One message serves both locking and unlocking, with the wanted state in `isLock`. The reply
 * repeats it, so set the hero from that value instead of flipping the old one.
 */
export const CG_HERO_BAG_LOCK = sent(225, { isLock: int32, heroId: int32, heroIndex: int32 });
export const GC_HERO_BAG_LOCK = received(771, { isLock: int8, heroId: int32, heroIndex: int32 });
/**
 * Asks by `heroId` without an index, so the answer describes the kind of hero and not a copy the
 * player owns.
 */
export const CG_HERO_BAG_STATIC = sent(226, { heroId: int32 });
export const GC_HERO_BAG_STATIC = received(772, { fixed: 'HeroStaticInfo', dynamic: 'HeroDynamicInfo' });

export const CG_HERO_BOOK_DYNAMIC_QUERY = sent(227, { heroId: int32 });
export const GC_HERO_BOOK_DYNAMIC_QUERY = received(773, {
  heroId: int32,
  dynamic: 'HeroDynamicInfo',
  isGet: int8,
  reward: 'ItemInfo',
});

export const CG_HERO_BOOK_GET_ALL_REWARD = sent(54);
/**
 * Names no hero, unlike `GC_HERO_BOOK_GET_REWARD`, so the client has to work out for itself which
 * entries to mark as collected.
 */
export const GC_HERO_BOOK_GET_ALL_REWARD = received(114);
export const CG_HERO_BOOK_GET_REWARD = sent(1200, { heroId: int32 });
export const GC_HERO_BOOK_GET_REWARD = received(1201, { heroId: int32 });
export const CG_HERO_BOOK_QUERY = sent(228, { camp: int8 }); // 0 for all
export const GC_HERO_BOOK_QUERY = received(774, { camp: int8, heros: list('HeroBriefInfo') });

export const CG_HERO_CAP_BUY = sent(229);

/**
 * Check for a `price` of -1 before comparing it with the player's funds: a balance of 0 is greater
 * than -1, so a plain comparison would offer an enlargement that does not exist.
 */
export const GC_HERO_CAP_QUERY = received(775, {
  capacity: int16,
  price: int32, // of the next enlargement, -1 when there is none
});

export const CG_HERO_DETAIL_MSG_QUERY = sent(232, { heroId: int32, heroIndex: int32, uuid: text, kind: int8 });

export const CG_HERO_GL_DOT_QUERY = sent(238);
export const GC_HERO_GL_DOT_QUERY = received(781, { unused: int8 });

/**
 * Both lists describe the same materials by position, so they need equal lengths and one order.
 * Ids are int32 but indexes int16.
 */
export const CG_HERO_JUEXING_DO = sent(239, {
  heroId: int32,
  heroIndex: int16,
  materialIds: list(int32),
  materialIndexes: list(int16),
});
/**
 * Old and new versions come in one message, so the change can be shown without keeping a copy from
 * before the request.
 */
export const GC_HERO_JUEXING_DO = received(782, {
  heroId: int32,
  heroIndex: int16,
  oldDynamic: 'HeroDynamicInfo',
  newDynamic: 'HeroDynamicInfo',
  oldHero: 'HeroBriefInfo',
  newHero: 'HeroBriefInfo',
  skills: list('SkillInfo'),
  returned: list('ItemInfo'),
});

export const CG_HERO_JUEXING_ONEKEY = sent(1479);
/**
 * Several heroes can change at once, so this reply has lists where `GC_HERO_JUEXING_DO` has one
 * old and one new hero.
 */
export const GC_HERO_JUEXING_ONEKEY = received(1481, {
  heros: list('HeroBriefInfo'),
  returned: list('ItemInfo'),
});

export const CG_HERO_JUEXING_ONEKEY_QUERY = sent(1480);
export const GC_HERO_JUEXING_ONEKEY_QUERY = received(1482);

/**
 * Inside `skillStatus` the `star` is a marker and not a number of stars.
 */
export const HeroJuexingSkillStarInfo = record({ star: int8 });
export const CG_HERO_JUEXING_QUERY = sent(240, { heroId: int32, heroIndex: int32 });
/**
 * A query can lead to this message or to `GC_HERO_JUEXING_QUERY_MAX`, so a view has to handle both
 * numbers. Read `skillStatus` by the position in `skills`: with 1 and 0 the first skill is an
 * upgrade and the second is new.
 */
export const GC_HERO_JUEXING_QUERY = received(783, {
  heroId: int32,
  heroIndex: int16,
  nextStar: int8,
  maxLv: int16,
  needItemCnt: int32,
  skills: list('SkillInfo'),
  skillStatus: list('HeroJuexingSkillStarInfo'), // star 1 for an upgrade, else the skill is new
  materials: list('HeroMaterialInfo'),
  canUp: int8,
  items: list('ItemInfo'),
});

/** The hero has all stars. */
export const GC_HERO_JUEXING_QUERY_MAX = received(784, {
  heroId: int32,
  heroIndex: int16,
  skills: list('SkillInfo'),
});

export const CG_HERO_LEVEL_UP = sent(241, { heroId: int32, heroIndex: int32 });
/**
 * The new level is not included, so fresh values have to come from elsewhere, for example from
 * `GC_HERO_BAG_DYNAMIC`.
 */
export const GC_HERO_LEVEL_UP = received(785, { heroId: int32, heroIndex: int16 });

export const CG_HERO_LIKE = sent(242);

export const HeroRankInfo = record({ uuid: text, rank: int16 });
export const GC_HERO_RANK_LIST = received(1268, { ranks: list('HeroRankInfo') });

export const CG_HERO_REBORN = sent(230, { heroId: int32, heroIndex: int32 });
export const GC_HERO_REBORN = received(776, {
  heroId: int32,
  heroIndex: int32,
  hero: 'HeroBriefInfo',
  items: list('ItemInfo'),
  heros: list('HeroBriefInfo'),
});

/**
 * Takes the same fields as `CG_HERO_REBORN` but returns a preview with the old hero, the new one
 * and the cost. Mixing up the two numbers would turn a look into the real thing.
 */
export const CG_HERO_REBORN_QUERY = sent(231, { heroId: int32, heroIndex: int32 });
export const GC_HERO_REBORN_QUERY = received(777, {
  heroId: int32,
  heroIndex: int32,
  oldHero: 'HeroBriefInfo',
  newHero: 'HeroBriefInfo',
  cost: 'ItemInfo',
  items: list('ItemInfo'),
  heros: list('HeroBriefInfo'),
});

export const CG_HERO_RESET = sent(637, { heroId: int32, heroIndex: int32 });
export const GC_HERO_RESET = received(639, {
  heroId: int32,
  heroIndex: int32,
  returned: list('ItemInfo'),
});

export const CG_HERO_RESET_QUERY = sent(638, { heroId: int32, heroIndex: int32 });
/**
 * Look at `leftFreeCnt` before showing `price`: 1 left of 3 means a free reset remains. `returned`
 * is a preview here and the outcome in `GC_HERO_RESET`.
 */
export const GC_HERO_RESET_QUERY = received(640, {
  heroId: int32,
  heroIndex: int32,
  price: int32,
  maxFreeCnt: int8,
  leftFreeCnt: int8,
  returned: list('ItemInfo'),
  inOpenSvr: int8,
  tips: text,
});

export const ShenbingBriefInfo = record({
  shenBingID: int32,
  name: text,
  lv: int16,
  star: int16,
  body: int32,
  head: int32,
  rare: int8,
  skill: list('SkillInfo'),
});
/**
 * `heroIndex` has to be read together with `combatType` and `uuid`, since an index alone does not
 * say whose hero is meant.
 */
export const CG_HERO_SHARE_DATA = sent(244, {
  combatType: int32, // 0 for the player's own heroes
  uuid: text,
  heroIndex: int32,
});
export const GC_HERO_SHARE_DATA = received(787, {
  hero: 'HeroShareInfo',
  lianbaos: list('HeroLianbaoInfo'),
  shenbings: list('ShenbingBriefInfo'),
});

export const CG_HERO_UPGRADE_DO = sent(246, { heroId: int32, heroIndex: int32 });
export const GC_HERO_UPGRADE_DO = received(789, { heroId: int32, heroIndex: int16 });

/**
 * `zhandouli` is float64 here but int32 in some other hero records, so do not store it in a
 * narrower field.
 */
export const HeroUpgradeInfo = record({
  maxLv: int16,
  zhandouli: float64,
  attr: list('AttrInfo'),
  needJinbi: int32,
  needItemCnt: int32,
});
export const CG_HERO_UPGRADE_QUERY = sent(247, { heroId: int32, heroIndex: int32 });
export const GC_HERO_UPGRADE_QUERY = received(790, {
  heroId: int32,
  heroIndex: int16,
  preview: 'HeroUpgradeInfo',
});

export const CG_ZHENRONGTUIJIAN_GET = sent(1258, { rewardId: int32 });
export const GC_ZHENRONGTUIJIAN_GET = received(1260, { id: int32 });

/**
 * The reward is gone once `flag` is 2, whatever `curProcess` and `maxProcess` say. Three item
 * fields stand side by side, `needItem`, `item` and `buyItem`, and the last is a list that may be
 * empty.
 */
export const HeroRecommendInfo = record({
  id: int32,
  heroList: list('HeroBriefInfo'),
  name: text,
  desc: text,
  curProcess: int8,
  maxProcess: int8,
  needItem: 'ItemInfo',
  flag: int8, // 2 once its reward is taken
  item: 'ItemInfo',
  buyItem: list('BuyItemInfo'),
  limitCnt: int8,
});
export const CG_ZHENRONGTUIJIAN_QUERY = sent(1259);
export const GC_ZHENRONGTUIJIAN_QUERY = received(1261, { lineups: list('HeroRecommendInfo') });
