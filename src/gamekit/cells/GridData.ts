import { ItemConst } from '../../data/ItemConst';
import {
  FuwenInfo,
  type FuwenSkillInfo,
  type HeroBriefInfo,
  type HeroHeadInfo,
  ItemEquipInfo,
  type ItemInfo,
  ItemSuipianInfo,
  type PetInfo,
  type QiLingInfo,
  type ShenbingInfo,
  SkillInfo,
  YupeiInfo,
} from '../../net/records';
import { getHeroStarSkin } from '../../uikit/names';
import { rarityOfStars, starsInTier } from './starTiers';

/** Heroes and equipment have cells of their own kind: other frames, other places for texts and marks. */
export const CellKind = { ITEM: 0, HERO: 1, EQUIP: 2 } as const;
export type CellKind = (typeof CellKind)[keyof typeof CellKind];

const picture = (folder: string, name: number) => (name ? `${folder}/${name}.png` : '');
const campBadge = (camp: number) => (camp ? `grid/camp${camp}.png` : '');
const jobBadge = (job: number) => (job ? `grid/icon_zhiye${job}.png` : '');

/**
 * One thing as cells and tips show it, whatever it is: it has the fields of its record and answers the same questions as
 * all others. It belongs to that record for life, so a dialog may keep it.
 */
export class GridData<Source extends object = object> {
  id = 0;
  cnt = 0;
  mainType = 0;
  subType = 0;
  order = 0;
  icon = 0;
  /** Plays over the icon; 0 for none. */
  iconEffect = 0;
  name = '';
  desc1 = '';
  desc2 = '';
  getway: readonly number[] = [];
  panelID = 0;
  price = 0;
  rare = 0;
  /** Bits of what can be done with it: `allows(data, ItemConst.ITEM_OP_USE)`. */
  opflag = 0;
  isHeroZX = 0;
  help = 0;
  camp = 0;
  /** Of heroes, pets, runes and pendants. */
  lv = 0;

  constructor(
    readonly source: Source,
    more: object = {},
  ) {
    Object.assign(this, source, more);
  }

  get gridType(): CellKind {
    return CellKind.ITEM;
  }
  getIconUrl() {
    return picture('equipment', this.icon);
  }
  /** The rarity that colours its frame and its name. */
  getColor() {
    return this.rare;
  }
  /** Badge at the top left: a camp. */
  getImage1() {
    return '';
  }
  /** The camp of that badge, or -1. */
  getCamp() {
    return -1;
  }
  /** Badge at the top right: a job, or the mark of fragments. */
  getImage2() {
    return '';
  }
  getStars() {
    return 0;
  }
  /** Stars in a column. */
  getVStars() {
    return 0;
  }
  /** Of its progress bar. */
  getExp() {
    return 0;
  }
  getExpMax() {
    return 0;
  }
}

/** Display data with the fields of a record, for the classes below. */
const dataOf = <R extends object>() => GridData as unknown as new (source: R, more?: object) => GridData<R> & R;
/** Display data with the fields of an item and of its details. */
const itemDataOf = <Details extends object>() =>
  GridData as unknown as new (
    source: ItemInfo,
    more?: object,
  ) => GridData<ItemInfo> & ItemInfo & Details;

/** An item without details of its own kind. */
export class DataItem extends dataOf<ItemInfo>() {}

export class DataEquip extends itemDataOf<Omit<ItemInfo['equip'][number], 'rare'>>() {
  constructor(item: ItemInfo) {
    super(item, { ...(item.equip[0] ?? new ItemEquipInfo()), rare: item.rare });
  }
  /** Its place on a hero. */
  get pos() {
    return this.subType;
  }
  override get gridType() {
    return CellKind.EQUIP;
  }
  override getVStars() {
    return this.level;
  }
  override getImage2() {
    return jobBadge(this.job);
  }
}

/** Fragments of a hero or a skin. */
export class DataSuiPian extends itemDataOf<ItemInfo['suipian'][number]>() {
  constructor(item: ItemInfo) {
    super(item, item.suipian[0] ?? new ItemSuipianInfo());
  }
  override getColor() {
    return this.star ? rarityOfStars(this.star) : this.rare;
  }
  override getImage1() {
    return campBadge(this.camp);
  }
  override getCamp() {
    return this.camp || -1;
  }
  override getImage2() {
    const { mainType, subType } = this;
    const isFragment = subType === ItemConst.ITEM_SUBTYPE_SUIPIAN || subType === ItemConst.ITEM_SUBTYPE_SUIPIAN_SKIN;
    return mainType === ItemConst.MAINTYPE_ITEM && isFragment ? 'grid/image_suipian.png' : '';
  }
  override getStars() {
    return this.star;
  }
  override getExp() {
    return this.cnt;
  }
  override getExpMax() {
    return this.fullcnt;
  }
}

/** A rune. */
export class DataFuwen extends itemDataOf<Omit<ItemInfo['fuwen'][number], 'id'>>() {
  constructor(item: ItemInfo) {
    super(item, { ...(item.fuwen[0] ?? new FuwenInfo()), id: item.id });
  }
  get zhandouli() {
    return this.zhanli || '0';
  }
}

/** A jade pendant. */
export class DataYuPei extends itemDataOf<ItemInfo['yupei'][number]>() {
  constructor(item: ItemInfo) {
    super(item, { ...(item.yupei[0] ?? new YupeiInfo()), iconEffect: 0 });
  }
  get index() {
    return this.yupeiIdx;
  }
}

/** A weapon spirit. */
export class DataQiling extends dataOf<QiLingInfo>() {
  constructor(spirit: QiLingInfo) {
    super(spirit, { mainType: ItemConst.MAINTYPE_QILING });
  }
}

/** Heroes and monsters are known by their heads, and framed by their stars. */
class DataHead<Source extends object> extends GridData<Source> {
  declare star: number;

  override get gridType() {
    return CellKind.HERO;
  }
  override getIconUrl() {
    return picture('head', this.icon);
  }
  override getColor() {
    return rarityOfStars(this.star);
  }
  override getImage1() {
    return campBadge(this.camp);
  }
  override getCamp() {
    return this.camp || -1;
  }
  override getStars() {
    return this.star;
  }
}
const headDataOf = <R extends object>() => DataHead as unknown as new (source: R, more?: object) => DataHead<R> & R;

/** From this many stars on a light plays over a hero's head. */
const SHINING_STARS = 10;

export class DataHero extends headDataOf<HeroBriefInfo>() {
  /** Lent by another player. */
  helphero = false;

  constructor(hero: HeroBriefInfo) {
    super(hero, { cnt: 0, rare: hero.star, iconEffect: hero.star >= SHINING_STARS ? 10443 : 0 });
  }
  static getHeroStarCnt = starsInTier;
  static getHeroStarSkin = getHeroStarSkin;

  override getImage2() {
    return jobBadge(this.job);
  }
  override getExp() {
    return this.hp;
  }
  override getExpMax() {
    return this.hpMax;
  }
}

/** The head of a hero or a monster. */
export class DataMonsterSimple extends headDataOf<HeroHeadInfo>() {}

export class DataPet extends dataOf<PetInfo>() {
  constructor(pet: PetInfo) {
    super(pet, { id: pet.petID, icon: pet.head, rare: pet.activeItem.rare });
  }
  static getPetStarCnt = starsInTier;
  static getPetStarSkin = getHeroStarSkin;

  override get gridType() {
    return CellKind.HERO;
  }
  override getStars() {
    return this.star;
  }
}

/** A divine weapon. Its colour is that of the item that wakes it, whatever its own rarity. */
export class DataShenbing extends dataOf<ShenbingInfo>() {
  constructor(weapon: ShenbingInfo) {
    super(weapon, { id: weapon.shenBingID, icon: weapon.head });
  }
  static getPetStarCnt = starsInTier;
  static getPetStarSkin = (star: number) =>
    `grid/image_xingxing${star < 1 ? 0 : star < 6 ? '' : star < 10 ? 2 : 3}.png`;

  override getColor() {
    return this.activeItem.rare;
  }
  override getStars() {
    return this.star;
  }
}

/** A skill, of a hero or of a rune: `new DataSkill(skill)`. */
export class DataSkill extends GridData<SkillInfo | FuwenSkillInfo> {
  readonly type: number;
  /** Of a rune's skill. */
  readonly isRare: number;

  constructor(skill: SkillInfo | FuwenSkillInfo) {
    super(
      skill,
      skill instanceof SkillInfo
        ? { icon: Number(skill.icon), desc1: skill.desc }
        : { id: skill.skillID, icon: skill.skillIcon, name: skill.skillName, desc1: skill.skillDesc, rare: skill.lv },
    );
    this.type = skill instanceof SkillInfo ? skill.type : 0;
    this.isRare = skill instanceof SkillInfo ? 0 : skill.isRare;
  }
  override getIconUrl() {
    return picture('skill', this.icon);
  }
}
