/*
 * Turns any item of the bag or of a hero into plain data for a dialog: titles, attribute lines,
 * bonus, level, power and skills. `detailsOf` picks the branch by the item's data class and starts
 * from `nothing`, overriding only what that kind has. Attribute lines all come from `line`, which
 * formats name, value and icon. Nothing here touches the view, so the result can be tested without
 * one.
 */
import { Lang } from '../../base/Lang';
import { Attr, type Attribute } from '../../data/Attr';
import { ItemConst } from '../../data/ItemConst';
import type { FuwenSkillInfo } from '../../net/records';
import { getCampStr, getJobStr } from '../../uikit/names';
import { attributePicture } from '../../uikit/pictures';
import { DataEquip, DataFuwen, DataItem, DataQiling, DataYuPei, type GridData } from '../cells/GridData';

interface AttributeLine {
  icon: string;
  name: string;
  value: string;
  /** What soul casting adds. */
  extra: string;
  /** Not in effect yet. */
  isOff: boolean;
  /** What brings it into effect. */
  condition: string;
}

export interface Lines {
  title: string;
  lines: AttributeLine[];
}

/** What there is to say of an item besides its name. */
export interface ItemDetails {
  /** A rich text. */
  description: string;
  /**
   * Absent when there is only a description to show.
   */
  attributes?: Lines;
  /** For a whole suit, or for heroes of one job or camp. */
  bonus?: Lines;
  /** Stands in the cell's corner. */
  level: number;
  power: string;
  skills: readonly FuwenSkillInfo[];
}

const { EQUIP_SUBTYPE_SHENQI, EQUIP_SUBTYPE_SHIPIN } = ItemConst;
const MOST_ATTRIBUTES = 4;
/**
 * In a suit these are the lines for 2, 3 and 4 pieces.
 */
const MOST_BONUSES = 3;

/**
 * `more` is spread last, so whatever a caller gives replaces the blanks.
 */
function line(attribute: Attribute, more: Partial<AttributeLine> = {}): AttributeLine {
  const { key } = attribute;
  return {
    icon: attributePicture(key),
    name: Attr.getKeyName(key),
    value: Attr.getListValue(attribute),
    extra: '',
    isOff: false,
    condition: '',
    ...more,
  };
}

const lines = (attributes: readonly Attribute[]) => attributes.slice(0, MOST_ATTRIBUTES).map((one) => line(one));

const casting = (value: string) => ` +${value}${Lang.getLang('(铸魂)')}`;

/** `args` of a piece that went through soul casting: from the fifth on, what each attribute has gained. */
const FIRST_GAIN = 4;
/**
 * Index in `args` of the percentage by which soul casting raises what a job gets.
 */
const JOB_FACTOR = 1;

/**
 * Index in `args` of what `castSkill` returns.
 */
const SKILL = 2;

/** The hero's skill that soul casting made stronger. */
export const castSkill = (item: GridData) =>
  item instanceof DataEquip && item.pos <= EQUIP_SUBTYPE_SHIPIN ? item.args[SKILL] : undefined;

/**
 * Gains are matched to attributes by position. Once a piece has `args`, each line shows a gain,
 * with 0 where the array is too short; pieces whose `pos` lies beyond `EQUIP_SUBTYPE_SHIPIN` show
 * none.
 */
function equipmentLines({ attr, args, pos }: DataEquip) {
  const hasGains = args.length > 0 && pos <= EQUIP_SUBTYPE_SHIPIN;
  return attr.slice(0, MOST_ATTRIBUTES).map((one, i) => {
    const gain = args[FIRST_GAIN + i] ?? 0;
    return line(one, { extra: hasGains ? casting(Attr.formatAttrValue(one.key, gain)) : '' });
  });
}

/** With how many pieces of the suit on the hero, if one wears it. */
function bonusOf(equip: DataEquip, worn?: number): Lines | undefined {
  // Only one bonus is told: a suit with an id goes before the job's attributes, and those before
  // the camp's.
  const [suit] = equip.suit;
  if (suit?.id) {
    const title = worn
      ? Lang.getLangArg('{1}（{2}/{3}）', [suit.name, worn, suit.num])
      : Lang.getLangArg('{1}（{2}件）', [suit.name, suit.num]);
    return {
      title,
      lines: suit.attr.slice(0, MOST_BONUSES).map((one, i) => {
        // The first attribute needs two pieces, the next three, and so on.
        const pieces = i + 2;
        // Only `undefined` means that nobody wears it, and then the lines carry no condition.
        if (worn === undefined) return line(one);
        return line(one, { isOff: worn < pieces, condition: Lang.getLangArg('({1}件激活)', [pieces]) });
      }),
    };
  }
  if (equip.jobAttr.length) {
    return {
      title: Lang.getLangArg('属性限定激活：{1}', [getJobStr(equip.job)]),
      lines: equip.jobAttr.slice(0, MOST_BONUSES).map((one) => {
        // The value counts hundredths of a percent and the factor whole percents: 1001 and 12 give
        // 120120 / 100000, thus 1.2012%. Multiplying by 10 before `Math.ceil` rounds up at the
        // fifth decimal, and a missing factor counts as 0.
        const gain = Math.ceil(one.value * (equip.args[JOB_FACTOR] ?? 0) * 10) / 100_000;
        return line(one, { extra: equip.args.length ? casting(`${gain}%`) : '' });
      }),
    };
  }
  if (!equip.campAttr.length) return undefined;
  return {
    title: Lang.getLangArg('阵营限定激活：{1}', [getCampStr(equip.camp)]),
    lines: equip.campAttr.slice(0, MOST_BONUSES).map((one) => line(one)),
  };
}

/**
 * Shared by the results, which spread it into a new object; its `skills` array is the same one
 * each time and must not be changed.
 */
const nothing: ItemDetails = { description: '', level: 0, power: '', skills: [] };

/**
 * `worn` matters for equipment alone, where it goes on to `bonusOf`.
 */
export function detailsOf(item: GridData, worn?: number): ItemDetails {
  if (item instanceof DataEquip) {
    const title = item.pos === EQUIP_SUBTYPE_SHENQI ? '宝物属性' : '装备属性';
    const attributes = { title, lines: equipmentLines(item) };
    return { ...nothing, power: item.zhanli, attributes, bonus: bonusOf(item, worn) };
  }
  if (item instanceof DataYuPei) {
    const { attrs, job, jobAttrs, lv } = item;
    const attributes = { title: '装备属性', lines: lines(attrs) };
    const title = Lang.getLangArg('职业限定激活：{1}', [getJobStr(job)]);
    // Cut to three here, since `lines` by itself would let four through.
    const bonus = jobAttrs.length ? { title, lines: lines(jobAttrs.slice(0, MOST_BONUSES)) } : undefined;
    return { ...nothing, level: lv, attributes, bonus };
  }
  if (item instanceof DataFuwen) {
    const { attrs, zhandouli, lv, skills } = item;
    return { ...nothing, level: lv, power: zhandouli, attributes: { title: '兵符属性', lines: lines(attrs) }, skills };
  }
  if (item instanceof DataQiling) return spiritDetails(item);
  // Kinds without a branch of their own end here with their description. Below this line the item
  // may hold a spirit or a gem, and the spirit goes first.
  if (!(item instanceof DataItem)) return { ...nothing, description: item.desc2 };
  const [spirit] = item.qilingItem;
  const [gem] = item.gem;
  if (spirit) return spiritDetails(spirit);
  if (gem) return { ...nothing, attributes: { title: '宝石属性', lines: lines(gem.attrs) } };
  return { ...nothing, description: item.desc2 };
}

/**
 * Serves a spirit that is an item itself as well as one inside a `DataItem`.
 */
const spiritDetails = ({ lv, attrs }: { lv: number; attrs: readonly Attribute[] }): ItemDetails => ({
  ...nothing,
  level: lv,
  attributes: { title: '器灵属性', lines: lines(attrs) },
});
