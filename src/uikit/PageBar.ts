import { Global } from '../base/Global';
import type { Scene } from '../engine/scene';
import { BasePanel, panelEvents } from './BasePanel';

/**
 * A bar along an edge of the screen. It belongs to the page that has asked for it last, and goes when that leaves the stage:
 * the page that comes or comes back then asks for its own, or has none.
 */
export abstract class PageBar<S extends Scene = Scene> extends BasePanel<S> {
  override showLoading = false;

  protected override initBefore() {
    this.setParent(Global.uiLayer);
  }

  protected showOn(page: object) {
    panelEvents.on('hidden', this, (one) => {
      if (one === page) this.close();
    });
    this.present();
    this.setTop();
  }

  override close() {
    panelEvents.off('hidden', this);
    super.close();
  }
}
