// What has happened to the player's ships, and to those that he has gone after.
import { type Player, state } from '../kit';

export const LogType = {
  ARRIVED: 1,
  ARRIVED_ROBBED: 2,
  WON: 3,
  REPELLED: 4,
  LOST: 5,
  HELD: 6,
  ESCORTED: 7,
} as const;

export interface Entry {
  type: number;
  time: number;
  quality: number;
  /** Of the ship. */
  id: number;
  /** What it has brought. */
  text?: string;
  /** The other player; nobody once he has paid for it. */
  uuid?: string;
  isAvenged?: boolean;
}
const MOST = 30;
/** What the player has done himself is no news to him. */
const news: readonly number[] = [LogType.ARRIVED, LogType.ARRIVED_ROBBED, LogType.LOST, LogType.HELD];

export const log = state('grainLog', () => ({ entries: [] as Entry[], hasNews: false }));

/** The latest one stands first, whenever it was heard of. */
export function record(player: Player, entry: Entry) {
  const mine = log(player);
  mine.entries = [entry, ...mine.entries].toSorted((a, b) => b.time - a.time).slice(0, MOST);
  mine.hasNews ||= news.includes(entry.type);
}

/** Whom the player may still call to account, for a ship of that quality. */
export const openScore = (player: Player, uuid: string, quality: number) =>
  log(player).entries.find(
    (one) => one.type === LogType.LOST && one.uuid === uuid && one.quality === quality && !one.isAvenged,
  );
