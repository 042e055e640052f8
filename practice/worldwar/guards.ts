import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import type { Team } from '../fight';
import { rivals } from '../fight/rivals';
import { type Player, role } from '../kit';
import { cities } from './cities';

const SEED = 9100;

/** Who defends a city: as strong as the player at the edge of the land, and stronger towards the palace. */
export function guardsOf(player: Player, id: number): Team {
  const { name, ring, type } = cities[id];
  const lv = Math.max(1, role(player).lv - 12 + 4 * ring);
  const isLed = type === BuildType.BOSS || type === BuildType.FINALBOSS;
  return rivals(name, SEED + id, {
    lv,
    star: 4 + ring,
    quality: Math.min(6, ring),
    count: ring === 1 ? 4 : isLed ? 3 : 5,
    boss: isLed ? 2 + ring / 2 : undefined,
  });
}
