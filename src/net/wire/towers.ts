// The illusion tower and the camp towers.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_CAMPTOWER_FIGHT_QUERY = sent(1220, { value: int8, value2: int16 });

export const CampTowerFightInfo = record({
  copyID: int8,
  lv: int16,
  zhandouli: int32,
  monsterList: list('HeroBriefInfo'),
  rewardList: list('ItemInfo'),
  combatType: int16,
});
export const GC_CAMPTOWER_FIGHT_QUERY = received(1226, 'CampTowerHandler', { campTowerFight: 'CampTowerFightInfo' });

export const CG_CAMPTOWER_LIST = sent(1221);

export const CampTowerEntryInfo = record({
  copyID: int8,
  camp: int8,
  name: text,
  desc: text,
  isRed: int8,
  nowLv: int16,
  isOpen: int8,
  panelID: int16,
});
export const GC_CAMPTOWER_LIST = received(1227, 'CampTowerHandler', {
  campTowerEntrys: list('CampTowerEntryInfo'),
  value: int8,
});

export const CG_CAMPTOWER_QUERY = sent(1222, { camp: int32 });

export const CampTowerFloorInfo = record({ lv: int16, bodyID: text });
export const CampTowerInfo = record({
  copyID: int8,
  list: list('CampTowerFloorInfo'),
  leftCnt: int8,
  hasReward: int8,
  boardPanelID: int16,
});
export const GC_CAMPTOWER_QUERY = received(1228, 'CampTowerHandler', { campTower: 'CampTowerInfo' });

export const CG_CAMPTOWER_SAODANG = sent(1223, { camp: int32, lastFloor: int32 });

export const CG_CAMPTOWER_TONGGUAN_GET = sent(1224, { value: int8, value2: int16 });
export const CG_CAMPTOWER_TONGGUAN_QUERY = sent(1225, { value: int8 });

export const CampTowerTongguanInfo = record({ lv: int16, state: int8, items: list('ItemInfo') });
export const GC_CAMPTOWER_TONGGUAN_QUERY = received(1229, 'CampTowerHandler', {
  value: int8,
  value2: int16,
  campTowerTongguans: list('CampTowerTongguanInfo'),
});

export const CG_HUANGJINGTOWER_BUY_TILI_DO = sent(248, { count: int32 });
export const CG_HUANGJINGTOWER_BUY_TILI_QUERY = sent(249);
export const GC_HUANGJINGTOWER_BUY_TILI_QUERY = received(791, 'HuangjingTowerHandler', {
  value: int32,
  value2: int32,
  item: 'ItemInfo',
});

export const CG_HUANGJINGTOWER_FIGHT_QUERY = sent(250, { floor: int32 });
export const GC_HUANGJINGTOWER_FIGHT_QUERY = received(792, 'HuangjingTowerHandler', {
  value: int32,
  value2: int32,
  heroHeads: list('HeroHeadInfo'),
  items: list('ItemInfo'),
});

export const CG_HUANGJINGTOWER_QUERY = sent(252);

export const HuanjingTowerFloorInfo = record({ lv: int16, bodyID: text });
export const GC_HUANGJINGTOWER_QUERY = received(793, 'HuangjingTowerHandler', {
  value: int8,
  value2: int32,
  huanjingTowerFloors: list('HuanjingTowerFloorInfo'),
  value3: int8,
});
export const CG_HUANGJINGTOWER_QUERY_FIGHT_DATA = sent(253, { floor: int32 });

export const HuanjingTowerVideoInfo = record({ videoUuid: text, roleBase: 'RoleBaseInfo' });
export const GC_HUANGJINGTOWER_QUERY_FIGHT_DATA = received(794, 'HuangjingTowerHandler', {
  value: int32,
  huanjingTowerVideos: list('HuanjingTowerVideoInfo'),
});

export const CG_HUANGJINGTOWER_REWARD_GET = sent(381, { rewardId: int32 });
export const GC_HUANGJINGTOWER_REWARD_GET = received(387, 'HuangjingTowerHandler', { value: int8 });
export const CG_HUANGJINGTOWER_REWARD_QUERY = sent(382);

export const HuanjingTowerRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needLv: int16 });
export const GC_HUANGJINGTOWER_REWARD_QUERY = received(403, 'HuangjingTowerHandler', {
  huanjingTowerRewards: list('HuanjingTowerRewardInfo'),
  value: int16,
});

export const CG_HUANGJINGTOWER_SAODANG = sent(254, { floor: int32 });
