import { SceneWidget } from '../../../uikit/SceneWidget';
import { ThemeBarItemScene } from './ThemeBarItem.scene';

/** A stage on the bar of a themed token's rewards. It shines when there are enough tokens for it. */
export class ThemeBarItem extends SceneWidget<typeof ThemeBarItemScene> {
  constructor() {
    super(ThemeBarItemScene);
  }

  setData({ needProcess }: { needProcess: number }, { cnt }: { cnt: number }) {
    this.ui.txtScore1.rawText = needProcess;
    this.ui.imgCircle.visible = cnt >= needProcess;
  }
}
