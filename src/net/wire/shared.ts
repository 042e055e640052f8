// Records that several message families carry.
import { float64, int8, int16, int32, list, record, text, written } from './schema';

export const AttrInfo = record({
  key: int16,
  value: float64, // hundredths of a percent for percentages
});
export const EquipSuitInfo = record({
  id: int32, // 0 for no suit
  name: text,
  num: int8,
  attr: list('AttrInfo'), // the first counts from two pieces on, each further one from one more
});
export const ZhizunLevelInfo = record({ lv: int16, attr: list('AttrInfo') });
export const ItemEquipInfo = record({
  rare: int8,
  level: int8,
  exp: int32,
  attr: list('AttrInfo'),
  suit: list('EquipSuitInfo'),
  job: int8, // whose heroes get `jobAttr`, 0 for none
  jobAttr: list('AttrInfo'),
  camp: int8, // whose heroes get `campAttr`, 0 for none
  campAttr: list('AttrInfo'),
  args: list(int32), // soul casting
  zhanli: text,
  zhizun: list('ZhizunLevelInfo'),
  qilings: list(int32), // one for each socket, -1 while it is locked
});
export const ItemSuipianInfo = record({
  star: int8,
  camp: int8,
  fullcnt: int16, // fragments for one hero
});
export const FuwenSkillInfo = record({
  skillID: int32,
  skillIcon: int32,
  skillName: text,
  skillDesc: text,
  isRare: int32,
  lv: int8,
});
export const FuwenInfo = record({
  id: int32,
  index: int32,
  lv: int16,
  fenjieGet: int32, // fragments that dissolving it gives
  attrs: list('AttrInfo'),
  skills: list('FuwenSkillInfo'),
  zhanli: text,
});
export const HangItemInfo = record({ id: int32, icon: int32, cnt: int32 });
export const ItemGemInfo = record({ gemType: int8, attrType: int8, attrs: list('AttrInfo') });
export const ItemQiLingInfo = record({ lv: int16, qilingType: int8, attrs: list('AttrInfo') });
export const YupeiInfo = record({
  yupeiIdx: int32,
  yupeiType: int8,
  lv: int16,
  attrs: list('AttrInfo'),
  job: int8,
  jobAttrs: list('AttrInfo'),
});
export const ItemInfo = record({
  id: int32,
  cnt: float64,
  mainType: int8,
  subType: int8,
  isHeroZX: int8, // using it lets the player pick a hero
  order: int32,
  icon: int32,
  iconEffect: int32, // 0 for none
  name: text,
  rare: int8,
  desc1: text,
  desc2: text,
  panelID: int16, // where using it leads, 0 for none
  getway: list(int16), // panels that yield it
  price: int32, // 0 when it can't be sold
  opflag: int8, // bits of the operations that its tip offers
  equip: list('ItemEquipInfo'),
  suipian: list('ItemSuipianInfo'), // fragment of a hero or skin
  fuwen: list('FuwenInfo'),
  hangItem: list('HangItemInfo'),
  gem: list('ItemGemInfo'),
  abbreviation: text, // for narrow cells
  help: int32,
  sellType: int8, // 1 gold, else diamonds
  qilingItem: list('ItemQiLingInfo'),
  yupei: list('YupeiInfo'),
});

export const SkillInfo = record({
  id: int32,
  icon: text,
  name: text,
  type: int8,
  desc: text,
  need: int8, // quality grade that unlocks it
  lv: int32,
});

export const HeroBriefInfo = record({
  uuid: text,
  id: int32,
  fatherID: int32, // the hero that all its stars share
  index: int16,
  icon: int32,
  lv: int16,
  camp: int8,
  job: int8,
  zhandouli: float64,
  star: int8,
  quality: int8,
  isget: int8,
  isLock: int8,
  hp: int32,
  hpMax: int32, // 0 where hit points are not kept
  up: int8, // can still rise in star
  gl: int8, // unused
  body: text, // body id, then perhaps "|" and a colour matrix
  voice: int32,
  cnt: int32,
  weightLv: int8, // 0 derives it from the star
  name: text,
  rank: int8,
  isGongMing: int8,
  maxQuality: int8,
  bigPic: int8,
  isPuppet: int8, // above 0 for a puppet
});

export const HeroHeadInfo = record({ id: int32, icon: int32, lv: int16, camp: int8, star: int8 });

export const HeroStaticInfo = record({
  id: int32,
  name: text,
  body: text,
  job: int8,
  maxQuality: int8,
  normalAtkID: int32,
  weightLv: int8, // 0 derives it from the star
  skin: int8,
  isPuppet: int8,
});

export const HeroSkinSkillInfo = record({
  name: text,
  body: int32,
  normalAtkID: int32,
  skillID: 'SkillInfo',
  beSkill: list('SkillInfo'),
});
export const HeroDynamicInfo = record({
  id: int32,
  lv: int16,
  head: int32,
  maxLv: int16,
  zhandouli: float64,
  quality: int8,
  upLv: int8, // levels that the next step gives
  upLvJinbi: int32,
  upLvSoul: int32,
  attrs: list('AttrInfo'),
  wsAttrs: list('AttrInfo'),
  skin: list('HeroSkinSkillInfo'),
  rank: int8,
  isGongMing: int8,
  skillID: 'SkillInfo',
  beSkill: list('SkillInfo'),
  zhuHunRed: int8,
});

export const MemberBadgeInfo = record({ lv: int8, year: int8, lux: int8 });
export const RoleBaseInfo = record({
  uuid: text,
  lv: int32,
  head: int32,
  headFrame: int32,
  body: text,
  name: written, // to be shown by `roleName`
  zhandouli: int32,
  unionUuid: text,
  identity: text, // public player number
  yellow: 'MemberBadgeInfo',
  blue: 'MemberBadgeInfo',
  chenghao: int32, // picture of the title, 0 for none
  maxLv: int32,
  svrIndex: int32,
});

export const BuyItemInfo = record({
  buyID: int32,
  region: text,
  cost: float64, // in the region's currency
  icon: int32,
  name: text,
  desc: text,
  firstCost: float64,
  isFirst: int8,
  noCash: int8, // vouchers can't pay
  notRefund: int8,
});

export const DrawResultInfo = record({
  heroSimple: list('HeroBriefInfo'),
  itemData: list('ItemInfo'),
  body: text,
  weightLv: int8,
  isNew: int8,
});

export const QiLingInfo = record({
  id: int32,
  name: text,
  icon: int32,
  rare: int8,
  lv: int8,
  attrs: list('AttrInfo'),
  getway1: text,
  getway2: text,
  addExp: float64,
  subTypeList: list(int8),
  cnt: int32,
  desc1: text,
  desc2: text,
  qilingType: int8,
  iconEffect: int32,
});

export const GemHoleInfo = record({
  holeID: int32,
  state: int8, // 0 while closed
  holeOpenLV: int8,
  gem: list('ItemInfo'),
});

export const CampCountBonusInfo = record({ num: int32, attrs: list('AttrInfo') });
export const CampAttrInfo = record({ camp: int32, attrs: list('AttrInfo') });

export const CombatStatInfo = record({
  pos: int8,
  hurt: float64, // dealt
  hp: float64, // healed
  beHurt: float64, // taken
  bout: int32, // turns
  isDie: int8,
  heroID: int32, // 0 for the pet
  body: text,
  name: text,
  head: int32,
  lv: int16,
  camp: int8,
  star: int8,
});

export const HeroMaterialInfo = record({
  type: int8,
  id: int32, // 0 for any hero of that star
  name: text,
  icon: int32,
  camp: int8, // 0 for any
  star: int8,
  cnt: int8,
});

export const ZhanfaInfo = record({ pos: int8, id: int32, skill: list('SkillInfo'), status: int8, star: int8 });

export const PetInfo = record({
  petID: int32,
  order: int16,
  status: int8,
  name: text,
  lv: int16,
  star: int16,
  body: int32,
  head: int32,
  skill: 'SkillInfo',
  beSkills: list('SkillInfo'),
  beSkillsFlag: list(int8), // star that unlocks each of `beSkills`
  zhandouli: int32,
  attrs: list('AttrInfo'),
  activeItem: 'ItemInfo',
  redPointFlag: int32, // bit 0: can be activated, bit 4: can devour
  endTime: int32, // seconds left of a skin, -1 for good
});

export const FightResultInfo = record({
  result: int8, // 1 victory
});

export const FightTeamInfo = record({ defence: list('HeroBriefInfo'), moshou: int8 });

export const HeroFuwenSlotInfo = record({ pos: int8, fuwen: 'ItemInfo' });
export const HeroShareInfo = record({
  heroSimple: 'HeroBriefInfo',
  heroStatic: 'HeroStaticInfo',
  heroDynamic: 'HeroDynamicInfo',
  equips: list('ItemInfo'),
  fuWens: list('HeroFuwenSlotInfo'),
  skill: list('SkillInfo'),
  strengthenLvs: list(int16),
  zhanfas: list('ZhanfaInfo'),
});

export const HeroLianbaoInfo = record({
  baowuLv: int8,
  lianbaoLv: int8,
  hole: list('GemHoleInfo'),
  attr: list('AttrInfo'),
  skill: list('SkillInfo'),
});

export const CombatPosBodyInfo = record({ pos: int8, body: text, camp: int8 });
export const CombatPosDefendInfo = record({ heros: list('CombatPosBodyInfo'), zhandouli: float64, moshouBody: int32 });
export const BoardRewardInfo = record({ range: list(int8), items: list('ItemInfo') });

export const PremiumGiftInfo = record({
  id: int32,
  item: list('ItemInfo'),
  cnt: int8,
  giftVipExp: int32,
  buyMsg: 'BuyItemInfo',
  model: int32,
});

export const AbsActTargetInfo = record({
  id: int32,
  cur: int32,
  max: int32,
  reward: list('ItemInfo'),
  desc: text,
  state: int8,
});

export const UnionMemberInfo = record({
  roleBase: 'RoleBaseInfo',
  post: int8, // 1 leader, 2 officer, 3 member
  inUnionWar: int8,
  lastLogoutTime: int32, // seconds ago, 0 while online
});

export const PlayerDefenceInfo = record({
  uuid: text,
  name: written,
  identity: text,
  unionName: written,
  zhandouli: int32,
  defenceList: list('HeroBriefInfo'),
  moshouBody: int32,
});

export const AbsActRecordInfo = record({
  desc: written, // a line, or "|" between player, action, item*count and colour
});
