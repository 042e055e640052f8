import { Attr, type Attribute } from '../../data/Attr';

const { ATK, HP, DEF_SHOW, SPEED, ATK_RATE, DEF_RATE, HP_RATE, SPEED_RATE, WS_ATK, WS_ATK_RATE } = Attr;

const whole = (value: number) => String(Math.round(value));
const percent = (digits: number) => (value: number) => `${(value / 100).toFixed(digits)}%`;

/** Always there, in this order. */
const usual = [
  ...[ATK, HP, DEF_SHOW, SPEED].map((key) => ({ key, write: whole })),
  ...[ATK_RATE, DEF_RATE, HP_RATE, SPEED_RATE].map((key) => ({ key, write: percent(1) })),
];
/** Only for those who have them. */
const rare = [
  { key: WS_ATK, write: whole },
  { key: WS_ATK_RATE, write: percent(2) },
];

/** What all beasts give together, as players read it. */
export function totalsOf(attributes: readonly Attribute[]) {
  const values = new Map(attributes.map(({ key, value }) => [key, value]));
  return [...usual, ...rare.filter(({ key }) => values.has(key))].map(({ key, write }) => ({
    key,
    name: usual.some((line) => line.key === key) ? Attr.getKeyName(key) : Attr.getAttrNameByKey(key),
    value: write(values.get(key) ?? 0),
  }));
}
