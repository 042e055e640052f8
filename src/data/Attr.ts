import { Global } from '../base/Global';
import { Lang } from '../base/Lang';
import { AttrId, attrName, flindorName, mianyiList, noDescList, percentageList } from './attributes';

export interface Attribute {
  key: number;
  value: number;
}

/** What a list of attributes says of one of them. */
export const valueIn = (attributes: readonly Attribute[], wanted: number) =>
  attributes.find(({ key }) => key === wanted)?.value ?? 0;

/** Hundredths of a percent as text. */
export const toPercent = (value: number) => (value === 0 ? '0' : `${value / 100}%`);

/** An attribute's name, then what stands for its value; nothing for those that are not meant to be seen. */
function line({ key, value }: Attribute, sign: string) {
  if (!attrName[key]) return '';
  return `${Attr.getAttrNameByKey(key)}  ${noDescList.has(key) ? '' : sign + Attr.formatAttrValue(key, value)}`;
}

/** Names and values of attributes as players read them, and the attributes themselves: `Attr.ATK`. */
export const Attr = {
  ...AttrId,
  attrName,
  flindorName,
  percentageList,
  noDescList,
  mianyiList,

  getAttrNameByKey(key: number): string {
    const name = (Global.isTamrik() && flindorName[key]) || attrName[key];
    return name ? Lang.getLang(name) : '';
  },

  getAttrName: (attribute: Attribute) => Attr.getAttrNameByKey(attribute.key),

  /** The name that holds in every edition. */
  getKeyName: (key: number) => Lang.getLang(attrName[key] ?? ''),

  /** Without its sign. */
  formatAttrValue(key: number, value: number) {
    const size = Math.abs(value);
    return percentageList.has(key) ? toPercent(size) : String(size);
  },

  getAttrValue: ({ key, value }: Attribute) => Attr.formatAttrValue(key, value),

  /** In a list of attributes: immunities have no value. */
  getListValue: (attribute: Attribute) => (mianyiList.has(attribute.key) ? '' : Attr.getAttrValue(attribute)),

  /** What it adds: "+120", and again nothing for immunities. */
  getGain(attribute: Attribute) {
    const value = Attr.getListValue(attribute);
    return value && `+${value}`;
  },

  /** The sign stands in front of the whole line: "+攻击  1200". */
  toString(attribute: Attribute) {
    const text = line(attribute, '');
    if (!text || noDescList.has(attribute.key)) return text;
    return (attribute.value > 0 ? '+' : '-') + text;
  },

  /** The sign stands in front of the value: "攻击  +1200". */
  toString2: (attribute: Attribute, plus = '+', minus = '-') => line(attribute, attribute.value > 0 ? plus : minus),
};
