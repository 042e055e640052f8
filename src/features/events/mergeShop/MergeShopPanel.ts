import { ExchangePage, only } from '../../../gamekit/events/page';
import { MergeShopPanelScene } from './MergeShopPanel.scene';

/** Things at a discount, for as long as two servers celebrate that they are one. */
export class MergeShopPanel extends ExchangePage<typeof MergeShopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MergeShopPanelScene;
}
