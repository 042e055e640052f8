// What the server keeps of a player's beasts, and which of them fights along.
import { DAY, HOUR } from '../../src/base/durations';
import { isNewcomer, type Player, seconds, state } from '../kit';
import { BEASTS, beastAt, type Grown } from './beasts';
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

/** Until the player has chosen, the first one that is awake. 0 for none. */
export function fightingPet(player: Player, type: number) {
  const { awake, fighting } = pets(player);
  return fighting[type] ?? BEASTS.find((id) => awake[id]) ?? 0;
}

/** As others see it. */
export function fightingBody(player: Player, type: number) {
  const beast = beastAt(fightingPet(player, type));
  return beast && (skinAt(skinInUse(player))?.body ?? beast.body);
}
