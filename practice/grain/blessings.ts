// Everybody on the river makes offerings at two altars. What they reach together blesses all of them until midnight.
import { DAY } from '../../src/base/durations';
import { day, type Player } from '../kit';

/** By altar and step. */
export const Blessing = {
  ARMOUR: [1, 0],
  FREIGHT: [1, 1],
  TRIP: [1, 2],
  BLADES: [2, 0],
  LOOT: [2, 1],
  RAIDS: [2, 2],
} as const;
type Blessing = (typeof Blessing)[keyof typeof Blessing];

/** What is hit so much more or less by, and by how much loads grow. */
export const STRONGER = 1.3;
export const WEAKER = 0.7;
export const MORE = 0.2;

export const steps = [200, 500, 1000];
export const CAP = 1000;
/** What others have given by midnight. */
const OTHERS = 600;

export const given = day.state('grainAltars', () => ({ counts: {} as Record<number, number>, made: 0 }));

export const progressOf = (player: Player, altar: number) =>
  Math.floor((OTHERS * (DAY - day(player).left)) / DAY) + (given(player).counts[altar] ?? 0);
export const isBlessed = (player: Player, [altar, step]: Blessing) => progressOf(player, altar) >= steps[step];
