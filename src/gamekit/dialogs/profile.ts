import { RoleData } from '../../data/RoleData';
import { HeroInfoDialog } from './HeroInfoDialog';

/** What the player's own head leads to. */
export const openProfile = () => HeroInfoDialog.instance.show(RoleData.roleBase);
