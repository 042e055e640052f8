import type { Label } from '../../../../engine/text/Label';
import type { Head } from '../../../../gamekit/cells/Head';
import { showTeam } from '../../../../gamekit/contests/showTeam';
import type { UnionWarMemberInfo } from '../../../../net/records';
import { numberFix } from '../../../../uikit/numbers';

interface Row {
  txtIndex: Label;
  head: Head;
  txtName: Label;
  txtZdl: Label;
  team: Parameters<typeof showTeam>[0];
}

/** Fills a row of `teamRows`; `place` is 0 for whoever does not fight. */
export function showMember(row: Row, { roleBase, zhanli, team }: UnionWarMemberInfo, place: number) {
  row.txtIndex.rawText = place || '';
  row.head.setRole(roleBase);
  row.txtName.rawText = roleBase.name;
  row.txtZdl.rawText = numberFix(zhanli);
  showTeam(row.team, team);
}
