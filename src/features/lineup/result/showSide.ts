import type { Label } from '../../../engine/text/Label';
import type { Head } from '../../../gamekit/cells/Head';
import type { Points } from '../../../gamekit/fights/outcome';
import { roleName } from '../../../uikit/names';
import { Lang, type RoleBaseInfo } from '../../../uikit/panel';
import { gainOnDark, lossOnDark } from './colours';

/** With the level at its corner. */
export function showHead(head: Head, role: RoleBaseInfo) {
  head.setRole(role);
}

export function showSide(head: Head, name: Label, role: RoleBaseInfo) {
  showHead(head, role);
  name.rawText = roleName(role);
}

/** "1112（+31）" or "1081（-31）" */
export function showPoints(score: Label, points?: Points) {
  const [now, change] = points ?? [0, 0];
  score.rawText = points ? Lang.fill('{1}（{2}）', [now, `${change > 0 ? '+' : ''}${change}`]) : '';
  score.color = change > 0 ? gainOnDark : lossOnDark;
}
