import { only } from '../../../uikit/panel';
import { FormationDialog } from './FormationDialog';
import { ZhenFaPanelScene } from './ZhenFaPanel.scene';

export class ZhenFaPanel extends FormationDialog {
  static get instance() {
    return only(this);
  }
  readonly scene = ZhenFaPanelScene;
  protected readonly activeColor = '#0fa34e';
  protected readonly idleColor = '#81523a';
  protected readonly camps = 7;
}
