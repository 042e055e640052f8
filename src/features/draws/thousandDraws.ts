import type { ThousandDraws } from '../../gamekit/draws/drawSources';

/** With fewer draws left, it is time to put a group aside. */
const FEW = 500;

/** What drawing again comes to. The hint is given once. */
export function drawAgain({ saved, leftCnt }: ThousandDraws, isHinted: boolean): 'draw' | 'keep' | 'hint' {
  if (saved) return 'draw';
  if (!leftCnt) return 'keep';
  return leftCnt <= FEW && !isHinted ? 'hint' : 'draw';
}

export const HINT = '您如有中意的武将，可以先存储在队列中备选，最后在三个备选武将组中选取最中意的武将组。';

/** Asked before a group is put aside. */
export const questionBefore = ({ saved, leftCnt }: ThousandDraws) =>
  saved === 2 && leftCnt
    ? '选定三组武将后，剩余招将次数将不可用，您确定要选定该组武将吗？'
    : '每个队列只能暂存一组武将且不能更改，您确定要选定该组武将吗？';
