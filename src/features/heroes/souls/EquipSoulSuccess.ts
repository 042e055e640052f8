import { SkillSuccess } from '../../../gamekit/growth/SkillSuccess';
import { only } from '../../../uikit/panel';
import { EquipSoulSuccessScene } from './EquipSoulSuccess.scene';

/** The soul of a piece has got a better skill. */
export class EquipSoulSuccess extends SkillSuccess {
  static get instance() {
    return only(this);
  }
  readonly scene = EquipSoulSuccessScene;
}
