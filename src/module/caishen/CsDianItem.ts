import { SceneWidget } from '../../uikit/sceneWidget';
import { CsDianScene } from './CsDianItem.scene';

/** One dot for each page; that of the page in sight is lit: `dot.ui.imgBright.visible = true`. */
export class CsDianItem extends SceneWidget<typeof CsDianScene> {
  constructor() {
    super(CsDianScene);
  }
}
