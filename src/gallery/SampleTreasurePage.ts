import { BasePanel, only } from '../uikit/panel';
import { SampleTreasurePageScene } from './SampleTreasurePage.scene';

/** The least that a panel needs. */
export class SampleTreasurePage extends BasePanel<typeof SampleTreasurePageScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleTreasurePageScene;
}
