import type { RoleBaseInfo } from '../../net/records';
import type { Head } from '../cells/Head';

/** Fills `faces`; those for whom there is nobody are hidden. A tap on one does `press`. */
export function showFaces(
  { heads }: { heads: readonly Head[] },
  roles: readonly RoleBaseInfo[],
  press?: (role: RoleBaseInfo) => void,
  hasLevels = true,
) {
  heads.forEach((head, i) => {
    const role = roles[i];
    head.visible = !!role;
    head.off('tap', head);
    if (!role) return;
    head.setRole(role, hasLevels);
    if (press) head.on('tap', head, () => press(role));
  });
}
