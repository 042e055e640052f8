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
  private choice = -1;

  constructor(
    private readonly host: BasePanel,
    private readonly box: Node,
    private readonly tabs: PageChoice,
    private readonly pages: readonly (() => BasePanel | undefined)[],
  ) {
    tabs.on('change', this, () => this.follow());
    host.pushHidedCallback(() => this.leave());
  }

  get shown() {
    return this.current;
  }

  onResize() {
    this.current?.onResize();
  }

  /** Shows the page that is chosen, as soon as its host can be seen. */
  follow() {
    if (!this.host.inStage()) return;
    const { selected } = this.tabs;
    // The same panel may stand under another tab, where it is about something else.
    if (selected !== this.choice) this.leave();
    this.choice = selected;
    this.show(this.pages[selected]?.());
  }

  /** Closes the page that is shown. */
  leave() {
    this.show(undefined);
  }

  private show(page: BasePanel | undefined) {
    if (page === this.current) return;
    this.current?.close();
    this.current = page;
    page?.setParent(this.box);
    page?.appear(this.host);
  }
}
