import type { HangUpBagEntry } from '../home/draws';

export const PARTY = 5;
const COUNT = 5;
/** So long an expedition lasts. */
const g_totalTime = 600_000;

export interface HangUpMissionState {
  /** When it began; 0 while nobody is away. */
  time: number;
  /** Its reward was taken once, which opens the next one. */
  isPass: boolean;
  /** Who is away, by their ids. */
  party: readonly number[];
}

export const missions = (): HangUpMissionState[] =>
  Array.from({ length: COUNT }, () => ({ time: 0, isPass: false, party: [] }));

export const missionCost = (index: number) => (index + 1) * 1000;

/** Milliseconds until they are back; 0 when they are. */
export const leftOf = ({ time }: HangUpMissionState, now: number) => Math.max(0, time + g_totalTime - now);

type MissionPhase = 'closed' | 'open' | 'away' | 'back';

/** The clock decides, not what was shown last. */
export function phaseOf(all: readonly HangUpMissionState[], index: number, now: number): MissionPhase {
  const mission = all[index];
  if (mission.time) return leftOf(mission, now) ? 'away' : 'back';
  return index && !all[index - 1].isPass ? 'closed' : 'open';
}

/** He gets ready, if there is still a place. His other copies stay at home. */
export function join(party: number[], hero: HangUpBagEntry) {
  if (party.length === PARTY || hero.isDis) return;
  hero.isDis = true;
  party.push(hero.id);
}

/** Exactly these are at home again. */
export function comeHome(bag: readonly HangUpBagEntry[], party: readonly number[]) {
  for (const hero of bag) if (party.includes(hero.id)) hero.isDis = false;
}
