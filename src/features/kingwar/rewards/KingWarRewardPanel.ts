/*
 * Asks for one tab's rewards at a time and draws them. show() wants the first tab and opens, and
 * query() sends the number of the wanted tab. The reply comes through one of two handlers, one
 * filling the task rows and the three lines, the other the places. Each handler drops a reply for
 * a tab that is no longer wanted and otherwise calls answered(). onShow() then draws by the shown
 * tab, which is kept apart from the wanted one.
 */
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import { showTiers } from '../../../gamekit/widgets/showTiers';
import type { KingBattleRankRewardInfo, KingBattleRewardInfo } from '../../../net/records';
import { SLIDE } from '../../../uikit/openEffects';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { rankPicture } from '../rankPicture';
import { inOrder } from './inOrder';
import { KingWarRewardPanelScene } from './KingWarRewardPanel.scene';

/** The first and the last tab, by the numbers that the server has for them. */
const DAILY = 1;
const PLACES = 3;

/** Bits of what can be taken. */
const Dot = { DAILY: 2, RANKS: 4 } as const;

/** What the ladder brings: every day, with each rank, and at the end of the season. */
export class KingWarRewardPanel extends BasePanel<typeof KingWarRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingWarRewardPanelScene;
  private readonly type = this.subject<number>(DAILY);
  private icon = 0;
  private dots = 0;
  private lines = { rank: '', score: '', highest: '' };
  private tasks: readonly KingBattleRewardInfo[] = [];
  private places: readonly KingBattleRankRewardInfo[] = [];

  /** With the badge of the player's rank. */
  show(icon: number) {
    this.icon = icon;
    this.type.wanted = DAILY;
    this.open();
  }

  protected override query() {
    return Msg.CG_KINGBATTLE_REWARD_QUERY(this.type.wanted);
  }

  GC_KINGBATTLE_REWARD_QUERY(told: ReceivedFields['GC_KINGBATTLE_REWARD_QUERY']) {
    // The dots concern the tabs together, so they are kept even when the rest of the reply is
    // dropped on the next line.
    this.dots = told.dots;
    if (told.type !== this.type.wanted) return;
    this.tasks = inOrder(told.rewards);
    this.lines = {
      rank: Lang.getLang(told.lvName),
      score: Lang.getLang('我的积分：') + told.score,
      highest: Lang.getLang('最高段位：') + Lang.getLang(told.maxLvName),
    };
    this.answered();
  }

  GC_KINGBATTLE_REWARD_RANK({ rank, rewards, dots }: ReceivedFields['GC_KINGBATTLE_REWARD_RANK']) {
    this.dots = dots;
    if (this.type.wanted !== PLACES) return;
    this.places = rewards;
    // Only the first line is replaced, so score and highest keep what a task tab has left there. A
    // rank of 0 means not being on the list.
    this.lines.rank = rank > 0 ? Lang.getLangArg('第{1}名', [rank]) : Lang.getLang('未上榜');
    this.answered();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.setDialog(true, 0.8, SLIDE);
    this.askByTab(tabs, this.type, DAILY);
  }

  override onShow() {
    const { ui, lines } = this;
    const type = this.type.shown;
    // Types count from 1 and tabs from 0, so type 3 selects tab 2.
    ui.tabs.selected = type - 1;
    // Each dot is one bit: dots of 6 light both tabs, 4 lights the second alone.
    setDot(ui.tabs.item(0), (this.dots & Dot.DAILY) > 0);
    setDot(ui.tabs.item(1), (this.dots & Dot.RANKS) > 0);
    ui.rank.skin = rankPicture(this.icon);
    ui.txtNow.text = type === PLACES ? '我的排名' : '当前阶段';
    ui.txtRank.rawText = lines.rank;
    ui.txtScore.rawText = lines.score;
    ui.txtHighest.rawText = lines.highest;
    ui.tasks.visible = type !== PLACES;
    ui.tiers.visible = type === PLACES;
    if (type === PLACES) showTiers(ui.tiers, this.places);
    else this.showTasks(type);
  }

  private showTasks(type: number) {
    this.ui.tasks.about = type;
    this.ui.tasks.show(this.tasks, (row, { id, desc, nowValue, maxValue: of, state, items: rewards }) => {
      // Progress stops at the goal: 7 out of 5 is shown as 5.
      const done = Math.min(nowValue, of);
      // Spreading false adds nothing, so progress is passed on the daily tab alone.
      showRewardRow(row, { task: desc, rewards, state, ...(type === DAILY && { done, of }) });
      this.ask(row.claim.take, () => Msg.CG_KINGBATTLE_REWARD_GET(type, id));
    });
  }
}
