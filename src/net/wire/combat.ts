// Line-ups, battles and their replays.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

/** `target` is the stage, team, uuid or another key that the combat type needs. */
export const CG_COMBAT_BEGIN = sent(106, { target: text, combatType: int32 });

export const ShenbingLevelInfo = record({ shenBingID: int32, lv: int16, star: int16 });
export const CombatUnitInfo = record({
  pos: int8,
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
  size: int32,
  posX: int16,
  posY: int16,
  isBoss: int8,
  shenBing: list('ShenbingLevelInfo'),
});
export const CombatPetInfo = record({
  pos: int8,
  camp: int8,
  body: int32,
  head: int32,
  size: int32,
  huanhuaID: int32,
  posX: int16,
  posY: int16,
});
export const CombatSkillConfigInfo = record({
  skillID: int32,
  fireType: int16,
  readyAction: text,
  attackPart: text,
  attackAction: text,
  readyEffect: text,
  attackEffect: text,
  hitEffect: text,
  flyEffect: text,
  flyCoords: text,
  quake: text,
  hitBack: int8,
  effectTime: int16,
  contentType: int8,
  content: text,
  fireVoice: int32,
  fireSound: int32,
  movieEffect: int8,
  flySound: int32,
  hitSound: list(int32),
  screenMask: text,
  unifyCast: int8,
  largeEffect: text,
  splashScreen: text,
  screenCam: text,
  attackTime: int32,
  bullet: text,
  attackActionBJ: text,
  attackEffectBJ: text,
  flyEffectBJ: text,
  hitEffectBJ: text,
  readyEffectBJ: text,
  fireEffect: text,
  name: text,
  nameAcg: int8,
});
export const CombatCmdInfo = record({ cmd: int32, hitEffect: text, hitSound: int32 });
export const CombatBufferConfigInfo = record({
  bufferID: int32,
  icon: text,
  keepEffect: text,
  hitEffect: text,
  validateEffect: text,
  dieEffect: text,
  cmd: text,
  hitSound: int32,
  holdOnDie: int8,
  effectOffset: text,
});
export const CombatSkinSkillConfigInfo = record({ ...CombatSkillConfigInfo.fields });
export const CombatShenbingInfo = record({ shenBingID: int32, name: text, body: int32, head: int32, rare: int16 });
export const GC_COMBAT_BEGIN = received(663, 'CombatHandler', {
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
  ret: int8,
  type: int8,
  self: 'RoleBaseInfo',
  target: 'RoleBaseInfo',
  items: list('ItemInfo'),
  result: list('CombatStatInfo'),
  param: text,
  isVideo: int8,
  lookType: int8,
  panelIDs: list(int16),
  tip: text,
});
export const GC_COMBAT_FINISH = received(664, 'CombatHandler', { result: 'CombatFinishInfo' });

export const CombatHitInfo = record({
  pos: int8,
  flag: int8,
  cmd: int8,
  hpNow: float64,
  mpNow: int32,
  attrs: list('AttrInfo'),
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
  op: int8,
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
export const GC_COMBAT_FRAME = received(665, 'CombatHandler', { isStart: int8, frames: list('CombatFrameInfo') });

export const CG_COMBAT_LOOK_VIDEO = sent(109, {
  videoUuid: text,
  source: int32, // 0 a record list, 1 a chat link, 2 a player's profile
});

export const CG_COMBAT_POS_ATTR_QUERY = sent(110);
export const GC_COMBAT_POS_ATTR_QUERY = received(667, 'CombatHandler', {
  basic: list('CampCountBonusInfo'),
  camps: list('CampAttrInfo'),
  chaos: list('CampCountBonusInfo'),
});

export const CombatPosDefend2Info = record({ heros: list('CombatPosBodyInfo'), zhandouli: float64, moshouBody: int32 });
export const GC_COMBAT_POS_DEFEND_2_QUERY = received(1478, 'CombatHandler', { lineups: list('CombatPosDefend2Info') });
export const GC_COMBAT_POS_DEFEND_QUERY = received(108, 'CombatHandler', { lineups: list('CombatPosDefendInfo') });
export const GC_COMBAT_POS_HELP_LIST = received(1790, 'CombatHandler', {
  combatType: int8,
  heros: list('HeroBriefInfo'),
  isFirst: int8,
});
export const CG_COMBAT_POS_QUERY = sent(112, { param: text, combatType: int32 });

export const CombatPosSlotInfo = record({ pos: int8, bagIndex: int32, helpIndex: int32 });
export const CombatPosTeamInfo = record({ netList: list('CombatPosSlotInfo') });
export const CombatPosInfo = record({
  op: int8,
  combatType: int8,
  teamType: int8,
  list: list('CombatPosTeamInfo'),
  moshouBody: int32,
  huanhuaID: int32,
  zhandouli: float64,
  isQuick: int8,
  isAttack: int8,
  combatName: text,
  combatDesc: text,
});
export const GC_COMBAT_POS_QUERY = received(669, 'CombatHandler', { lineup: 'CombatPosInfo' });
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

export const CG_COMBAT_VIDEO_QUERY = sent(118);

export const CombatVideoInfo = record({
  videoUuid: text,
  atkRoleBase: 'RoleBaseInfo',
  defRoleBase: 'RoleBaseInfo',
  isWin: int8,
  combatTime: int32,
});
export const GC_COMBAT_VIDEO_QUERY = received(670, 'CombatHandler', { videos: list('CombatVideoInfo') });
