import { numberFix } from '../../uikit/numbers';
import { SceneWidget } from '../../uikit/SceneWidget';
import { ThemeBarItemScene } from './ThemeBarItem.scene';

/** A stage on the track beside the rewards of a pass. It shines when the player has come so far. 76 by 76. */
export class ThemeBarItem extends SceneWidget<typeof ThemeBarItemScene> {
  constructor() {
    super(ThemeBarItemScene);
  }

  setData({ needProcess }: { needProcess: number }, { cnt }: { cnt: number }) {
    const isReached = cnt >= needProcess;
    this.ui.txtScore1.rawText = numberFix(needProcess, 10_000);
    this.ui.imgCircle.visible = isReached;
    this.ui.medal.grey = !isReached;
  }
}
