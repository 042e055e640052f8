// The illusion tower and the camp towers.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for two kinds of tower: camp towers, told apart by camp or copy id, and
 * the illusion tower, addressed by level alone. Both have a floor overview, a fight preview with
 * power, monsters and rewards, a sweep request and level rewards. Their records stay separate,
 * even where the floor fields are the same.
 */
export const CampTowerFightInfo = record({
  copyID: int8,
  lv: int16,
  zhandouli: int32,
  monsterList: list('HeroBriefInfo'),
  rewardList: list('ItemInfo'),
  combatType: int16,
});
export const CG_CAMPTOWER_FIGHT_QUERY = sent(1220, { copyId: int8, lv: int16 });
export const GC_CAMPTOWER_FIGHT_QUERY = received(1226, { fight: 'CampTowerFightInfo' });

/**
 * Links the two keys the requests use: CG_CAMPTOWER_QUERY and CG_CAMPTOWER_SAODANG take `camp`,
 * while the fight and clear-reward requests take `copyId`, spelled `copyID` here. Keep both values
 * from the list, since one can't stand in for the other. This `isOpen` belongs to one tower; the
 * one in GC_CAMPTOWER_LIST is for the hall.
 */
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
export const CG_CAMPTOWER_LIST = sent(1221);
export const GC_CAMPTOWER_LIST = received(1227, {
  towers: list('CampTowerEntryInfo'),
  isOpen: int8, // opens the hall
});

export const CampTowerFloorInfo = record({ lv: int16, bodyID: text });
export const CampTowerInfo = record({
  copyID: int8,
  list: list('CampTowerFloorInfo'),
  leftCnt: int8,
  hasReward: int8,
  boardPanelID: int16,
});
export const CG_CAMPTOWER_QUERY = sent(1222, { camp: int32 });
export const GC_CAMPTOWER_QUERY = received(1228, { tower: 'CampTowerInfo' });

export const CG_CAMPTOWER_SAODANG = sent(1223, { camp: int32, lastFloor: int32 });
export const CG_CAMPTOWER_TONGGUAN_GET = sent(1224, { copyId: int8, lv: int16 });

export const CampTowerTongguanInfo = record({ lv: int16, state: int8, items: list('ItemInfo') });
export const CG_CAMPTOWER_TONGGUAN_QUERY = sent(1225, { copyId: int8 });
export const GC_CAMPTOWER_TONGGUAN_QUERY = received(1229, {
  copyId: int8,
  nowLv: int16,
  rewards: list('CampTowerTongguanInfo'),
});

export const CG_HUANGJINGTOWER_BUY_TILI_DO = sent(248, { count: int32 });

export const CG_HUANGJINGTOWER_BUY_TILI_QUERY = sent(249);
export const GC_HUANGJINGTOWER_BUY_TILI_QUERY = received(791, {
  priceItemId: int32,
  price: int32,
  item: 'ItemInfo',
});

export const CG_HUANGJINGTOWER_FIGHT_QUERY = sent(250, { lv: int32 });
export const GC_HUANGJINGTOWER_FIGHT_QUERY = received(792, {
  lv: int32,
  zhandouli: int32,
  monsters: list('HeroHeadInfo'),
  rewards: list('ItemInfo'),
});

/**
 * Spelled `Huanjing`, while the message constants say `HUANGJING`; the strings in `list(...)` must
 * follow the record's spelling. `bodyID` is text, so a numeric comparison needs a conversion
 * first.
 */
export const HuanjingTowerFloorInfo = record({ lv: int16, bodyID: text });
export const CG_HUANGJINGTOWER_QUERY = sent(252);
export const GC_HUANGJINGTOWER_QUERY = received(793, {
  tili: int8,
  leftTime: int32, // seconds until the next stamina
  floors: list('HuanjingTowerFloorInfo'),
  hasReward: int8,
});

export const HuanjingTowerVideoInfo = record({ videoUuid: text, roleBase: 'RoleBaseInfo' });
export const CG_HUANGJINGTOWER_QUERY_FIGHT_DATA = sent(253, { lv: int32 });
export const GC_HUANGJINGTOWER_QUERY_FIGHT_DATA = received(794, {
  lv: int32,
  videos: list('HuanjingTowerVideoInfo'),
});

export const CG_HUANGJINGTOWER_REWARD_GET = sent(381, { rewardId: int32 });
/**
 * Returns a fresh `hasReward`, the same flag as in GC_HUANGJINGTOWER_QUERY, so the reward mark can
 * be updated after a claim without asking for the floors again.
 */
export const GC_HUANGJINGTOWER_REWARD_GET = received(387, { hasReward: int8 });

export const HuanjingTowerRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needLv: int16 });
export const CG_HUANGJINGTOWER_REWARD_QUERY = sent(382);
export const GC_HUANGJINGTOWER_REWARD_QUERY = received(403, {
  rewards: list('HuanjingTowerRewardInfo'),
  nowLv: int16,
});

export const CG_HUANGJINGTOWER_SAODANG = sent(254, { lv: int32 });
