import { Global } from '../base/Global';
import { RoleData } from '../data/RoleData';

/** What the servers of that edition call their project. */
const TAMRIK = 'tamrik';

/** The edition by the player's server; it has other shops and money bars. */
export const isTAMRIK = () => RoleData.projectName === TAMRIK;

/** What heroes are called. */
export const heroWord = () => (Global.isFlindor() ? '精灵' : '武将');
