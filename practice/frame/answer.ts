import type { Senders } from '../../src/net/generated/senders';
import type { Player } from './Player';

export type Answers = { [K in keyof Senders]?: (player: Player, ...fields: Parameters<Senders[K]>) => void };

const all = new Map<string, (player: Player, ...fields: never[]) => void>();

/**
 * What the server does when a client asks: `answer({ CG_SHOP_QUERY(player, shopType) { ... } })`. `isAllowed` says no to
 * whoever may not ask at all.
 */
export function answer(answers: Answers, isAllowed: (player: Player) => boolean = () => true) {
  for (const [name, run] of Object.entries<(player: Player, ...fields: never[]) => void>(answers)) {
    if (all.has(name)) throw new Error(`${name} has two answers`);
    all.set(name, (player, ...fields) => {
      if (isAllowed(player)) run(player, ...fields);
    });
  }
}

export const answerTo = (name: string) => all.get(name);
