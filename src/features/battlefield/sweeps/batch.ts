import type { BattlefieldSweepInfo } from '../../../net/records';
import { hasSweeps } from '../map/points';

type Sweep = Pick<BattlefieldSweepInfo, 'battleID' | 'canSaodangCnt' | 'isCanSaodang'>;

export const canSweep = ({ isCanSaodang, canSaodangCnt }: Sweep) => isCanSaodang > 0 && hasSweeps(canSaodangCnt);

/** Those that were beaten come first, the last one of them before the others. */
export const inOrder = <S extends Sweep>(points: readonly S[]) => [
  ...points.filter(({ isCanSaodang }) => isCanSaodang).toSorted((a, b) => b.battleID - a.battleID),
  ...points.filter(({ isCanSaodang }) => !isCanSaodang).toSorted((a, b) => a.battleID - b.battleID),
];
