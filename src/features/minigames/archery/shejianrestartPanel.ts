/*
 * Closes a series: it shows the sum of rings and time and hands them to the board. Both buttons
 * close it, and one goes on to the ranking. It takes its numbers from the range, so it must open
 * before begin() empties the series.
 */
import { SoundManager } from '../../../base/SoundManager';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { remember } from './board';
import { shejianPanel } from './shejianPanel';
import { shejianRankDialog } from './shejianRankDialog';
import { shejianrestartPanelScene } from './shejianrestartPanel.scene';

/** Ten arrows are shot. */
export class shejianrestartPanel extends BasePanel<typeof shejianrestartPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = shejianrestartPanelScene;

  protected override onFirst() {
    this.setDialog(false, 0.5, 0);
    this.press('btnAgain', () => {
      this.close();
      // A new series begins here only if the launcher has not taken over.
      if (!SmallGameLauncher.enterFromXYX()) shejianPanel.instance.begin();
    });
    this.press('btnRank', () => {
      this.close();
      // Emptying the series loses nothing for the ranking, as onShow has already remembered it.
      shejianPanel.instance.begin();
      shejianRankDialog.instance.open();
    });
  }

  override onShow() {
    const { score, useTime } = shejianPanel.instance.server_data;
    remember({ ...shejianPanel.instance.server_data });
    this.ui.scoreText.text = Lang.getLangArg('{1}环', [score]);
    this.ui.timeText.text = Lang.getLangArg('耗时:{1}秒', [useTime / 10]);
    turnForever(this.shown, this.ui.rays);
    SoundManager.playUISound('victory');
  }
}
