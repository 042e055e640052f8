import { only } from '../../../uikit/panel';
import { FormationDialog } from './FormationDialog';
import { ZhenFaSevenPanelScene } from './ZhenFaSevenPanel.scene';

/** Where the server has the seventh camp, which gives no bonus for its number. */
export class ZhenFaSevenPanel extends FormationDialog {
  static get instance() {
    return only(this);
  }
  readonly scene = ZhenFaSevenPanelScene;
  protected readonly activeColor = '#42b272';
  protected readonly idleColor = '#68646c';
  protected readonly camps = 6;
}
