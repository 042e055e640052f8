// The hero store, training, star-up, awakening and rebirth.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

export const GC_HERO_BAG_ADD = received(766, 'HeroHandler', { hero: 'HeroBriefInfo' });
export const GC_HERO_BAG_DELETE = received(767, 'HeroHandler', { value: int16 });
export const CG_HERO_BAG_DOTS = sent(407);

export const HeroBagDotInfo = record({ bagIndex: int32, isDot: int8 });
export const GC_HERO_BAG_DOTS = received(408, 'HeroHandler', { heroBagDots: list('HeroBagDotInfo') });
export const CG_HERO_BAG_DYNAMIC = sent(224, { heroId: int32, heroIndex: int32 });
export const GC_HERO_BAG_DYNAMIC = received(768, 'HeroHandler', { value: int16, heroDynamic: 'HeroDynamicInfo' });
export const GC_HERO_BAG_LIST = received(770, 'HeroHandler', { heros: list('HeroBriefInfo'), value: int8 });
export const CG_HERO_BAG_LOCK = sent(225, { value: int32, heroId: int32, heroIndex: int32 });
export const GC_HERO_BAG_LOCK = received(771, 'HeroHandler', { value: int8, value2: int32, value3: int32 });
export const CG_HERO_BAG_STATIC = sent(226, { value: int32 });
export const GC_HERO_BAG_STATIC = received(772, 'HeroHandler', {
  heroStatic: 'HeroStaticInfo',
  heroDynamic: 'HeroDynamicInfo',
});

export const CG_HERO_BOOK_DYNAMIC_QUERY = sent(227, { heroId: int32 });
export const GC_HERO_BOOK_DYNAMIC_QUERY = received(773, 'HeroHandler', {
  value: int32,
  heroDynamic: 'HeroDynamicInfo',
  value2: int8,
  item: 'ItemInfo',
});
export const CG_HERO_BOOK_GET_ALL_REWARD = sent(54);
export const GC_HERO_BOOK_GET_ALL_REWARD = received(114, 'HeroHandler');
export const CG_HERO_BOOK_GET_REWARD = sent(1200, { value: int32 });
export const GC_HERO_BOOK_GET_REWARD = received(1201, 'HeroHandler', { value: int32 });
export const CG_HERO_BOOK_QUERY = sent(228, { value: int8 });
export const GC_HERO_BOOK_QUERY = received(774, 'HeroHandler', { value: int8, heros: list('HeroBriefInfo') });

export const CG_HERO_CAP_BUY = sent(229);
export const GC_HERO_CAP_QUERY = received(775, 'HeroHandler', { value: int16, value2: int32 });

export const CG_HERO_DETAIL_MSG_QUERY = sent(232, { value: int32, value2: int32, text: text, value3: int8 });

export const CG_HERO_GL_DOT_QUERY = sent(238);
export const GC_HERO_GL_DOT_QUERY = received(781, 'HeroHandler', { value: int8 });

export const CG_HERO_JUEXING_DO = sent(239, { value: int32, value2: int16, values: list(int32), values2: list(int16) });
export const GC_HERO_JUEXING_DO = received(782, 'HeroHandler', {
  value: int32,
  value2: int16,
  heroDynamic: 'HeroDynamicInfo',
  heroDynamic2: 'HeroDynamicInfo',
  hero: 'HeroBriefInfo',
  hero2: 'HeroBriefInfo',
  skills: list('SkillInfo'),
  items: list('ItemInfo'),
});
export const CG_HERO_JUEXING_ONEKEY = sent(1479);
export const GC_HERO_JUEXING_ONEKEY = received(1481, 'HeroHandler', {
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
});
export const CG_HERO_JUEXING_ONEKEY_QUERY = sent(1480);
export const GC_HERO_JUEXING_ONEKEY_QUERY = received(1482, 'HeroHandler');
export const CG_HERO_JUEXING_QUERY = sent(240, { heroId: int32, heroIndex: int32 });

export const HeroJuexingSkillStarInfo = record({ star: int8 });
export const GC_HERO_JUEXING_QUERY = received(783, 'HeroHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int16,
  value5: int32,
  skills: list('SkillInfo'),
  heroJuexingSkillStars: list('HeroJuexingSkillStarInfo'),
  heroMaterials: list('HeroMaterialInfo'),
  value6: int8,
  items: list('ItemInfo'),
});
export const GC_HERO_JUEXING_QUERY_MAX = received(784, 'HeroHandler', {
  value: int32,
  value2: int16,
  skills: list('SkillInfo'),
});

export const CG_HERO_LEVEL_UP = sent(241, { heroId: int32, heroIndex: int32 });
export const GC_HERO_LEVEL_UP = received(785, 'HeroHandler', { value: int32, value2: int16 });

export const CG_HERO_LIKE = sent(242);

export const HeroRankInfo = record({ uuid: text, rank: int16 });
export const GC_HERO_RANK_LIST = received(1268, 'HeroHandler', { heroRanks: list('HeroRankInfo') });

export const CG_HERO_REBORN = sent(230, { heroId: int32, heroIndex: int32 });
export const GC_HERO_REBORN = received(776, 'HeroHandler', {
  value: int32,
  value2: int32,
  hero: 'HeroBriefInfo',
  items: list('ItemInfo'),
  heros: list('HeroBriefInfo'),
});
export const CG_HERO_REBORN_QUERY = sent(231, { heroId: int32, heroIndex: int32 });
export const GC_HERO_REBORN_QUERY = received(777, 'HeroHandler', {
  value: int32,
  value2: int32,
  hero: 'HeroBriefInfo',
  hero2: 'HeroBriefInfo',
  item: 'ItemInfo',
  items: list('ItemInfo'),
  heros: list('HeroBriefInfo'),
});

export const CG_HERO_RESET = sent(637, { heroId: int32, heroIndex: int32 });
export const GC_HERO_RESET = received(639, 'HeroHandler', { value: int32, value2: int32, items: list('ItemInfo') });
export const CG_HERO_RESET_QUERY = sent(638, { value: int32, value2: int32 });
export const GC_HERO_RESET_QUERY = received(640, 'HeroHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  value5: int8,
  items: list('ItemInfo'),
  value6: int8,
  text: text,
});

export const CG_HERO_SHARE_DATA = sent(244, { combatType: int32, roleUuid: text, heroIndex: int32 });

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
export const GC_HERO_SHARE_DATA = received(787, 'HeroHandler', {
  heroShare: 'HeroShareInfo',
  heroLianbaos: list('HeroLianbaoInfo'),
  shenbingBriefs: list('ShenbingBriefInfo'),
});

export const CG_HERO_UPGRADE_DO = sent(246, { heroId: int32, heroIndex: int32 });
export const GC_HERO_UPGRADE_DO = received(789, 'HeroHandler', { value: int32, value2: int16 });
export const CG_HERO_UPGRADE_QUERY = sent(247, { heroId: int32, heroIndex: int32 });

export const HeroUpgradeInfo = record({
  maxLv: int16,
  zhandouli: float64,
  attr: list('AttrInfo'),
  needJinbi: int32,
  needItemCnt: int32,
});
export const GC_HERO_UPGRADE_QUERY = received(790, 'HeroHandler', {
  value: int32,
  value2: int16,
  heroUpgrade: 'HeroUpgradeInfo',
});

export const CG_ZHENRONGTUIJIAN_GET = sent(1258, { rewardId: int32 });
export const GC_ZHENRONGTUIJIAN_GET = received(1260, 'HeroHandler', { value: int32 });

export const CG_ZHENRONGTUIJIAN_QUERY = sent(1259);

export const HeroRecommendInfo = record({
  id: int32,
  heroList: list('HeroBriefInfo'),
  name: text,
  desc: text,
  curProcess: int8,
  maxProcess: int8,
  needItem: 'ItemInfo',
  flag: int8,
  item: 'ItemInfo',
  buyItem: list('BuyItemInfo'),
  limitCnt: int8,
});
export const GC_ZHENRONGTUIJIAN_QUERY = received(1261, 'HeroHandler', { heroRecommends: list('HeroRecommendInfo') });
