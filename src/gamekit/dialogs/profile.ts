import { entry, RoleData } from '../../uikit/panel';
import { HeroInfoDialog } from './HeroInfoDialog';

/** The player's own page. Without one, they see themselves as others do. */
export const openProfile = entry(() => HeroInfoDialog.instance.show(RoleData.roleBase));
