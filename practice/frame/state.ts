import type { Player } from './Player';

/**
 * A family's part of a player's state, made when it is first asked for:
 *
 *     const shop = state('shop', () => ({ goods: someGoods(7) }));
 *     shop(player).goods
 *
 * Plain data only: it may be kept in a file.
 */
export const state =
  <T extends object>(family: string, start: (player: Player) => T) =>
  (player: Player): T => {
    player.saved[family] ??= start(player);
    return player.saved[family] as T;
  };
