import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { RoleBaseInfo } from '../../net/records';
import { RoleData } from '../../uikit/panel';
import { showPlace } from '../../uikit/rewards';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Head } from '../cells/Head';
import { HeroInfoDialog } from '../dialogs/HeroInfoDialog';

type RowView = Node & {
  place: { ground: Image; medal: Image; number: Label };
  head: Head;
  txtName: Label;
  txtNote: Label;
  txtValue: Label;
};

/** Records of rankings have these, with fields of their own beside them. */
interface Ranked {
  rank: number;
  roleBase: RoleBaseInfo;
}

/** What stands beside the name, and below it. */
interface Columns<R> {
  value(one: R): string | number;
  note?(one: R): string;
}

/**
 * Fills a `ranking`: `showRanking(ui.ranks, board.ranks, board.ownRank, { value: ({ jifen }) => jifen })`. A tap on a head
 * shows who that is.
 */
export function showRanking<R extends Ranked, Row extends RowView>(
  { list, own }: { list: ScrollViewRoll<Row>; own: RowView },
  ranked: readonly R[],
  mine: R,
  { value, note }: Columns<R>,
) {
  const fill = (row: RowView, one: R, role: RoleBaseInfo) => {
    showPlace(row.place, one.rank);
    row.head.setRoleBase(role);
    row.head.on('tap', row, () => HeroInfoDialog.instance.show(role));
    row.txtName.rawText = role.name;
    row.txtName.centerY = note ? -18 : 0;
    row.txtNote.rawText = note?.(one) ?? '';
    row.txtValue.rawText = value(one);
  };
  list.show(ranked, (row, one) => fill(row, one, one.roleBase), 'top');
  // Servers may leave out who is asking.
  fill(own, mine, RoleData.roleBase);
}
