import { SceneWidget } from '../../uikit/sceneWidget';
import { ThemeBarScene } from './ThemeBarItem.scene';

/** A stage on the bar of a themed token's rewards. It shines when there are enough tokens for it. */
export class ThemeBarItem extends SceneWidget<typeof ThemeBarScene> {
  constructor() {
    super(ThemeBarScene);
  }

  setData({ needProcess }: { needProcess: number }, { cnt }: { cnt: number }) {
    this.ui.txtScore1.rawText = needProcess;
    this.ui.imgCircle.visible = cnt >= needProcess;
  }
}
