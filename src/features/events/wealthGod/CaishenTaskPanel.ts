import { Help } from '../../../data/Help';
import type { ViewOf } from '../../../engine/scene';
import { isMoving, tween } from '../../../engine/tweens';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import type { CaishenExchangeInfo, CaishenTaskGroupInfo, CaishenTaskInfo } from '../../../net/records';
import { endIn } from '../../../uikit/countdown';
import { type BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { goToTask } from '../../../uikit/panels/goToTask';
import { itemPicture } from '../../../uikit/pictures';
import { centerCells, centerRow } from '../../../uikit/places';
import { showPrice } from '../../../uikit/rewards';
import { CaishenTaskPanelScene } from './CaishenTaskPanel.scene';
import { currentPrize, isTaken } from './prizes';
import { PAGE } from './sizes';

const [TASKS, PRIZES] = [0, 1];
const DONE = 1;
/** The place of the great prize. */
const GREAT = 7;
const SLIDE = 100;

type Page = ViewOf<typeof CaishenTaskPanelScene>['pages'][number];
type Slot = Page['slots'][number];

/** What is done for the god of wealth brings hammers; they buy seven prizes in a row, of which the last is a great one. */
export class CaishenTaskPanel extends EventPage<typeof CaishenTaskPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaishenTaskPanelScene;
  private readonly board = this.subject(PRIZES);
  private prizes!: ReceivedFields['GC_ABS_ACT_CAISHEN_TASK_QUERY'];
  private endsAt = 0;
  private tasks: readonly CaishenTaskInfo[] = [];
  /** The place of the page in sight, and which of the two views shows it. */
  private page = 0;
  private front = 0;

  /** It always begins with the prizes. */
  protected override onHosted(host: BasePanel) {
    super.onHosted(host);
    this.board.wanted = PRIZES;
    this.page = 0;
  }

  /** Only the prizes tell it. */
  protected override get end() {
    return this.endsAt;
  }

  protected override askAbout(tab: EventTab) {
    return this.board.wanted === TASKS ? Msg.CG_ABS_ACT_CAISHEN_TASK_LIST(tab.id) : super.askAbout(tab);
  }

  GC_ABS_ACT_CAISHEN_TASK_QUERY(prizes: ReceivedFields['GC_ABS_ACT_CAISHEN_TASK_QUERY']) {
    this.prizes = prizes;
    this.endsAt = endIn(prizes.leftTime);
    if (this.board.wanted === PRIZES) this.answered();
    else this.refresh();
  }
  GC_ABS_ACT_CAISHEN_TASK_LIST({ tasks }: ReceivedFields['GC_ABS_ACT_CAISHEN_TASK_LIST']) {
    if (this.board.wanted !== TASKS) return;
    this.tasks = tasks.toSorted((a, b) => a.state - b.state || a.taskID - b.taskID);
    this.answered();
  }
  GC_ABS_ACT_CAISHEN_TASK_DH({ groupId, exchangeId }: ReceivedFields['GC_ABS_ACT_CAISHEN_TASK_DH']) {
    const prizes = this.prizes?.groups.find(({ groupID }) => groupID === groupId)?.items ?? [];
    for (const prize of prizes) if (prize.dhID === exchangeId) prize.state = 1;
    this.refresh();
  }
  GC_ABS_ACT_CAISHEN_TASK_UPDATE({ cnt }: ReceivedFields['GC_ABS_ACT_CAISHEN_TASK_UPDATE']) {
    if (!this.prizes) return;
    this.prizes.item.cnt = cnt;
    this.refresh();
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.WEALTH_GOD_TASKS));
    this.press('btnPer', () => this.slide(-1));
    this.press('btnNext', () => this.slide(1));
    tabs.on('choose', this, () => {
      this.board.wanted = tabs.selected;
      this.page = 0;
      this.present();
    });
  }

  override onShow() {
    const { ui, prizes } = this;
    const isAboutTasks = this.board.shown === TASKS;
    this.showEnd(ui.txtEnd);
    ui.money.init(undefined, undefined, itemPicture(prizes.item.icon));
    ui.money.updateMoney(prizes.item.cnt);
    ui.tabs.selected = this.board.shown;
    ui.tasks.visible = ui.boxAbout.visible = isAboutTasks;
    ui.boxReward.visible = !isAboutTasks;
    if (isAboutTasks) this.showTasks();
    else this.showPrizes();
  }

  private showTasks() {
    this.ui.tasks.show(this.tasks, (row, { desc: task, rewards, nowCnt: done, needCnt: of, state, panelID }) => {
      const isDone = state === DONE;
      showRewardRow(row, { task, rewards, done, of, state: isDone ? 2 : 0, way: '立即前往' });
      row.rewards.setChoose(isDone);
      row.claim.taken.label = '已发送';
      this.press(row.claim.take, () => goToTask(panelID));
    });
  }

  private showPrizes() {
    const { pages } = this.ui;
    const { groups } = this.prizes;
    const [front, back] = [pages[this.front], pages[1 - this.front]];
    front.visible = groups.length > 0;
    if (front.visible) this.showPage(front, groups[this.page]);
    if (!isMoving(front)) {
      front.x = 0;
      back.visible = false;
    }
    this.showDots();
  }

  /** The next page pushes the old one aside. While it does, nothing else moves. */
  private slide(step: number) {
    const { pages } = this.ui;
    const next = this.prizes.groups[this.page + step];
    const [front, back] = [pages[this.front], pages[1 - this.front]];
    if (!next || isMoving(front)) return;
    this.page += step;
    this.front = 1 - this.front;
    this.showPage(back, next);
    back.visible = true;
    back.x = step * PAGE.width;
    tween(this.shown, front, { x: -step * PAGE.width }, SLIDE);
    tween(this.shown, back, { x: 0 }, SLIDE, { done: () => this.refresh() });
  }

  private showDots() {
    const { dots, btnPer, btnNext } = this.ui;
    const { groups } = this.prizes;
    centerCells(dots, groups.length);
    dots.show(groups, ({ dot }, _, i) => {
      dot.ui.imgBright.visible = i === this.page;
    });
    btnPer.disabled = this.page <= 0;
    btnNext.disabled = this.page >= groups.length - 1;
  }

  private showPage(page: Page, { groupID, items }: CaishenTaskGroupInfo) {
    const current = currentPrize(items);
    page.slots.forEach((slot, i) => {
      const place = items.findIndex(({ index }) => index === i + 1);
      slot.visible = place >= 0;
      if (slot.visible) this.showPrize(slot, items[place], groupID, place === current);
    });
  }

  private showPrize(
    slot: Slot,
    { item, need, dhID, index, state }: CaishenExchangeInfo,
    group: number,
    isNext: boolean,
  ) {
    const { cnt: held, icon } = this.prizes.item;
    const isGreat = index === GREAT;
    const isOpen = !isTaken({ state });
    const skin = itemPicture(icon);
    const buy = () => Msg.CG_ABS_ACT_CAISHEN_TASK_DH(this.tab!.id, group, dhID);
    slot.cell.setItemData(item);
    slot.cell.setGet(!isOpen);
    slot.ground.skin = `common/row${isOpen && isNext ? '_on' : ''}.png`;
    slot.btnGet.visible = isGreat && isOpen;
    slot.btnGet.disabled = !isNext;
    slot.buy.visible = !isGreat && isOpen && isNext;
    slot.buy.press.disabled = need > held;
    slot.box.visible = !isGreat && isOpen && !isNext;
    slot.box.icon.skin = skin;
    slot.box.count.rawText = need;
    centerRow([slot.box.icon, slot.box.count], slot.width, 4);
    showPrice(slot.buy, need, skin);
    this.ask(slot.btnGet, buy);
    this.ask(slot.buy.press, buy);
  }
}
