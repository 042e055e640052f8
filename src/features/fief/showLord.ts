import type { Label } from '../../engine/text/Label';
import type { Head } from '../../gamekit/cells/Head';
import type { RoleBaseInfo } from '../../net/records';
import { numberFix } from '../../uikit/numbers';

/** Another player in a row, with his level at his head. */
export function showLord(row: { head: Head; txtName: Label; txtPower: Label }, role: RoleBaseInfo) {
  row.head.setRoleBase(role);
  row.head.setTopLeftLv(role.lv);
  row.txtName.rawText = role.name;
  row.txtPower.rawText = numberFix(role.zhandouli);
}
