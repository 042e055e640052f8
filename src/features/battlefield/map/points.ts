import type { BattlefieldPointInfo } from '../../../net/records';

/** Leaders come again after they were beaten, and can be swept. */
const LEADER = 2;

/** -1 sweeps are as many as the player likes. */
export const hasSweeps = (left: number) => left !== 0;

/** How it stands with an enemy: still ahead, the next one to fight, beaten and to be swept, or only beaten. */
export type PointState = 'ahead' | 'next' | 'sweepable' | 'over';

/** `nextId` is 0 when all are beaten. */
export function stateOf(
  { id, monsterType, canSaodangCnt }: Pick<BattlefieldPointInfo, 'id' | 'monsterType' | 'canSaodangCnt'>,
  nextId: number,
): PointState {
  if (id === nextId) return 'next';
  if (nextId && id > nextId) return 'ahead';
  return monsterType === LEADER && hasSweeps(canSaodangCnt) ? 'sweepable' : 'over';
}
