import { BasePanel, only, Subject } from '../uikit/panel';
import { SampleBookScene } from './SampleBook.scene';
import { SampleHeroPage } from './SampleHeroPage';
import { SampleTreasurePage } from './SampleTreasurePage';

/** A whole screen whose tabs show other panels inside it. */
export class SampleBook extends BasePanel<typeof SampleBookScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleBookScene;
  private readonly tab = new Subject(0);

  protected override onFirst() {
    const { tabs, place } = this.ui;
    this.hostPages(place, tabs, this.tab, [() => SampleHeroPage.instance, () => SampleTreasurePage.instance]);
  }
}
