import { isNewcomer, type Player, state } from '../kit';

const RENAMING = 100;

export const naming = state('naming', (player) => ({ isNamed: !isNewcomer(player) }));
export const hasName = (player: Player) => naming(player).isNamed;

/** The first name is free. */
export const priceOf = (player: Player) => (hasName(player) ? RENAMING : 0);
