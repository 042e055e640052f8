import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import { switches } from '../frame/switches';

export const newcomers = switches('newcomers', {
  rich: {
    about:
      'Whoever logs in has played for long: heroes, money, everything open. Otherwise they begin at level 1, with a guide',
    value: true,
  },
});

const beginning = state('beginning', () => ({ isNew: !newcomers.rich }));

/** Whether the player has begun with nothing. That stays so, however far the way has led since. */
export const isNewcomer = (player: Player) => beginning(player).isNew;

/** Who began with nothing has everything from now on, if that is wanted. */
export function enrich(player: Player) {
  if (!newcomers.rich || !isNewcomer(player)) return;
  for (const family of Object.keys(player.saved)) if (family !== 'seed') delete player.saved[family];
}
