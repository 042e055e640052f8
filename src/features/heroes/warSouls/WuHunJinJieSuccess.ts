import { SkillSuccess } from '../../../gamekit/growth/SkillSuccess';
import { only } from '../../../uikit/panel';
import { WuHunJinJieSuccessScene } from './WuHunJinJieSuccess.scene';

/** A star of a war soul is full, and has a skill. */
export class WuHunJinJieSuccess extends SkillSuccess {
  static get instance() {
    return only(this);
  }
  readonly scene = WuHunJinJieSuccessScene;

  override onShow() {
    super.onShow();
    this.ui.skill.setLv(0);
  }
}
