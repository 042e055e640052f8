import { SkillSuccess } from '../../../gamekit/growth/SkillSuccess';
import { only } from '../../../uikit/panel';
import { GraspSuccessPanelScene } from './GraspSuccessPanel.scene';

/** A hero has learned a tactic. */
export class GraspSuccessPanel extends SkillSuccess {
  static get instance() {
    return only(this);
  }
  readonly scene = GraspSuccessPanelScene;
}
