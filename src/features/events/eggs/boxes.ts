import type { EggBoxInfo } from '../../../net/records';
import { Claim } from '../../../uikit/rewards';

/** So many have a place on the board. */
export const EGGS = 8;

/** The box that eggs are smashed for at the moment. `boxes` stand in their order. */
export function nextBox(boxes: readonly Pick<EggBoxInfo, 'flag' | 'maxCnt'>[], smashed: number) {
  const ready = boxes.find(({ flag }) => flag === Claim.READY);
  const last = boxes.at(-1);
  const open = last?.flag === Claim.TAKEN ? last : boxes.find(({ flag }) => flag < Claim.READY);
  const need = (ready ?? open)?.maxCnt ?? 0;
  return {
    need,
    isReady: !!ready && smashed >= need,
    share: need ? Math.min(1, smashed / need) : 0,
  };
}
