// Whatever strengthens heroes comes together here, as the few attributes that fights reckon with.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';

const { ATK, DEF, HP, SPEED, ATK_RATE, DEF_RATE, HP_RATE, SPEED_RATE } = AttrId;
export const PERCENT = 10_000;

/** Armour has several names, by where it comes from. */
const otherNames: Readonly<Record<number, number>> = {
  [AttrId.DEF_SHOW]: DEF,
  [AttrId.DEF_PET_SOUL]: DEF,
  [AttrId.DEF_SHENBING_SOUL]: DEF,
};
/** As fights know it. */
export const fought = ({ key, value }: AttrInfo): AttrInfo => ({ key: otherNames[key] ?? key, value });

/** Whether it belongs to great skills alone. */
export const isPeerless = ({ key }: AttrInfo) => key >= AttrId.WS_ATK && key <= AttrId.WS_BAOJI_HURT_RATE;

/** Percentages, and what they lift. */
export const lifts = [
  [ATK_RATE, ATK],
  [DEF_RATE, DEF],
  [HP_RATE, HP],
  [SPEED_RATE, SPEED],
] as const;

function sumOf(all: readonly (readonly AttrInfo[])[]) {
  const sum = new Map<number, number>();
  for (const some of all) for (const { key, value } of some) sum.set(key, (sum.get(key) ?? 0) + value);
  return sum;
}
function listOf(sum: ReadonlyMap<number, number>) {
  const all: AttrInfo[] = [];
  for (const [key, value] of sum) if (value) all.push({ key, value });
  return all;
}

/** What several things give together, without what is nothing. */
export const together = (...all: (readonly AttrInfo[])[]) => listOf(sumOf(all));

/** The same as fights reckon with it: what a percentage promises comes on top of everything else. */
export function settled(...all: (readonly AttrInfo[])[]): AttrInfo[] {
  const sum = sumOf(all);
  for (const [rate, key] of lifts) {
    const share = sum.get(rate);
    if (!share) continue;
    sum.delete(rate);
    sum.set(key, Math.round((sum.get(key) ?? 0) * (1 + share / PERCENT)));
  }
  return listOf(sum);
}

// What makes equipment itself better

const { EQUIP_ATK_RATE, EQUIP_HP_RATE } = AttrId;
const { SHENBING_WEAPON_ATK_RATE, SHENBING_CLOTH_HP_RATE, SHENBING_SHOES_HP_RATE, SHENBING_SHIPING_ATK_RATE } = AttrId;
const ofAttribute: Readonly<Record<number, number>> = { [ATK]: EQUIP_ATK_RATE, [HP]: EQUIP_HP_RATE };
/** By the places on the body, from 1. */
const ofPlace = [SHENBING_WEAPON_ATK_RATE, SHENBING_CLOTH_HP_RATE, SHENBING_SHOES_HP_RATE, SHENBING_SHIPING_ATK_RATE];
const ofGear: readonly number[] = [EQUIP_ATK_RATE, EQUIP_HP_RATE, ...ofPlace];

export const liftsGear = ({ key }: AttrInfo) => ofGear.includes(key);

/** What a piece gives in its place. `rates` are all that lift equipment. */
export function lifted(place: number, own: readonly AttrInfo[], rates: readonly AttrInfo[]): AttrInfo[] {
  return own.map(({ key, value }) => {
    const names = [ofAttribute[key], ofPlace[place - 1]];
    const share = rates.reduce((sum, rate) => (names.includes(rate.key) ? sum + rate.value : sum), 0);
    return { key, value: Math.round(value * (1 + share / PERCENT)) };
  });
}
