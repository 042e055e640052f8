// What could be done in the hall of heroes now: a red dot at each of its tabs, and at the house.
import { System } from '../../src/data/System';
import { follow, type Player } from '../kit';
import { dotAt } from '../notices';

/** The bits of the message. */
export const News = { STATUE: 1, RESONANCE: 2, PATTERNS: 3, CURIOS: 9 } as const;

const all = new Map<number, (player: Player) => boolean>();
export const newsOf = (bit: (typeof News)[keyof typeof News], hasNews: (player: Player) => boolean) =>
  all.set(bit, hasNews);

const bitsOf = (player: Player) =>
  [...all].reduce((bits, [bit, hasNews]) => bits | (Number(hasNews(player)) << bit), 0);

follow(bitsOf, (player, dots) => player.send.GC_VALHALLA_RED_FLAG({ dots }));
dotAt(System.HALL_OF_HEROES, (player) => bitsOf(player) > 0);
