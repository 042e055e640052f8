// What the server keeps of a player's beasts, and which of them fights along.
import { DAY, HOUR } from '../../src/base/durations';
import type { Team } from '../fight/fighters';
import { isNewcomer, type Player, seconds, state } from '../kit';
import { BEASTS, beastAt, effectsAt, type Grown, roarAt } from './beasts';
import { skinAt } from './skins';

export const FOR_GOOD = -1;

/** One may level, star up and feed; the next one has to break through; the last one has graduated. */
const grown: Readonly<Record<number, Grown>> = {
  2: { lv: 27, star: 5, meals: 0 },
  3: { lv: 30, star: 3, meals: 0 },
  5: { lv: 100, star: 12, meals: 6 },
};

export const pets = state('pets', (player) => {
  const isNew = isNewcomer(player);
  return {
    awake: (isNew ? {} : structuredClone(grown)) as Record<number, Grown>,
    /** When each skin ends, in seconds; -1 is never. */
    skins: (isNew ? {} : { 101: FOR_GOOD, 102: seconds() + DAY + 2 * HOUR }) as Record<number, number>,
    /** The one in use, 0 for none. */
    skin: 0,
    /** How many have been used. */
    crystals: isNew ? 0 : 4,
    /** Who fights along, by the kind of battle. */
    fighting: {} as Record<number, number>,
  };
});

/** What has run out is gone. */
export function skinsOf(player: Player) {
  const mine = pets(player);
  for (const [id, end] of Object.entries(mine.skins)) {
    if (end === FOR_GOOD || end > seconds()) continue;
    delete mine.skins[Number(id)];
    if (mine.skin === Number(id)) mine.skin = 0;
  }
  return mine.skins;
}
export function skinInUse(player: Player) {
  skinsOf(player);
  return pets(player).skin;
}

/** Until the player has chosen, the one that has grown furthest. 0 for none. */
export function fightingPet(player: Player, type: number) {
  const { awake, fighting } = pets(player);
  const grownBy = (id: number) => 100 * awake[id].star + awake[id].lv;
  return fighting[type] ?? BEASTS.filter((id) => awake[id]).sort((a, b) => grownBy(b) - grownBy(a))[0] ?? 0;
}

/** As others see it, and what it does for those beside whom it fights. */
export const fightingBody = (player: Player, type: number) => beastBeside(player, type).beast;
export function beastBeside(player: Player, type: number): Pick<Team, 'beast' | 'roar' | 'effects'> {
  const id = fightingPet(player, type);
  const beast = beastAt(id);
  const grown = pets(player).awake[id];
  if (!beast || !grown) return {};
  const body = skinAt(skinInUse(player))?.body ?? beast.body;
  return { beast: body, roar: roarAt(grown.lv), effects: effectsAt(grown) };
}
