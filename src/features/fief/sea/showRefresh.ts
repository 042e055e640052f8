import { clock } from '../../../engine/clock';
import type { Owner } from '../../../engine/owner';
import type { Label } from '../../../engine/text/Label';
import { countdown } from '../../../uikit/countdown';
import { Lang } from '../../../uikit/panel';
import { toDateTwo } from '../../../uikit/times';

/** Says when bandits come back. Nobody waits for those who are still there. */
export function showRefresh(owner: Owner, line: Label, end: number) {
  line.text = '';
  if (end <= clock.now) return;
  countdown(owner, line.name, end, (left) => {
    line.text = Lang.getLangArg('{1}后刷新', [toDateTwo(left)]);
  });
}
