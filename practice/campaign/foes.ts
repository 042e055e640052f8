// Who holds the stages of the campaign, and what they leave behind. `npm run hour` shows how new players get on with them.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { Team } from '../fight';
import { rivals } from '../fight/rivals';
import { ORE } from '../heroes/strengthening';
import type { Goods } from '../kit';
import { chapterOf, GEAR, gearOf } from './stages';

/** They strike hard and fall fast: no fight is long. */
const LIFE = 0.38;
const FORCE = 1.7;
/** The first ones are few, and weak: nobody has many heroes yet. */
const strengthOf = (stage: number) => Math.min(1, 0.15 + 0.08 * stage);
/** Every attack costs them some men, up to a point: nobody stands before the same gate for ever. */
const wornOut = (attacks: number) => Math.max(0.5, 1 - 0.06 * attacks);
/** Whoever comes too early to one of these loses, and sees by how much. */
const hasWarlord = (stage: number) => stage % 5 === 0;
/** Equal numbers are equal chances: whoever is weaker in life and force still has his armour, and a warlord has more life. */
const shown = (power: number, strength: number, isLed: boolean) =>
  Math.round(power * 0.93 * strength ** 0.7 * (isLed ? 1.13 : 1));

const changed = (key: number, factor: number) => ({ key, value: Math.round(10_000 * (factor - 1)) });

/** `attacks` is how often the player has lost to them. */
export function foesOf(stage: number, attacks = 0): Team {
  const strength = strengthOf(stage) * wornOut(attacks);
  const isLed = hasWarlord(stage);
  const { heros, role } = rivals('黄巾渠帅', stage, {
    lv: Math.round(3 + 0.57 * stage),
    star: 3 + Math.floor(stage / 15),
    quality: Math.floor(stage / 40),
    count: Math.min(6, 1 + stage),
    boss: isLed ? 2 : undefined,
  });
  return {
    heros,
    bonus: [changed(AttrId.HP_RATE, strength * LIFE), changed(AttrId.ATK_RATE, strength * FORCE)],
    role: { ...role, zhandouli: shown(role?.zhandouli ?? 0, strength, isLed) },
  };
}

/** From this stage on there is equipment among the spoils: first a whole outfit, then one piece after another. */
export const FIRST_GEAR = 4;

/** What a won stage brings, once. */
export function spoilsOf(stage: number): Goods {
  const kinds = stage < FIRST_GEAR ? [] : stage > FIRST_GEAR ? [GEAR[stage % GEAR.length]] : GEAR;
  return {
    [ItemConst.ITEM_GOLD]: 2000 + 200 * stage,
    [ItemConst.ITEM_YINGHUN]: 300 + 40 * stage,
    [ItemConst.ITEM_EXP]: 2000 + 300 * stage,
    ...(kinds.length && { [ORE]: 4 + stage }),
    ...Object.fromEntries(kinds.map((kind) => [gearOf(kind, chapterOf(stage)), 1])),
  };
}
