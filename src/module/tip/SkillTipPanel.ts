import { only } from '../../engine/only';
import { SkillTip } from './SkillTip';
import { SkillTipScene } from './skillTips.scene';

export class SkillTipPanel extends SkillTip {
  static get instance() {
    return only(SkillTipPanel);
  }
  readonly scene = SkillTipScene;
}
