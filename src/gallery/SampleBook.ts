import { BasePanel, only } from '../uikit/panel';
import { SampleBookScene } from './SampleBook.scene';
import { SampleHeroPage } from './SampleHeroPage';
import { SampleTreasurePage } from './SampleTreasurePage';

/** A whole screen whose tabs show other panels inside it. */
export class SampleBook extends BasePanel<typeof SampleBookScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleBookScene;

  protected override onFirst() {
    const { tabs, place } = this.ui;
    this.hostPages(place, tabs, [() => SampleHeroPage.instance, () => SampleTreasurePage.instance]);
    tabs.selected = 0;
  }
}
