import type { UnionWarFinalRecordInfo, UnionWarFinalSideInfo } from '../../../../net/records';

const WON = 1;

const isThere = ({ bannerID }: UnionWarFinalSideInfo) => bannerID > 0;

/** Who has won a match, as far as anybody has, and in which order both stand below: the winner first. */
export function outcomeOf({ ourUnion, enemyUnion }: UnionWarFinalRecordInfo) {
  const winner = [ourUnion, enemyUnion].find(({ result }) => result === WON);
  const entrants = winner === enemyUnion ? [enemyUnion, ourUnion] : [ourUnion, enemyUnion];
  return { winner, entrants: entrants.map((side) => (isThere(side) ? side : undefined)) };
}
