import type { Node } from '../engine/Node';
import type { BasePanel } from './BasePanel';

/** Tabs, or a list of them. */
export type PageChoice = Node & { readonly selected: number };

/**
 * Panels that another one shows in a box of its own, one at a time, as its tabs say. A page that nobody has built yet is
 * none.
 */
export class HostedPages {
  private current?: BasePanel;

  constructor(
    private readonly host: BasePanel,
    private readonly box: Node,
    private readonly tabs: PageChoice,
    private readonly pages: readonly (() => BasePanel | undefined)[],
  ) {
    tabs.on('change', this, () => this.follow());
    host.pushHidedCallback(() => this.show(undefined));
  }

  get shown() {
    return this.current;
  }

  onResize() {
    this.current?.onResize();
  }

  /** Shows the page that is chosen, as soon as its host can be seen. */
  follow() {
    if (this.host.inStage()) this.show(this.pages[this.tabs.selected]?.());
  }

  private show(page: BasePanel | undefined) {
    if (page === this.current) return;
    this.current?.close();
    this.current = page;
    page?.setParent(this.box);
    page?.appear(this.host);
  }
}
