import { EventGroups } from '../../../gamekit/events/EventGroups';
import { only, Panel, type ReceivedFields } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { ground } from './looks';
import { PresentsPanel } from './PresentsPanel';
import { isPack, type Present, takenOn } from './presentDays';
import { MergePresentPanelScene } from './presents.scene';

const { MERGE_PRESENTS, MERGE_LOGIN_GIFTS, MERGE_DAY_GIFTS } = Panel;
/** By the tabs. */
const pages: readonly number[] = [MERGE_LOGIN_GIFTS, MERGE_DAY_GIFTS];
const bodies = ['605004', '405011'];

/** Two servers have become one, and celebrate for seven days: with presents, and with packs for money. */
export class MergePresentPanel extends PresentsPanel<typeof MergePresentPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MergePresentPanelScene;
  protected override readonly isStrict = true;
  private hasSeenPacks = false;

  private get place() {
    return Math.max(0, pages.indexOf(this.tab?.panelID ?? 0));
  }
  protected get body() {
    return bodies[this.place];
  }

  GC_MERGE_SEVENDAY_LOGIN_QUERY({ days }: ReceivedFields['GC_MERGE_SEVENDAY_LOGIN_QUERY']) {
    this.tell(MERGE_LOGIN_GIFTS, days);
  }
  GC_MERGE_SEVENDAYGIFT_QUERY({ today, gifts }: ReceivedFields['GC_MERGE_SEVENDAYGIFT_QUERY']) {
    this.tell(MERGE_DAY_GIFTS, gifts, today);
  }
  GC_MERGE_SEVENDAY_LOGIN_GIFT({ day }: ReceivedFields['GC_MERGE_SEVENDAY_LOGIN_GIFT']) {
    this.change(takenOn(day));
  }

  protected override onFirst() {
    super.onFirst();
    const { tabs } = this.ui;
    tabs.on('choose', this, () => this.showGroup(MERGE_PRESENTS, pages[tabs.selected]));
  }

  override onShow() {
    const { tabs, stand } = this.ui;
    const events = EventGroups.tabsOf(MERGE_PRESENTS);
    const isPacks = this.place > 0;
    this.hasSeenPacks ||= isPacks;
    tabs.selected = this.place;
    for (const [i, page] of pages.entries()) tabs.item(i)!.visible = events.some(({ panelID }) => panelID === page);
    setDot(tabs.item(0), this.hasLoginNews());
    setDot(tabs.item(1), !this.hasSeenPacks);
    stand.ground = ground(isPacks ? 'h_frame_bg_xslb' : 'h_frame_bg_qrdl');
    super.onShow();
  }

  /** Before the player has seen them, the server knows. */
  private hasLoginNews() {
    const days = this.presentsOf(MERGE_LOGIN_GIFTS);
    if (days) return days.some((day) => this.hasNews(day));
    return EventGroups.tabsOf(MERGE_PRESENTS).some(({ panelID, red }) => panelID === MERGE_LOGIN_GIFTS && red === 1);
  }

  /** Packs are only for sale. */
  protected override hasNews(present: Present) {
    return !isPack(present) && super.hasNews(present, 0);
  }
}
