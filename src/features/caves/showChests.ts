import type { ProgressBar } from '../../engine/controls/ProgressBar';
import type { Label } from '../../engine/text/Label';
import type { CaveBoxCountInfo } from '../../net/records';

interface Chests {
  txtReward1: Label;
  imgBar1: ProgressBar;
  txtReward2: Label;
  imgBar2: ProgressBar;
}

/** How much of both chests the player has found. */
export function showChests(ui: Chests, boxes: readonly CaveBoxCountInfo[]) {
  const bars = [
    [ui.txtReward1, ui.imgBar1],
    [ui.txtReward2, ui.imgBar2],
  ] as const;
  for (const [i, [text, bar]] of bars.entries()) {
    const { nowCnt, maxCnt } = boxes[i] ?? { nowCnt: 0, maxCnt: 0 };
    text.rawText = `${nowCnt}/${maxCnt}`;
    bar.value = maxCnt ? Math.min(nowCnt / maxCnt, 1) : 0;
  }
}
