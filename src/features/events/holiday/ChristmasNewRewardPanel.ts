/*
 * Lists possible rewards with their chances. Callers go through show, which stores list and title
 * before presenting the panel.
 */
import { BasePanel, type HolidayRewardInfo, only } from '../../../uikit/panel';
import { ChristmasNewRewardPanelScene } from './holiday.scene';

/** What may come out, and how likely that is. */
export class ChristmasNewRewardPanel extends BasePanel<typeof ChristmasNewRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChristmasNewRewardPanelScene;
  private rewards: readonly HolidayRewardInfo[] = [];
  private title = '';

  show(rewards: readonly HolidayRewardInfo[], title = '奖励预览') {
    // Sorts a copy, so the caller's list keeps its order.
    this.rewards = rewards.toSorted((a, b) => a.id - b.id);
    this.title = title;
    this.present();
  }

  override onShow() {
    this.ui.txtTitle.text = this.title;
    // Weights count in hundredths of a percent: 1250 is shown as 12.50%.
    this.ui.list.show(this.rewards, ({ cell, txtChance }, { item, weight }) => {
      cell.setItemData(item);
      txtChance.rawText = `${(weight / 100).toFixed(2)}%`;
    });
  }
}
