// Line-ups, battles and their replays.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

export const ShenbingLevelInfo = record({ shenBingID: int32, lv: int16, star: int16 });
export const CombatUnitInfo = record({
  pos: int8, // 1 to 6 own side, 7 to 12 the other
  heroID: int32,
  icon: int32,
  width: int16,
  height: int16,
  star: int16,
  lv: int16,
  camp: int8,
  name: text,
  body: text,
  hpMax: float64,
  hpNow: float64,
  mpNow: int32,
  mpMax: int32,
  size: int32, // in 1/10000
  posX: int16,
  posY: int16,
  isBoss: int8,
  shenBing: list('ShenbingLevelInfo'),
});
export const CombatPetInfo = record({
  pos: int8, // 13 own side, 14 the other
  camp: int8,
  body: int32,
  head: int32,
  size: int32, // in 1/10000
  huanhuaID: int32,
  posX: int16,
  posY: int16,
});
export const CombatSkillConfigInfo = record({
  skillID: int32,
  fireType: int16, // 0 fires from its place
  readyAction: text,
  attackPart: text, // comma-separated
  attackAction: text,
  readyEffect: text,
  attackEffect: text,
  hitEffect: text,
  flyEffect: text,
  flyCoords: text,
  quake: text,
  hitBack: int8,
  effectTime: int16,
  contentType: int8, // 3 for a divine weapon's skill
  content: text,
  fireVoice: int32,
  fireSound: int32,
  movieEffect: int8,
  flySound: int32,
  hitSound: list(int32), // one is picked at random
  screenMask: text, // comma-separated: first delay, third duration, in ms
  unifyCast: int8,
  largeEffect: text, // ";" between effects, each a name, perhaps "," and a place 0 to 6
  splashScreen: text,
  screenCam: text, // ";" between moves
  attackTime: int32,
  bullet: text, // slow motion: three comma-separated numbers
  attackActionBJ: text, // BJ: of a critical hit
  attackEffectBJ: text,
  flyEffectBJ: text,
  hitEffectBJ: text,
  readyEffectBJ: text,
  fireEffect: text, // ";" between effects
  name: text,
  nameAcg: int8, // 1 shows no skill banner
});
export const CombatCmdInfo = record({ cmd: int32, hitEffect: text, hitSound: int32 });
export const CombatBufferConfigInfo = record({
  bufferID: int32,
  icon: text,
  keepEffect: text,
  hitEffect: text,
  validateEffect: text,
  dieEffect: text,
  cmd: text, // revive, shihua, bingdong or xuanyun
  hitSound: int32,
  holdOnDie: int8,
  effectOffset: text,
});
export const CombatSkinSkillConfigInfo = record({ ...CombatSkillConfigInfo.fields, petbody: int32 });
export const CombatShenbingInfo = record({ shenBingID: int32, name: text, body: int32, head: int32, rare: int16 });
/** `target` is the stage, team, uuid or another key that the combat type needs. */
export const CG_COMBAT_BEGIN = sent(106, { target: text, combatType: int32 });
export const GC_COMBAT_BEGIN = received(663, {
  units: list('CombatUnitInfo'),
  pets: list('CombatPetInfo'),
  mapId: int32,
  skills: list('CombatSkillConfigInfo'),
  cmds: list('CombatCmdInfo'),
  buffers: list('CombatBufferConfigInfo'),
  skinSkills: list('CombatSkinSkillConfigInfo'),
  speed: int8,
  ownAttrs: list('AttrInfo'),
  targetAttrs: list('AttrInfo'),
  shenbings: list('CombatShenbingInfo'),
});

export const CG_COMBAT_DEL_VIDEO = sent(107, { videoUuid: text });

export const CombatFinishInfo = record({
  ret: int8, // 1 victory, 0 defeat
  type: int8,
  self: 'RoleBaseInfo',
  target: 'RoleBaseInfo',
  items: list('ItemInfo'),
  result: list('CombatStatInfo'),
  param: text, // "|" between values that the combat type names
  isVideo: int8,
  lookType: int8, // what closing leads to: 0 `panelIDs`, 1 chat, 2 the records
  panelIDs: list(int16),
  tip: text,
});
export const GC_COMBAT_FINISH = received(664, { result: 'CombatFinishInfo' });

export const CombatHitInfo = record({
  pos: int8,
  flag: int8, // bits 1 to 5 choose the look of the number
  cmd: int8, // negative: number and sound only, no reaction
  hpNow: float64,
  mpNow: int32,
  attrs: list('AttrInfo'), // changes, damage is negative
});
export const CombatPetMpInfo = record({ pos: int8, mpNow: int32 });
export const CombatSkillActionInfo = record({
  attackPos: int8,
  skillID: int32,
  mpNow: int32,
  hitList: list('CombatHitInfo'),
  extraList: list('CombatHitInfo'),
  petList: list('CombatPetMpInfo'),
});
export const CombatBuffChangeInfo = record({
  op: int8, // 1 added, 2 takes effect, 3 removed
  bufferID: int32,
  cnt: int16,
  round: int16,
  hpNow: float64,
  mpNow: int32,
  attrs: list('AttrInfo'),
});
export const CombatBuffListInfo = record({ pos: int8, list: list('CombatBuffChangeInfo') });
export const CombatSayInfo = record({ pos: int8, skillID: int32 });
export const CombatFrameInfo = record({
  round: int8,
  skillList: list('CombatSkillActionInfo'),
  bufferList: list('CombatBuffListInfo'),
  sayList: list('CombatSayInfo'),
});
/** `isStart` lets the replay run. */
export const GC_COMBAT_FRAME = received(665, { isStart: int8, frames: list('CombatFrameInfo') });

export const CG_COMBAT_LOOK_VIDEO = sent(109, {
  videoUuid: text,
  source: int32, // 0 a record list, 1 a chat link, 2 a player's profile
});

export const CG_COMBAT_POS_ATTR_QUERY = sent(110);
export const GC_COMBAT_POS_ATTR_QUERY = received(667, {
  basic: list('CampCountBonusInfo'),
  camps: list('CampAttrInfo'),
  chaos: list('CampCountBonusInfo'),
});

export const CombatPosDefend2Info = record({ heros: list('CombatPosBodyInfo'), zhandouli: float64, moshouBody: int32 });
export const GC_COMBAT_POS_DEFEND_2_QUERY = received(1478, { lineups: list('CombatPosDefend2Info') });
export const GC_COMBAT_POS_DEFEND_QUERY = received(108, { lineups: list('CombatPosDefendInfo') });

export const GC_COMBAT_POS_HELP_LIST = received(1790, {
  combatType: int8,
  heros: list('HeroBriefInfo'),
  isFirst: int8,
});

export const CombatPosSlotInfo = record({
  pos: int8, // from 1
  bagIndex: int32,
  helpIndex: int32, // a lent hero, 0 for none
});
export const CombatPosTeamInfo = record({ netList: list('CombatPosSlotInfo') });
export const CombatPosInfo = record({
  op: int8, // 1 opens the line-up panel
  combatType: int8,
  teamType: int8,
  list: list('CombatPosTeamInfo'),
  moshouBody: int32,
  huanhuaID: int32,
  zhandouli: float64,
  isQuick: int8, // -1 hides the switch
  isAttack: int8, // 0 saves the line-up, else it attacks
  combatName: text,
  combatDesc: text, // why a hero doesn't fit, or JSON with star conditions
});
export const CG_COMBAT_POS_QUERY = sent(112, { param: text, combatType: int32 });
export const GC_COMBAT_POS_QUERY = received(669, { lineup: 'CombatPosInfo' });

export const CG_COMBAT_POS_UPDATE = sent(113, {
  combatType: int8,
  lineup: text, // hero indexes of the six slots joined by "|"
  isQuick: int8,
  helpers: text,
});

export const CG_COMBAT_REPEAT = sent(115, { combatType: int32, param: text });
export const CG_COMBAT_SAVE_VIDEO = sent(116);
export const CG_COMBAT_SET_QUICK = sent(286, { combatType: int32, isQuick: int32 });
export const CG_COMBAT_SPEED = sent(117, { speed: int32 });

export const CombatVideoInfo = record({
  videoUuid: text,
  atkRoleBase: 'RoleBaseInfo',
  defRoleBase: 'RoleBaseInfo',
  isWin: int8,
  combatTime: int32, // timestamp
});
export const CG_COMBAT_VIDEO_QUERY = sent(118);
export const GC_COMBAT_VIDEO_QUERY = received(670, { videos: list('CombatVideoInfo') });
