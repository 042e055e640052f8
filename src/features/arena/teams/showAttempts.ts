import type { Owner } from '../../../engine/owner';
import type { Label } from '../../../engine/text/Label';
import { countdown } from '../../../uikit/countdown';
import { Lang } from '../../../uikit/panel';
import { MyTeam } from './MyTeam';

/** How often the player's team can still attack. `showNext` hears the seconds until it can once more. */
export function showAttempts(owner: Owner, line: Label, showNext = (_left: number) => {}) {
  const show = (left: number) => {
    line.rawText = Lang.fill('挑战次数：{1}', [MyTeam.attempts]);
    showNext(left);
  };
  countdown(owner, 'attempts', MyTeam.nextAttempt, show, () => {});
}
