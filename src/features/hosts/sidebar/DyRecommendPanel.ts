import { PlatformManager } from '../../../boot/PlatformManager';
import type { Wording } from '../../../engine/text/written';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { DyRecommendPanelScene } from './DyRecommendPanel.scene';

/** Where the game stands in the app's side bar, and what that looks like. */
function placeInBar(): readonly [step: Wording, picture: string] {
  if (PlatformManager.isBiliGame()) return ['2.在【最近】栏目中即可找到最近使用的小程序', 'pelv14.png'];
  if (PlatformManager.isDYPELV8()) return ['2.点击Brastel', 'pelv8.jpg'];
  if (PlatformManager.isDYDOMBI()) return ['2.点击Quorrin', 'dombi.png'];
  return ['第二步：点击Quorrin', 'dombi.png'];
}

/** Whoever comes into the game by the app's side bar is rewarded. This says how. */
export class DyRecommendPanel extends BasePanel<typeof DyRecommendPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DyRecommendPanelScene;

  protected override onFirst() {
    this.press('btnBack', () => this.close());
    this.press('btnGo', () => {
      PlatformManager.showGameRecommend();
      this.close();
    });
  }

  override onShow() {
    const [step, picture] = placeInBar();
    this.ui.txtStep.text = step;
    this.ui.imgEntry.skin = Lang.getPath(`dySideBar/${picture}`);
  }
}
