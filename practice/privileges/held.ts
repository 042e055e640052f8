import type { Panel } from '../../src/data/Panel';
import { type Player, state } from '../kit';

/** What the player has bought for good, and the days on which each has brought something last. */
export const privileges = state('privileges', () => ({
  bought: [] as Panel[],
  taken: {} as Record<number, number>,
}));

/** By the panel id of the page that sells it: `holds(player, Panel.SUPREME_CARD)` */
export const holds = (player: Player, card: Panel) => privileges(player).bought.includes(card);
