// When the best of the ladder meet: until noon they are cheered for, and in the evening one of them is left.
import { DAY, HOUR, MINUTE } from '../../../src/base/durations';
import { type Player, seasons } from '../../kit';
import { ladderSeason, whenTurned } from '../ladder';

export const Stage = { BEFORE: 0, CHEERS: 1, FIRST: 2, FINAL: 8, OVER: 9 } as const;
/** Of each stage in which they fight. */
export const Phase = { LINEUPS: 1, BETS: 2, FIGHTS: 3, RESULTS: 4 } as const;

interface Moment {
  stage: number;
  /** One of `Phase`, or 0. */
  phase: number;
}

export const stageNames = ['尚未开启', '备战期', '128强', '64强', '32强', '16强', '8强', '4强', '决赛', '活动结束'];

const lengths = [15, 30, 15, 15];
const fought = stageNames.slice(Stage.FIRST, Stage.OVER).flatMap((_, i) =>
  lengths.map((minutes, phase) => ({
    phase: { stage: Stage.FIRST + i, phase: phase + 1 },
    lasts: minutes * MINUTE,
  })),
);
const evening = DAY - 12 * HOUR - fought.reduce((sum, { lasts }) => sum + lasts, 0);
const timetable: readonly { phase: Moment; lasts: number }[] = [
  { phase: { stage: Stage.BEFORE, phase: 0 }, lasts: 6 * DAY },
  { phase: { stage: Stage.CHEERS, phase: 0 }, lasts: 12 * HOUR },
  ...fought,
  { phase: { stage: Stage.OVER, phase: 0 }, lasts: evening },
];

const hearing: ((player: Player, moment: Moment) => void)[] = [];
/** Runs when the tournament has gone on. Who was away for long may miss it: nothing may rely on it alone. */
export const whenReached = (run: (typeof hearing)[number]) => {
  hearing.push(run);
};

export const tournament = seasons<Moment>('tournament', {
  about: 'a phase of the tournament of the king war',
  phases: timetable.map(({ phase, lasts }) => ({
    phase,
    lasts,
    begins(player: Player) {
      for (const run of hearing) run(player, phase);
    },
  })),
});

// The ladder may have been closed before its time.
whenTurned((player) => {
  const { phase, left } = ladderSeason(player);
  // For whoever comes back it closed at its time, long ago.
  const isClosed = phase === 'rest' && left > 0;
  if (isClosed && nowIn(player).stage === Stage.BEFORE) tournament.hurry(player);
});

/** How far it has come, and the seconds until it goes on. */
export function nowIn(player: Player) {
  const { phase, left } = tournament(player);
  return { ...(phase ?? timetable[0].phase), left };
}

const placeOf = (stage: number, phase = -1) =>
  timetable.findIndex((one) => one.phase.stage === stage && (phase < 0 || one.phase.phase === phase));

/** In how many seconds a stage begins; less than 0 if it has begun. */
export function timeUntil(player: Player, stage: number): number {
  const { left, ...now } = nowIn(player);
  const next = placeOf(now.stage, now.phase) + 1;
  const wanted = stage > Stage.OVER ? timetable.length : placeOf(stage);
  const between = timetable.slice(Math.min(next, wanted), Math.max(next, wanted));
  const seconds = between.reduce((sum, { lasts }) => sum + lasts, 0);
  return left + (wanted < next ? -seconds : seconds);
}

/** In how many seconds the next tournament begins. */
export function timeUntilNext(player: Player): number {
  const { stage } = nowIn(player);
  return stage === Stage.BEFORE
    ? timeUntil(player, Stage.CHEERS)
    : timeUntil(player, Stage.OVER + 1) + timetable[0].lasts;
}

/** As clients hear of it. Behind the last stage there is nothing to wait for but the next tournament. */
export function toldNow(player: Player) {
  const { stage, phase, left } = nowIn(player);
  return { state: stage, phase, leftTime: stage === Stage.OVER ? timeUntilNext(player) : left };
}

/** The fights of a stage can be seen. */
export function isFought(player: Player, stage: number) {
  const now = nowIn(player);
  return stage < now.stage || (stage === now.stage && now.phase >= Phase.FIGHTS);
}
/** Everybody knows who has won them. */
export function isDecided(player: Player, stage: number) {
  const now = nowIn(player);
  return stage < now.stage || (stage === now.stage && now.phase === Phase.RESULTS);
}
