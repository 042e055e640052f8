// The battlefield of the fief.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_GARDEN_BATTLE_BOARD_LIST = sent(1718);

export const BattlefieldRankInfo = record({ rank: int32, point: int32, roleBase: 'RoleBaseInfo' });
export const GC_GARDEN_BATTLE_BOARD_LIST = received(1791, 'BattlefieldHandler', {
  battlefieldRanks: list('BattlefieldRankInfo'),
  battlefieldRank: 'BattlefieldRankInfo',
  value: int8,
});
export const CG_GARDEN_BATTLE_BOARD_REWARD_QUERY = sent(1719, { value: int32 });
export const GC_GARDEN_BATTLE_BOARD_REWARD_QUERY = received(1792, 'BattlefieldHandler', {
  value: int32,
  boardRewards: list('BoardRewardInfo'),
});
export const CG_GARDEN_BATTLE_BUY_ZCL_DO = sent(1720, { value: int8 });
export const CG_GARDEN_BATTLE_BUY_ZCL_QUERY = sent(1721);
export const GC_GARDEN_BATTLE_BUY_ZCL_QUERY = received(1793, 'BattlefieldHandler', {
  value: int16,
  value2: int16,
  value3: int16,
});
export const CG_GARDEN_BATTLE_CHARGE_GET = sent(1722);
export const CG_GARDEN_BATTLE_CHARGE_QUERY = sent(1723);

export const BattlefieldRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needCnt: int16 });
export const GC_GARDEN_BATTLE_CHARGE_QUERY = received(1794, 'BattlefieldHandler', {
  value: int32,
  value2: int8,
  value3: int32,
  buyItem: 'BuyItemInfo',
  battlefieldRewards: list('BattlefieldRewardInfo'),
});
export const CG_GARDEN_BATTLE_HELP_SEND_DO = sent(1724, { value: int32, value2: int32 });
export const CG_GARDEN_BATTLE_HELP_SEND_QUERY = sent(1725);
export const GC_GARDEN_BATTLE_HELP_SEND_QUERY = received(1795, 'BattlefieldHandler', {
  value: int16,
  heros: list('HeroBriefInfo'),
});
export const CG_GARDEN_BATTLE_HELP_USE_DO = sent(1726, { text: text });
export const CG_GARDEN_BATTLE_HELP_USE_QUERY = sent(1727);

export const BattlefieldHelperInfo = record({
  friendName: text,
  friendUuid: text,
  hisHero: 'HeroBriefInfo',
  isUsingHero: int8,
});
export const GC_GARDEN_BATTLE_HELP_USE_QUERY = received(1796, 'BattlefieldHandler', {
  value: int8,
  battlefieldHelpers: list('BattlefieldHelperInfo'),
});
export const CG_GARDEN_BATTLE_MAP_CHANGE = sent(1728, { value: int32 });
export const CG_GARDEN_BATTLE_MOBAI = sent(1729);
export const CG_GARDEN_BATTLE_MONSTER_DEATIL = sent(1730, { value: int32, value2: int16, value3: int16 });
export const GC_GARDEN_BATTLE_MONSTER_DEATIL = received(1797, 'BattlefieldHandler', {
  value: int32,
  text: text,
  value2: int8,
  value3: int32,
  heros: list('HeroBriefInfo'),
  value4: int8,
  value5: int8,
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
  items3: list('ItemInfo'),
});

export const BattlefieldPointInfo = record({
  id: int32,
  body: int32,
  name: text,
  monsterType: int8,
  posX: int16,
  posY: int16,
  way: int8,
  wallX: int16,
  wallY: int16,
  wallWay: int8,
  isCanSaodang: int8,
  canSaodangCnt: int8,
});
export const GC_GARDEN_BATTLE_POINT_LIST = received(1798, 'BattlefieldHandler', {
  battlefieldPoints: list('BattlefieldPointInfo'),
});
export const CG_GARDEN_BATTLE_QUERY = sent(1731);

export const BattlefieldMapInfo = record({
  mapID: int32,
  mapBinID: int32,
  mapName: text,
  openLeftTime: int32,
  progress: int8,
  campLimit: list(int8),
});
export const GC_GARDEN_BATTLE_QUERY = received(1799, 'BattlefieldHandler', {
  value: int32,
  value2: int16,
  value3: int16,
  value4: int16,
  battlefieldPoints: list('BattlefieldPointInfo'),
  battlefieldMap: 'BattlefieldMapInfo',
  battlefieldMaps: list('BattlefieldMapInfo'),
  battlefieldMaps2: list('BattlefieldMapInfo'),
  value5: int8,
});
export const CG_GARDEN_BATTLE_RECORD = sent(1732);

export const BattlefieldRecordInfo = record({ ts: int32, desc: text });
export const GC_GARDEN_BATTLE_RECORD = received(1800, 'BattlefieldHandler', {
  battlefieldRecords: list('BattlefieldRecordInfo'),
});
export const CG_GARDEN_BATTLE_REWARD_GET = sent(1733);
export const CG_GARDEN_BATTLE_REWARD_QUERY = sent(1734);
export const GC_GARDEN_BATTLE_REWARD_QUERY = received(1801, 'BattlefieldHandler', {
  value: int32,
  battlefieldRewards: list('BattlefieldRewardInfo'),
});
export const GC_GARDEN_BATTLE_REWARD_RED = received(1802, 'BattlefieldHandler', { value: int8 });
export const CG_GARDEN_BATTLE_SAODANG_BATCH_QUERY = sent(1735);

export const BattlefieldSweepInfo = record({ battleID: int32, head: int32, canSaodangCnt: int8, isCanSaodang: int8 });
export const GC_GARDEN_BATTLE_SAODANG_BATCH_QUERY = received(1803, 'BattlefieldHandler', {
  battlefieldSweeps: list('BattlefieldSweepInfo'),
});
export const CG_GARDEN_BATTLE_SAODANG_DO_BATCH = sent(1736, { values: list(int32) });
export const CG_GARDEN_BATTLE_SAODANG_DO_SINGLE = sent(1737, { value: int32 });
export const CG_GARDEN_BATTLE_ZCL_QUERY = sent(1738);
export const GC_GARDEN_BATTLE_ZCL_QUERY = received(1804, 'BattlefieldHandler', {
  item: 'ItemInfo',
  value: int16,
  value2: int32,
});
