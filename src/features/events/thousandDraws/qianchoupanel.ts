/*
 * Runs the draws of ten and keeps track of the groups put aside. A draw goes out through drawFor,
 * its answer becomes the hand and opens the card view, and from there the getter draws offers to
 * draw again, keep or drop. Keeping a hand makes the panel ask for its state anew; taking a group
 * goes through the choice dialog and ends with the reward answer. Groups count from 1 in messages
 * and status, where 0 means none, and from 0 in arrays.
 */
import { Help } from '../../../data/Help';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { thingOf } from '../../../gamekit/draws/drawnThing';
import type { ThousandDraws } from '../../../gamekit/draws/drawSources';
import { EventPage, Lang, Msg, only, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { recommendLineups } from '../../../gamekit/heroes/recommendLineups';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { type DrawResultInfo, HeroBriefInfo } from '../../../net/records';
import { countdown, momentIn } from '../../../uikit/countdown';
import { turnForever } from '../../../uikit/motion';
import { toDateTwo } from '../../../uikit/times';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { bestFirst } from './groups';
import { qianchoupanelScene } from './qianchoupanel.scene';
import { qianchouSuccessPanel } from './qianchouSuccessPanel';

type GroupView = qianchoupanel['ui']['groups'][number];

/**
 * How many grey stars an unoccupied stand shows.
 */
const STARS = 5;

/** A thousand draws, ten at a time. Three groups can be put aside, and one of them joins the player. */
export class qianchoupanel extends EventPage<typeof qianchoupanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = qianchoupanelScene;
  private state?: ReceivedFields['GC_THOUSAND_QUERY'];
  /** When the cycle ends, on the clock. */
  private endsAt = 0;
  /**
   * Holds back further draws until the running one is answered, so asked still names the right
   * group when the ten arrive.
   */
  private readonly request = new DrawRequest();
  /** The group that was asked for last, and the one whose heroes the player has seen last. */
  private asked = 1;
  private drawn = 1;
  /** Those who lie on the table, until they are kept, dropped or drawn anew: a lost line takes only the table away. */
  private hand?: { results: readonly DrawResultInfo[]; round: number };
  /** The one that the player wants to take. */
  private wanted = 0;

  GC_THOUSAND_QUERY(state: ReceivedFields['GC_THOUSAND_QUERY']) {
    this.state = state;
    // Fixed on arrival as a moment on the clock, so that later repaints go on with the same
    // countdown and do not start it over.
    this.endsAt = momentIn(state.leftTime);
    this.answered();
  }

  /** For whoever looks at the cards. */
  get draws(): ThousandDraws | undefined {
    const { state, drawn } = this;
    return (
      state && {
        leftCnt: state.leftCnt,
        saved: state.groups.filter(({ heros }) => heros.length).length,
        status: state.status,
        // Drawing again and keeping both aim at the group whose cards are on view, which need not
        // be the one asked for last.
        draw: () => this.drawFor(drawn),
        keep: () => this.tab && Msg.CG_THOUSAND_DRAWCARD_SELECTED(this.tab.id, drawn),
        drop: () => {
          this.hand = undefined;
        },
      }
    );
  }

  protected override onFirst() {
    const { ui } = this;
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.THOUSAND_DRAWS));
    this.press('btnRecommend', () => recommendLineups());
    // Opens the first group that holds heroes. If there is none, findIndex gives -1, choose gets 0
    // and does nothing.
    this.press('btnGet', () => this.choose(this.state!.groups.findIndex(({ heros }) => heros.length) + 1));
    ui.groups.forEach(({ boxHero, btnLook, btnDraw, stars }, i) => {
      stars.setCenterX(0);
      this.press(boxHero, () => this.choose(i + 1));
      this.press(btnLook, () => this.choose(i + 1));
      this.press(btnDraw, () => this.drawFor(i + 1));
    });
  }

  protected override onAppear() {
    for (const { rays } of this.ui.groups) turnForever(this.shown, rays);
    const { hand, state } = this;
    // A hand is laid out again only in the round it was drawn in and while no group has been
    // taken, since otherwise it could no longer be kept.
    const isOpen = hand && hand.round === state?.round && !state.status;
    if (isOpen && !RewardSuccessPanel.instance.isOpened) this.showCards(hand.results);
  }

  // What is shown

  override onShow() {
    const { state, ui } = this;
    if (!state) return;
    const { leftCnt, round, status, groups } = state;
    ui.txtRound.text = Lang.getLangArg('第{1}轮', [round]);
    ui.txtCount.text = Lang.getLangArg('剩余抽取次数：{1}/1000', [leftCnt]);
    this.showTime(state);
    ui.groups.forEach((view, i) => {
      // The state may come with fewer groups than there are stands, even with none, and these
      // stands are then drawn empty.
      const heroes = groups[i]?.heros ?? [];
      this.showBest(view, heroes);
      view.btnDraw.visible = status !== i + 1;
      view.taken.visible = status === i + 1;
      // Grey when the group is already filled, when no draws are left, or when a group has been
      // taken.
      view.btnDraw.grey = heroes.length > 0 || leftCnt <= 0 || status > 0;
    });
    ui.btnGet.visible = !status && groups.some(({ heros }) => heros.length);
  }

  private showBest(view: GroupView, heroes: readonly DrawResultInfo[]) {
    // An empty group gives no best one, and the stand falls back to the unknown figure. An item
    // instead of a hero goes into the cell.
    const [best] = bestFirst(heroes);
    const thing = best && thingOf(best);
    const hero = thing instanceof HeroBriefInfo ? thing : undefined;
    view.btnLook.visible = view.rays.visible = !!thing;
    view.nobody.visible = !thing;
    view.hero.visible = !!hero;
    if (hero) view.hero.greet(hero.body);
    view.cell.visible = !!thing && !hero;
    if (thing && !hero) view.cell.setItemData(thing);
    view.stars.setCount(hero?.star ?? STARS, !!hero);
    if (!hero) view.stars.setGrayStar(true);
    view.txtName.text = thing?.name ?? '';
  }

  private showTime({ leftTime, endTime }: ReceivedFields['GC_THOUSAND_QUERY']) {
    // When both times are equal, no further cycle follows. With 60 left in the cycle and 60 in the
    // event it counts down to the end; with 60 and 180 it counts to a reset and then asks again.
    const isLast = endTime === leftTime;
    const show = (left: number) => {
      this.ui.txtTime.rawText = Lang.getLang(isLast ? '结束倒计时：' : '重置倒计时：') + toDateTwo(left);
    };
    // The next cycle is asked for once a second, until it is there.
    countdown(this.shown, 'cycle', this.endsAt, show, isLast ? undefined : () => this.onTimeUp());
  }

  // What the player does

  private drawFor(group: number): boolean {
    const { tab } = this;
    const isSent = !!tab && this.request.send(() => Msg.CG_THOUSAND_DRAWCARD_GET(tab.id, group));
    // Noted only for a draw that was sent, so a press that is held back does not change which
    // group the pending answer belongs to.
    if (isSent) this.asked = group;
    return isSent;
  }

  GC_THOUSAND_DRAWCARD_GET({ results, leftCnt }: ReceivedFields['GC_THOUSAND_DRAWCARD_GET']) {
    // Released before the check of the state, or an early return would block all later draws.
    this.request.answered();
    if (!this.state) return;
    this.drawn = this.asked;
    this.state.leftCnt = leftCnt;
    this.hand = { results, round: this.state.round };
    this.refresh();
    this.showCards(results);
  }

  /**
   * The groups are not filled in here but by the state that this query brings back.
   */
  GC_THOUSAND_DRAWCARD_SELECTED() {
    this.hand = undefined;
    if (this.tab) Msg.CG_ABS_ACT_DETAIL_QUERY(this.tab.id);
  }

  private choose(group: number) {
    const { state } = this;
    if (!state?.groups[group - 1]?.heros.length) return;
    qianchouSuccessPanel.instance.choose(
      { groups: state.groups, isOpen: !state.status, take: (wanted) => this.take(wanted) },
      group,
    );
    qianchouSuccessPanel.instance.showOver(this);
  }

  private take(group: number) {
    const isSent = this.claim(group);
    // The reward handler reads no group from its answer, so the one asked for is remembered here.
    if (isSent) this.wanted = group;
    return isSent;
  }

  GC_THOUSAND_DRAWCARD_REWARD() {
    const { state, wanted } = this;
    if (!state || !wanted) return;
    // Assigns into the same object, so the groups stay in place for showCards below. With status
    // set and no draws left, the stands show the stamp and turn grey.
    this.state = Object.assign(state, { status: wanted, leftCnt: 0 });
    this.refresh();
    this.showCards(state.groups[wanted - 1].heros);
  }

  private showCards(results: readonly DrawResultInfo[]) {
    RewardSuccessPanel.instance.show(Panel.THOUSAND_DRAWS, results, 0, 0, '');
  }
}
