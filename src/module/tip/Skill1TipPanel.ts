import { only } from '../../engine/only';
import { SkillTip } from './SkillTip';
import { Skill1TipScene } from './skillTips.scene';

/** The tip of skills of pets and divine weapons. */
export class Skill1TipPanel extends SkillTip {
  static get instance() {
    return only(Skill1TipPanel);
  }
  readonly scene = Skill1TipScene;
}
