import type { Senders } from '../../src/net/generated/senders';
import type { Player } from './Player';

type Answers = { [K in keyof Senders]?: (player: Player, ...fields: Parameters<Senders[K]>) => void };

const all = new Map<string, (player: Player, ...fields: never[]) => void>();

/** What the server does when a client asks: `answer({ CG_SHOP_QUERY(player, shopType) { ... } })` */
export function answer(answers: Answers) {
  for (const [name, run] of Object.entries(answers)) {
    if (all.has(name)) throw new Error(`${name} has two answers`);
    all.set(name, run);
  }
}

export const answerTo = (name: string) => all.get(name);
