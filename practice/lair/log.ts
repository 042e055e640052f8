// What has happened to the player's seats, and to those that he went after.
import { type Player, seconds, state } from '../kit';

export const LogType = {
  LOST: 1,
  HELD: 2,
  TAKEN: 3,
  REPELLED: 4,
  SETTLED: 5,
  AVENGED: 6,
  BEATEN_AGAIN: 7,
} as const;

interface Entry {
  type: number;
  time: number;
  /** The other player. */
  uuid: string;
  /** Of the city, and of where the player fell back to. */
  id: number;
  newId: number;
  isAvenged?: boolean;
}
const MOST = 30;
/** What the player has done himself is no news to him. */
const news: readonly number[] = [LogType.LOST, LogType.HELD];

export const log = state('lairLog', () => ({ entries: [] as Entry[], hasNews: false }));

export function record(player: Player, type: number, about: Partial<Entry>) {
  const mine = log(player);
  mine.entries = [{ type, time: seconds(), uuid: '', id: 0, newId: 0, ...about }, ...mine.entries].slice(0, MOST);
  mine.hasNews ||= news.includes(type);
}

/** The last time that somebody has driven the player out, and has not paid for it. */
export const openScore = (player: Player, uuid: string) =>
  log(player).entries.find((one) => one.type === LogType.LOST && one.uuid === uuid && !one.isAvenged);
