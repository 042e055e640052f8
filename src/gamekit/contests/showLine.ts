import type { Label } from '../../engine/text/Label';
import { numberFix } from '../../uikit/numbers';
import { Lang } from '../../uikit/panel';
import { type Placed, powerOf, showTeam } from './showTeam';

/** Fills a `teamLine`. */
export function showLine(
  line: { txtNo: Label; txtZdl: Label; team: Parameters<typeof showTeam>[0] },
  team: readonly Placed[] = [],
  index: number,
) {
  line.txtNo.rawText = Lang.getLangArg('第{1}队', [index + 1]);
  line.txtZdl.rawText = numberFix(powerOf(team));
  showTeam(line.team, team);
}
