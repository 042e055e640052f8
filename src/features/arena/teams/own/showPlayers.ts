import type { Node } from '../../../../engine/Node';
import type { Label } from '../../../../engine/text/Label';
import type { Head } from '../../../../gamekit/cells/Head';
import type { JjcCrossMemberInfo, RoleBaseInfo } from '../../../../net/records';
import { numberFix } from '../../../../uikit/numbers';
import type { ScrollViewRoll } from '../../../../uikit/scroll/ScrollViewRoll';
import { JJTeamRoleInfoPanel } from '../info/JJTeamRoleInfoPanel';

type Row = Node & { head: Head; txtName: Label; txtZdl: Label };

/** Fills a `playersScene`; `offer` does so with what can be said to somebody. */
export function showPlayers<R extends Row>(
  { empty, scroll }: { empty: Node; scroll: ScrollViewRoll<R> },
  players: readonly JjcCrossMemberInfo[],
  offer: (row: R, role: RoleBaseInfo) => void,
) {
  empty.visible = !players.length;
  scroll.show(players, (row, { roleBase }) => {
    row.head.setRole(roleBase);
    row.head.on('tap', row.head, () => JJTeamRoleInfoPanel.instance.show(roleBase, false, false));
    row.txtName.rawText = roleBase.name;
    row.txtZdl.rawText = numberFix(roleBase.zhandouli);
    offer(row, roleBase);
  });
}
