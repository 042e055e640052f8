// A season of the guilds' battle: they sign up, fight in the league, and the sixteen best until one is left.
import { DAY, HOUR } from '../../src/base/durations';
import { playersIn } from '../guild/guild';
import { type Player, seasons } from '../kit';

/** The stages of the final are 1 to 4; then its winner is celebrated. */
export const Phase = { SIGN_UP: -2, LEAGUE: -1, REST: 0, FINAL: 1, LAST: 4, OVER: 5 } as const;

export const battle = seasons('guildBattle', {
  about: 'the battle of the guilds: sign-up, league, rest, the four stages of the final, and a day of honour',
  rivals: playersIn,
  phases: [
    { phase: Phase.SIGN_UP, lasts: DAY },
    { phase: Phase.LEAGUE, lasts: 3.5 * DAY },
    { phase: Phase.REST, lasts: 0.5 * DAY },
    ...[1, 2, 3].map((phase) => ({ phase, lasts: 6 * HOUR })),
    { phase: Phase.LAST, lasts: 6 * HOUR },
    { phase: Phase.OVER, lasts: DAY },
  ],
});

/** How a guild stands is kept by one of those who play in it: the first who is in this season. */
export const keeperOf = (player: Player) => playersIn(player).find((one) => battle.isSame(player, one)) ?? player;
