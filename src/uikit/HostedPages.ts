import type { Node } from '../engine/Node';
import type { BasePanel } from './BasePanel';
import { keepLastView, LONGEST } from './covers';
import type { Subject } from './Subject';

/** Tabs, or a list of them. */
export type PageChoice = Node & { selected: number };

/** A page, and the tab under which it stands. */
interface Place {
  page?: BasePanel;
  tab: number;
}

const NOWHERE: Place = { tab: -1 };

export interface PageRules {
  /** Whether the player may go there. It tells him why not. */
  allows?(tab: number): boolean;
  /** Another tab's page is wanted, or the old one again. */
  turns?(tab: number): unknown;
  /** The same, where the host arranges itself anew for each page. The player sees that when the page is there. */
  makesRoom?(tab: number): unknown;
  /** The page of another tab is there. */
  turned?(tab: number): void;
}

/**
 * Panels that another one shows in a box of its own, one at a time: the one under the tab that is wanted. It takes the place
 * of the last as soon as it is there; when the server refuses what it asks, the last one stays. A page that nobody has built
 * yet is none.
 */
export class HostedPages {
  private now = NOWHERE;
  /** The same as `now`, unless another page is on its way. */
  private next = NOWHERE;

  constructor(
    private readonly host: BasePanel,
    private readonly box: Node,
    private readonly tabs: PageChoice,
    private readonly tab: Subject<number>,
    private readonly pages: readonly (() => BasePanel | undefined)[],
    private readonly rules: PageRules = {},
  ) {
    tabs.on('choose', this, () => {
      if (rules.allows?.(tabs.selected) ?? true) this.tab.wanted = tabs.selected;
      this.follow();
    });
    tabs.on('again', this, () => this.now.page?.askForRest());
    host.pushShowedCallback(() => {
      // It begins with the page that is wanted.
      if (this.now === NOWHERE) tab.settle(true);
      else this.comeBack();
    });
    host.pushHidedCallback(() => (host.isOpened ? this.cover() : this.leave()));
  }

  /** Another panel lies over its host. */
  private cover() {
    this.giveUp();
    this.now.page?.directClose();
  }

  /** The page is as it was, unless another host has it by now. */
  private comeBack() {
    const { page } = this.now;
    if (page?.isOpened && page.getParent() === this.box) page.comeBack();
    else this.now = this.next = NOWHERE;
  }

  get shown() {
    return this.now.page;
  }

  onResize() {
    this.now.page?.onResize();
  }

  /** Shows the page that is wanted, as soon as its host can be seen. */
  follow() {
    if (!this.host.inStage()) return;
    const tab = this.tab.wanted;
    this.tabs.selected = tab;
    if (tab !== this.next.tab) this.giveUp();
    const page = this.pages[tab]?.();
    if (tab === this.next.tab && page === this.next.page) return;
    this.giveUp();
    const next = { page, tab };
    this.next = next;
    if (this.rules.makesRoom && this.now.page) keepLastView(LONGEST);
    this.makeRoom(tab);
    if (!page) this.arrive();
    else {
      page.setParent(this.box);
      if (page.inStage()) {
        // It stands under another tab as well. First it forgets what it was about there, then it hears what it is about here.
        page.beginAnew();
        this.pages[tab]();
      }
      page.appear(this.host, (isThere) => {
        // One that was given up says as well that it will not come.
        if (this.next !== next) return;
        if (isThere) this.arrive();
        else this.stay();
      });
    }
  }

  /** The player has left the host: the next time it begins with its first page. */
  beginAnew(isSeen: boolean) {
    // Now, so that its pages can be told where to begin.
    if (!isSeen) this.leave();
    this.tab.beginAnew(isSeen);
  }

  /** Closes the page that is shown. */
  leave() {
    this.giveUp();
    this.now.page?.close();
    this.now = this.next = NOWHERE;
  }

  /** Nobody waits any more for the page that is on its way. */
  private giveUp() {
    const { now, next } = this;
    this.next = now;
    if (next.page !== now.page) next.page?.close();
    else if (next !== now) now.page?.stay();
  }

  private makeRoom(tab: number) {
    this.rules.turns?.(tab);
    this.rules.makesRoom?.(tab);
  }

  private arrive() {
    const last = this.now.page;
    this.now = this.next;
    if (last !== this.now.page) last?.close();
    this.tab.shown = this.now.tab;
    this.rules.turned?.(this.now.tab);
  }

  /** Without a page no tab is lit, and each can be tried again. */
  private stay() {
    this.giveUp();
    this.tabs.selected = this.now.tab;
    if (this.now === NOWHERE) return;
    this.tab.wanted = this.now.tab;
    this.makeRoom(this.now.tab);
  }
}
