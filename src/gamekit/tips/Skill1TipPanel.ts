import { only } from '../../engine/only';
import { Skill1TipPanelScene } from './Skill1TipPanel.scene';
import { SkillTip } from './SkillTip';

/** The tip of skills of pets and divine weapons. */
export class Skill1TipPanel extends SkillTip {
  static get instance() {
    return only(this);
  }
  readonly scene = Skill1TipPanelScene;
}
