import { HOUR } from '../../../base/durations';
import type { KingBattleInfo } from '../../../net/records';

type Told = Pick<KingBattleInfo, 'score' | 'maxScore' | 'cacheScore'>;

/** Whoever has all points of his rank fights for the next one. */
export const isProving = ({ score, maxScore }: Told) => maxScore > 0 && score >= maxScore;

/** How full the bar is and, behind it, how full it was. At the top there is nothing to fill. */
export function scoreBar({ score, maxScore, cacheScore }: Told) {
  const share = (points: number) => (maxScore > 0 ? Math.min(points, maxScore) / maxScore : 0);
  return { now: share(score), before: share(cacheScore), text: maxScore > 0 ? `${score}/${maxScore}` : String(score) };
}

/** What has become of each of the three fights for the next rank: won, lost, or nothing yet. */
export const boutsOf = ({ upgradeResults }: Pick<KingBattleInfo, 'upgradeResults'>) =>
  [0, 1, 2].map((i) => (i < upgradeResults.length ? upgradeResults[i] === 1 : undefined));

const WORTH_TAKING = 4 * HOUR;
/** The chest calls after some hours, if there is anything in it. */
export const isChestReady = (seconds: number, count: number) => seconds >= WORTH_TAKING && count > 0;
