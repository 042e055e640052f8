/*
 * Refills the list from the current run's bag each time the page is shown, and brings up an empty
 * sign when the bag holds nothing.
 */
import { BasePanel, only } from '../../../../uikit/panel';
import { HangUpGameData } from '../HangUpGameData';
import { setHeroData } from '../heroViews';
import { BagScene } from './Bag.scene';

/** All heroes that were drawn. Those who are away look grey. */
export class Bag extends BasePanel<typeof BagScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BagScene;

  protected override onFirst() {
    this.setFull();
    this.press('backBtn', () => this.close());
  }

  override onShow() {
    const { heroList, empty } = this.ui;
    const { bagData } = HangUpGameData.run;
    empty.visible = !bagData.length;
    heroList.show(bagData, (item, entry) => {
      setHeroData(item, entry);
      // With num 3 and isDis set, two copies are still at home, so the hero keeps his colours.
      item.grey = entry.isDis && entry.num === 1;
    });
  }
}
