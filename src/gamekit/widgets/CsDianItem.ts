import { SceneWidget } from '../../uikit/SceneWidget';
import { CsDianItemScene } from './CsDianItem.scene';

/** One dot for each page; that of the page in sight is lit: `dot.ui.imgBright.visible = true`. */
export class CsDianItem extends SceneWidget<typeof CsDianItemScene> {
  constructor() {
    super(CsDianItemScene);
  }
}
