// The arenas across servers share some messages, which say first which of them is meant.
import type { ArenaKind } from '../../src/data/ArenaKind';
import type { Senders } from '../../src/net/generated/senders';
import { answer, type Player } from '../kit';

type Shared =
  | 'CG_JJC_CROSS_QUERY'
  | 'CG_JJC_CROSS_REWARD_QUERY'
  | 'CG_JJC_CROSS_TARGET_FIND'
  | 'CG_JJC_CROSS_TARGET_DETAIL'
  | 'CG_JJC_CROSS_RECORD_QUERY'
  | 'CG_JJC_CROSS_RECORD_QUERY_LIST';
type Rest<F extends (...fields: never[]) => unknown> = Parameters<F> extends [unknown, ...infer R] ? R : never;
type Answers = { [K in Shared]: (player: Player, ...fields: Rest<Senders[K]>) => void };

const kinds = new Map<number, Answers>();

/** What one arena answers: `answerFor(ArenaKind.SINGLE, { CG_JJC_CROSS_QUERY(player, isLastSeason) { ... }, ... })` */
export const answerFor = (kind: ArenaKind, answers: Answers) => kinds.set(kind, answers);

answer({
  CG_JJC_CROSS_QUERY: (player, kind, isLastSeason) => kinds.get(kind)?.CG_JJC_CROSS_QUERY(player, isLastSeason),
  CG_JJC_CROSS_REWARD_QUERY: (player, kind, flag) => kinds.get(kind)?.CG_JJC_CROSS_REWARD_QUERY(player, flag),
  CG_JJC_CROSS_TARGET_FIND: (player, kind) => kinds.get(kind)?.CG_JJC_CROSS_TARGET_FIND(player),
  CG_JJC_CROSS_TARGET_DETAIL: (player, kind, uuid) => kinds.get(kind)?.CG_JJC_CROSS_TARGET_DETAIL(player, uuid),
  CG_JJC_CROSS_RECORD_QUERY: (player, kind) => kinds.get(kind)?.CG_JJC_CROSS_RECORD_QUERY(player),
  CG_JJC_CROSS_RECORD_QUERY_LIST: (player, kind, id) => kinds.get(kind)?.CG_JJC_CROSS_RECORD_QUERY_LIST(player, id),
});
