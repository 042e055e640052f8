/*
 * Draws the reward track and the two task lists as three tabs of one panel. A tab sets the wanted
 * page, askAbout sends the query for it, and the answers are stored and handed to take, which
 * reports the page as answered or merely repaints. Pages count from 0 here but from 1 in the
 * messages, so queries add 1 and task answers subtract it. Tokens and pass come with the rewards,
 * and the task tabs need them too, so that track is kept whatever tab is wanted.
 */
import { Help } from '../../../data/Help';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { readyFirst } from '../../../gamekit/events/TasksPage';
import { showPassLevel } from '../../../gamekit/pass/showPassLevel';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { stagesReached } from '../../../gamekit/widgets/stages';
import { SLIDE } from '../../../uikit/openEffects';
import { Lang, Msg, only, Panel, PanelManager, type ReceivedFields, Toast } from '../../../uikit/panel';
import { goToTask } from '../../../uikit/panels/goToTask';
import { itemPicture } from '../../../uikit/pictures';
import { setDot } from '../../../uikit/rewards';
import { toMonthAndDay } from '../../../uikit/times';
import { ThemeTokenPanelScene } from './ThemeTokenPanel.scene';

/**
 * These are page numbers and tab positions at once: onShow uses them to pick the tab, and DAILY
 * goes out as type 2.
 */
const [REWARD, DAILY, WEEK] = [0, 1, 2];
const BOUGHT = 1;

/**
 * Ids that open a task tab directly. Ids not listed here fall back to REWARD in showGroup.
 */
const tabOf: Readonly<Record<number, number>> = { [Panel.THEME_TOKEN_DAILY]: DAILY, [Panel.THEME_TOKEN_WEEKLY]: WEEK };

interface Times {
  startTime: number;
  endTime: number;
}

/** Tasks of the day and the week bring tokens, and these open rewards along a track: more for whoever has bought the pass. */
export class ThemeTokenPanel extends EventPage<typeof ThemeTokenPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThemeTokenPanelScene;
  private readonly page = this.subject(REWARD);
  private track?: ReceivedFields['GC_THEMETOKEN_REWARD_QUERY'];
  private tasks: ReceivedFields['GC_THEMETOKEN_TASK_QUERY']['tasks'] = [];
  private times: Times = { startTime: 0, endTime: 0 };
  private dots: readonly number[] = [];

  /**
   * The wanted page is set before super runs, so that a query made from there already asks for the
   * right tab.
   */
  override showGroup(group: number, id = 0) {
    this.page.wanted = tabOf[id] ?? REWARD;
    super.showGroup(group, id);
  }

  /** What is left of it counts on any clock, a date only on the server's. */
  protected override get end() {
    // Answers give seconds and this getter milliseconds: 1000 becomes 1000000. Before the first
    // answer endTime is 0, so the fallback is 0 as well.
    return super.end || this.times.endTime * 1000;
  }

  /** Its group is known as long as it is open. */
  protected override query() {
    return this.inStage() && this.tab ? this.askAbout(this.tab) : super.query();
  }

  /** What the player has, and whether he has the pass, comes with the rewards. */
  protected override askAbout({ id }: EventTab) {
    // A task page takes two queries, rewards first: for WEEK that is type 1 and then type 3. If
    // the first is not sent, the second is not tried.
    const isKnown = this.page.wanted === REWARD || Msg.CG_THEMETOKEN_QUERY(id, REWARD + 1);
    return isKnown && Msg.CG_THEMETOKEN_QUERY(id, this.page.wanted + 1);
  }

  GC_THEMETOKEN_REWARD_QUERY(track: ReceivedFields['GC_THEMETOKEN_REWARD_QUERY']) {
    // Stored before take runs, because take may repaint at once and onShow reads it.
    this.track = track;
    this.take(track, REWARD);
  }
  GC_THEMETOKEN_TASK_QUERY(list: ReceivedFields['GC_THEMETOKEN_TASK_QUERY']) {
    const page = list.type - 1;
    // A late answer for a tab the player has left must not replace the list of the wanted one. Its
    // dots and dates are still used by take.
    if (page === this.page.wanted) this.tasks = list.tasks;
    this.take(list, page);
  }

  /** There are more tokens now. */
  GC_THEMETOKEN_TASK_GET() {
    if (this.tab) Msg.CG_THEMETOKEN_QUERY(this.tab.id, REWARD + 1);
  }

  /** What is told of another page than the wanted one may still have changed the dots. */
  private take({ dots, startTime, endTime }: Times & { dots: readonly number[] }, page: number) {
    this.dots = dots;
    this.times = { startTime, endTime };
    // With WEEK wanted and DAILY still shown, a reward answer repaints nothing, and the panel
    // waits for the week's tasks. Once WEEK is shown, the same answer refreshes the token count
    // and the dots.
    if (page === this.page.wanted) this.answered();
    else if (this.page.shown === this.page.wanted) this.refresh();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, SLIDE);
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.THEME_TOKEN));
    this.press('btnSuper', () => PanelManager.open(Panel.THEME_TOKEN_PURCHASE));
    this.askByTab(this.ui.tabs, this.page);
  }

  /**
   * Draws the page that is shown, which may lag behind the wanted one. Until a track has arrived,
   * the tokens, the lock and the pass button stay hidden.
   */
  override onShow() {
    const { ui, track, times, tab } = this;
    const page = this.page.shown;
    ui.txtTitle.text = tab?.name ?? '';
    ui.txtDate.rawText = `${Lang.getLang('活动时间：')}${toMonthAndDay(times.startTime)} - ${toMonthAndDay(times.endTime)}`;
    this.showEnd(ui.txtEnd);
    ui.tabs.selected = page;
    // Dots are matched to tabs by position, and a value of 1 lights one.
    for (const [i, dot] of this.dots.entries()) setDot(ui.tabs.item(i), dot === 1);
    ui.levels.visible = page === REWARD;
    ui.tasks.visible = page !== REWARD;
    ui.btnSuper.visible = !!track;
    ui.imgLock.visible = !!track && track.buyJHS !== BOUGHT;
    ui.token.visible = ui.txtCount.visible = !!track;
    if (track) {
      ui.token.skin = itemPicture(track.item.icon);
      ui.txtCount.rawText = track.item.cnt;
      ui.txtDesc.text = track.desc;
    }
    if (page === REWARD) this.showTrack();
    else this.showTasks();
  }

  private showTrack() {
    const { track } = this;
    if (!track) return;
    const { item, rewards, buyJHS } = track;
    const isBought = buyJHS === BOUGHT;
    const reached = stagesReached(
      rewards.map(({ needProcess }) => needProcess),
      item.cnt,
    );
    this.ui.levels.show(rewards, (row, { id, status: state, needProcess: need, rewardFree, rewardLock }, place) => {
      // State 2 means that the free half is taken, so the tier is ready again for an owner of the
      // pass. Without the pass it leads to the purchase instead.
      const isReady = state === 1 || (state === 2 && isBought);
      const level = {
        need,
        held: item.cnt,
        free: rewardFree,
        bought: rewardLock,
        state,
        isBought,
        isReady,
        waits: true,
      };
      const deed = showPassLevel(row, level, { place, count: rewards.length, reached });
      const { take } = row.claim;
      if (deed === 'claim') this.ask(take, () => !!this.tab && Msg.CG_THEMETOKEN_REWARD_GET(this.tab.id, id));
      else if (deed === 'wait') this.press(take, () => Toast.show(Lang.getLangArg('{1}不足', [item.name])));
      else if (deed) {
        // What remains is the tier whose other half needs the pass, so its button opens the offer.
        // A tier without a deed gets no handler here.
        take.label = '前往';
        this.press(take, () => PanelManager.open(Panel.THEME_TOKEN_PURCHASE));
      }
    });
  }

  private showTasks() {
    const type = this.page.shown + 1;
    // The sort works on the fresh array from map, so the stored list keeps its order. The status
    // is copied to state, the name the row code below reads.
    const tasks = this.tasks.map((task) => ({ ...task, state: task.status })).sort(readyFirst);
    this.ui.tasks.show(tasks, (row, { id, desc: task, curCnt: done, maxCnt: of, reward: rewards, panelID, state }) => {
      showRewardRow(row, { task, rewards, done, of, state, way: panelID ? '前往' : '' });
      if (state) this.ask(row.claim.take, () => !!this.tab && Msg.CG_THEMETOKEN_TASK_GET(this.tab.id, type, id));
      else {
        this.press(row.claim.take, () => {
          // The panel stays open when goToTask reports that it led nowhere.
          if (goToTask(panelID)) this.close();
        });
      }
    });
  }
}
