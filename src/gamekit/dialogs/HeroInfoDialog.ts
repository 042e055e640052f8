import { only, type RoleBaseInfo } from '../../uikit/panel';
import { PlayerCard } from './PlayerCard';

/** The card of anybody whom the player meets: `HeroInfoDialog.instance.show(role)`. */
export class HeroInfoDialog extends PlayerCard {
  static get instance() {
    return only(this);
  }

  show(roleBase: RoleBaseInfo) {
    this.showRole(roleBase);
  }
}
