import { only } from '../../engine/only';
import { SkillTip } from './SkillTip';
import { SkillTipPanelScene } from './SkillTipPanel.scene';

export class SkillTipPanel extends SkillTip {
  static get instance() {
    return only(this);
  }
  readonly scene = SkillTipPanelScene;
}
