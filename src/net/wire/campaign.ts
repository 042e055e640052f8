// The campaign with idle income and sweeps.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_BATTLE_EXTRA_REWARD = sent(409);

export const BattleExtraRewardInfo = record({
  state: int8,
  extraItem: list('ItemInfo'),
  extraHero: list('HeroBriefInfo'),
  needBattleID: int32,
  descID: int32,
});
export const GC_BATTLE_EXTRA_REWARD = received(410, 'BattleHandler', {
  battleExtraRewards: list('BattleExtraRewardInfo'),
});

export const GC_BATTLE_GOBACK_MAIN = received(123, 'BattleHandler', { values: list(int16) });

export const CG_BATTLE_HANG_FIGHT = sent(69);

export const HangFightUnitInfo = record({
  body: text,
  fireType: int16,
  attackEffect: text,
  flyEffect: text,
  flyCoords: text,
  hitEffect: text,
  height: int16,
  weight: int16,
  hitSound: list(int32),
  readyEffect: text,
});
export const GC_BATTLE_HANG_FIGHT = received(626, 'BattleHandler', {
  hangFightUnits: list('HangFightUnitInfo'),
  hangFightUnits2: list('HangFightUnitInfo'),
});
export const CG_BATTLE_HANG_GET = sent(70);
export const GC_BATTLE_HANG_GET = received(627, 'BattleHandler', {
  value: int8,
  items: list('ItemInfo'),
  value2: int32,
  value3: int32,
  value4: int32,
  value5: int8,
  value6: int32,
  value7: int8,
  value8: int32,
  value9: int32,
});
export const GC_BATTLE_HANG_TIME_SPILL = received(628, 'BattleHandler', {
  value: int32,
  value2: int32,
  items: list('ItemInfo'),
});

export const CG_BATTLE_MOPUP_FIGHT = sent(73);
export const GC_BATTLE_MOPUP_FIGHT = received(630, 'BattleHandler', {
  items: list('ItemInfo'),
  value: int8,
  value2: int32,
  value3: int8,
  value4: int32,
});
export const CG_BATTLE_MOPUP_QUERY = sent(74);
export const GC_BATTLE_MOPUP_QUERY = received(631, 'BattleHandler', {
  items: list('ItemInfo'),
  value: int8,
  value2: int32,
  value3: int8,
  value4: int8,
});

export const CG_BATTLE_NODE_DETAIL_QUERY = sent(75, { stageId: int32 });
export const GC_BATTLE_NODE_DETAIL_QUERY = received(632, 'BattleHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int32,
  items: list('ItemInfo'),
  text: text,
});
export const CG_BATTLE_NODE_SET = sent(76, { highestStageId: int32 });
export const GC_BATTLE_NODE_SET = received(71, 'BattleHandler');

export const CG_BATTLE_QUERY = sent(77);

export const BattlePointInfo = record({ battleID: int32, posX: int16, posY: int16 });
export const GC_BATTLE_QUERY = received(633, 'BattleHandler', {
  value: int32,
  value2: int32,
  value3: int16,
  text: text,
  value4: int32,
  battlePoints: list('BattlePointInfo'),
  value5: int32,
  value6: int32,
  value7: int8,
  value8: int8,
  value9: int8,
  value10: int8,
  battleExtraRewards: list('BattleExtraRewardInfo'),
  value11: int32,
  value12: int32,
  value13: int8,
  value14: int8,
  text2: text,
  value15: int8,
  value16: int8,
});

export const GC_BATTLE_REWARD_UP = received(380, 'BattleHandler', {
  item: 'ItemInfo',
  item2: 'ItemInfo',
  item3: 'ItemInfo',
  value: int32,
  value2: int32,
  value3: int32,
  value4: int32,
  value5: int32,
  value6: int32,
});

export const CG_BATTLE_TONGGUAN_REWARD_GET = sent(78, { rewardIndex: int32 });
export const CG_BATTLE_TONGGUAN_REWARD_QUERY = sent(79);

export const TongguanRewardInfo = record({ reward: list('ItemInfo'), status: int8, levelName: text, index: int32 });
export const GC_BATTLE_TONGGUAN_REWARD_QUERY = received(634, 'BattleHandler', {
  tongguanRewards: list('TongguanRewardInfo'),
  value: int32,
});

export const CG_SHENMOHUANJING_COPY_DO = sent(1544, { value: int8 });

export const ShenmoGridInfo = record({ gidID: int8, zhandouli: int16, body: int32 });
export const ShenmoSideInfo = record({ side: int8, maxGrid: int8, nowGridList: list('ShenmoGridInfo') });
export const GC_SHENMOHUANJING_COPY_DO = received(1548, 'BattleHandler', {
  value: int8,
  value2: int8,
  shenmoSides: list('ShenmoSideInfo'),
  value3: int8,
});
export const CG_SHENMOHUANJING_COPY_FIGHT = sent(1545, { side: int32, gridId: int32 });
export const GC_SHENMOHUANJING_COPY_FIGHT = received(1549, 'BattleHandler', { value: int8, value2: int8 });
export const GC_SHENMOHUANJING_COPY_GRID_SHOW = received(1550, 'BattleHandler', {
  value: int8,
  shenmoGrid: 'ShenmoGridInfo',
});
export const GC_SHENMOHUANJING_COPY_ISWIN = received(1551, 'BattleHandler', { items: list('ItemInfo') });

export const CG_SHENMOHUANJING_MAIN = sent(1546);

export const ShenmoMapInfo = record({ mapID: int8, name: text });
export const GC_SHENMOHUANJING_MAIN = received(1552, 'BattleHandler', { shenmoMaps: list('ShenmoMapInfo') });

export const CG_SHENMOHUANJING_QUERY = sent(1547, { mapId: int32 });
export const GC_SHENMOHUANJING_QUERY = received(1553, 'BattleHandler', {
  value: int8,
  value2: int32,
  value3: int8,
  value4: int8,
});
