/*
 * Runs the four pages on inviting and sharing, whose tabs come from the events of one group. Each
 * server answer is kept in a field of its own, and `onShow` draws the current page from these
 * fields. Tabs switch the event through `showGroup`, and the single button shares, claims or opens
 * the ranking's rewards, depending on the page.
 */
import { PlatformManager } from '../../../boot/PlatformManager';
import { clock } from '../../../engine/clock';
import { stop } from '../../../engine/timers';
import { EventGroups } from '../../../gamekit/events/EventGroups';
import { EventPage, type ItemInfo, Lang, Msg, only, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { readyFirst } from '../../../gamekit/events/TasksPage';
import { showRanking } from '../../../gamekit/widgets/showRanking';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { momentIn, showTimeLeft } from '../../../uikit/countdown';
import { setDot } from '../../../uikit/rewards';
import { showPerks } from '../showPerks';
import { WxRankRewardPanel } from './WxRankRewardPanel';
import { WxSharePanelScene } from './WxSharePanel.scene';

/**
 * SHARING is the group that the tabs are looked up in; the other four are its pages.
 */
const { SHARING, FIRST_SHARE, INVITATIONS, INVITATION_RANKING, MOMENTS_SHARE } = Panel;
/** By the tabs. */
const pages: readonly number[] = [FIRST_SHARE, INVITATIONS, INVITATION_RANKING, MOMENTS_SHARE];

/** What brings friends into the game, and what they bring. */
export class WxSharePanel extends EventPage<typeof WxSharePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WxSharePanelScene;
  private firstGift: readonly ItemInfo[] = [];
  private invitations?: ReceivedFields['GC_ABS_SHARE_PLATFORM_REWARDS_QUERY'];
  private ranking?: ReceivedFields['GC_ABS_SHARE_PLATFORM_BOARD_QUERY'];
  /** When the places are rewarded. */
  private endTime = 0;
  private moments?: ReceivedFields['GC_ABS_SHARE_PLATFORM_GROUP_QUERY'];

  /**
   * The page follows from the current event, and is undefined while there is none.
   */
  private get page() {
    return this.tab?.panelID;
  }

  GC_ABS_SHARE_PLATFORM_FIRST_TIP({ items }: ReceivedFields['GC_ABS_SHARE_PLATFORM_FIRST_TIP']) {
    this.firstGift = items;
    this.answered();
  }
  GC_ABS_SHARE_PLATFORM_REWARDS_QUERY(invitations: ReceivedFields['GC_ABS_SHARE_PLATFORM_REWARDS_QUERY']) {
    this.invitations = invitations;
    this.answered();
  }
  GC_ABS_SHARE_PLATFORM_BOARD_QUERY(ranking: ReceivedFields['GC_ABS_SHARE_PLATFORM_BOARD_QUERY']) {
    this.ranking = ranking;
    // The server sends the time that is left. Turned into a moment on arrival, it stays right
    // however late the page is drawn.
    this.endTime = momentIn(ranking.leftTime);
    this.answered();
  }
  GC_ABS_SHARE_PLATFORM_GROUP_QUERY(moments: ReceivedFields['GC_ABS_SHARE_PLATFORM_GROUP_QUERY']) {
    this.moments = moments;
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    // A tab's index is also its index in `pages`: the third tab, 2, gives INVITATION_RANKING.
    this.press(tabs, () => this.showGroup(SHARING, pages[tabs.selected]));
    this.ask('btnDo', () => {
      // Of the three uses of the button only this one is a request. `tab` is surely there, since
      // `page` was read from it.
      if (this.page === MOMENTS_SHARE) return Msg.CG_ABS_SHARE_PLATFORM_GROUP_GET(this.tab!.id);
      if (this.page === INVITATION_RANKING) WxRankRewardPanel.instance.show();
      else PlatformManager.share();
      return false;
    });
  }

  override onShow() {
    const { ui, page } = this;
    this.showTabs();
    ui.first.visible = page === FIRST_SHARE;
    ui.invitations.visible = page === INVITATIONS;
    ui.ranking.visible = page === INVITATION_RANKING;
    ui.moments.visible = page === MOMENTS_SHARE;
    // On the moments page the button only claims, so it stays hidden until the answer says that
    // there is something to get. On the other pages it is there at once.
    ui.btnDo.visible = page !== MOMENTS_SHARE || !!this.moments?.canGet;
    ui.btnDo.label = page === MOMENTS_SHARE ? '领取' : page === INVITATION_RANKING ? '查看排行奖励' : '前往邀请';
    if (page === FIRST_SHARE) showPerks(ui.first, this.firstGift, false);
    if (page === MOMENTS_SHARE) showPerks(ui.moments, this.moments?.items ?? [], false);
    if (page === INVITATIONS) this.showInvitations();
    // Called on each page, not just on the ranking, because leaving that one has to hide and stop
    // its countdown.
    this.showRanks();
  }

  /** Only what runs has a tab. */
  private showTabs() {
    const { tabs } = this.ui;
    const events = EventGroups.tabsOf(SHARING);
    // A page without a running event has its tab hidden, not removed, so the indexes keep matching
    // `pages`. If only the first and third run, a tap on the third still gives 2.
    for (const [i, page] of pages.entries()) {
      const event = events.find(({ panelID }) => panelID === page);
      const tab = tabs.item(i)!;
      tab.visible = !!event;
      setDot(tab, event?.red === 1);
    }
    tabs.arrange();
    // A page that is not in the list gives -1 here.
    tabs.selected = pages.indexOf(this.page ?? 0);
  }

  private showInvitations() {
    // The answer must have arrived before this page is drawn, as there is no fallback for it.
    const { invitedCnt: done, rewards } = this.invitations!;
    // `toSorted` makes a copy, so the stored answer keeps its order. The rows share one count:
    // with 3 friends invited, the rows for 2 and 5 get 3 of 2 and 3 of 5.
    this.ui.invitations.gifts.show(rewards.toSorted(readyFirst), (row, { id, needValue: of, rewards, state }) => {
      showRewardRow(row, { task: Lang.getLangArg('邀请{1}人', [of]), rewards, state, done, of });
      // The id comes from the reward that this row shows now, since sorting can put another one
      // here after a claim.
      this.ask(row.claim.take, () => Msg.CG_SHARE_PLATFORM_REWARDS_GET(id));
    });
  }

  private showRanks() {
    const { ranks, txtEnd } = this.ui.ranking;
    // The end time starts at 0, so nothing is counted down before the ranking has been answered.
    txtEnd.visible = this.page === INVITATION_RANKING && this.endTime > clock.now;
    if (txtEnd.visible) showTimeLeft(this.shown, txtEnd, this.endTime);
    else stop(this.shown, txtEnd.name);
    // This check comes after the countdown has been settled; returning earlier would leave it
    // running on other pages.
    if (this.page !== INVITATION_RANKING || !this.ranking) return;
    showRanking(ranks, this.ranking.ranks, this.ranking.ownRank, {
      // The count of invited friends goes into the note instead: a value of 12 reads 邀请人数:12.
      value: () => '',
      note: ({ value }) => Lang.getLangArg('邀请人数:{1}', [value]),
    });
  }
}
