import type { Label } from '../../engine/text/Label';
import type { Head } from '../../gamekit/cells/Head';
import type { RoleBaseInfo } from '../../net/records';

/** Whoever is met on the river may live on another server. */
export const ownerName = (server: string, name: string) => `[${server}]${name}`;

export function showOwner(row: { head: Head; txtName: Label }, role: RoleBaseInfo, server: string) {
  row.head.setRoleBase(role);
  row.head.setTopLeftLv(role.lv);
  row.txtName.rawText = ownerName(server, role.name);
}
