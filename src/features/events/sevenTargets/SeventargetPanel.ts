/*
 * Shows the targets, packs and point chests of a seven day event and sends what the player claims
 * or buys. Two answers feed it: one carries the whole event together with the list of today, the
 * other just the list of a chosen day. Both go through takeList, which compares their day with the
 * wanted and the shown one before it keeps the tags. onShow then fills the whole panel, while a
 * change of tab goes to showList alone and asks the server nothing.
 */
import { ItemConst } from '../../../data/ItemConst';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { EventBus, EventPage, Lang, Msg, only, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import { readyFirst } from '../../../gamekit/events/TasksPage';
import { showPointBoxes } from '../../../gamekit/widgets/showPointBoxes';
import { showRewardRow } from '../../../gamekit/widgets/showRewardRow';
import type { SevenDayTargetAimInfo, SevenDayTargetLibaoInfo } from '../../../net/records';
import { endIn } from '../../../uikit/countdown';
import { numberFix, shareOf } from '../../../uikit/numbers';
import { goToTask } from '../../../uikit/panels/goToTask';
import { itemPicture } from '../../../uikit/pictures';
import { Claim, setDot, showOldPrice, showPrice } from '../../../uikit/rewards';
import { SeventargetPanelScene } from './SeventargetPanel.scene';
import { titleOf } from './titles';

type Event = ReceivedFields['GC_SEVENDAYTARGET_QUERY'];

/** Of a tab. */
const TagState = { READY: 1, DONE: 2 } as const;
/** The tab of the packs. */
const PACKS = 3;

/** Targets for each of seven days, whose points open five chests. */
export class SeventargetPanel extends EventPage<typeof SeventargetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SeventargetPanelScene;
  /** From 1; 0 for today, whichever that is. */
  private readonly day = this.subject(0);
  /**
   * Set by the first GC_SEVENDAYTARGET_QUERY. onShow and choose read it without a check, so that
   * answer has to come before them.
   */
  private event!: Event;
  private endsAt = 0;
  /** Of the day that is shown. */
  private tags: Event['day']['tags'] = [];

  /** Which of its tabs is shown. */
  private tag = 0;

  /**
   * The next visit begins at the first tab again.
   */
  protected override onLeft() {
    this.tag = 0;
  }

  /** Only the list of today tells it. */
  protected override get end() {
    return this.endsAt;
  }

  /**
   * The event itself is asked for in any case, as points, chests and dots come with it. The list
   * of a day follows only when a day is wanted; with 0 the first answer already holds the right
   * one.
   */
  protected override askAbout(tab: EventTab) {
    const { wanted } = this.day;
    return super.askAbout(tab) && (!wanted || Msg.CG_SEVENDAYTARGET_DAY_QUERY(tab.id, wanted));
  }

  /** It comes with the list of today, whatever the player looks at. */
  GC_SEVENDAYTARGET_QUERY(event: Event) {
    this.event = event;
    this.endsAt = endIn(event.leftTime);
    // Turns 0 into the number of today, and leaves a day that the player has chosen as it is.
    this.day.wanted ||= event.day.day;
    this.takeList(event.day);
  }
  GC_SEVENDAYTARGET_DAY_QUERY({ day }: ReceivedFields['GC_SEVENDAYTARGET_DAY_QUERY']) {
    this.takeList(day);
  }
  /**
   * The answer names just the reward, so its state is changed in the stored event and the panel is
   * drawn from that. An id that is not found changes nothing.
   */
  GC_SEVENDAYTARGET_JIFEN_GET({ rewardId }: ReceivedFields['GC_SEVENDAYTARGET_JIFEN_GET']) {
    for (const reward of this.event?.rewards ?? []) if (reward.id === rewardId) reward.state = Claim.TAKEN;
    this.refresh();
  }

  /**
   * Keeps a list if it is for the wanted or the shown day, and drops the tags of others. With day
   * 1 wanted and shown on day 2, the list of today that comes along leaves the tags of day 1 in
   * place. Only the list of the wanted day counts as the answer; for others the panel is merely
   * refreshed, since points or dots may have changed.
   */
  private takeList({ day, tags }: Event['day']) {
    const { wanted, shown } = this.day;
    if (day === wanted || day === shown) this.tags = tags;
    if (day === wanted) this.answered();
    else this.refresh();
  }

  protected override onFirst() {
    const { tabs, days } = this.ui;
    // Sent by showTargets when a target has led the player to another panel.
    EventBus.on('sevenTargetClose', this, () => this.close());
    tabs.on('choose', this, () => {
      this.tag = tabs.selected;
      this.showList();
    });
    // Days count from 1 and buttons from 0, so the first button chooses day 1.
    days.forEach((button, i) => {
      this.press(button, () => this.choose(i + 1));
    });
  }

  private choose(day: number) {
    // A day still to come gets a message, and neither the wanted day nor the light moves.
    if (day > this.event.today) Toast.show(Lang.fill('第{1}天开放', [day]));
    else if (day !== this.day.wanted) {
      this.day.wanted = day;
      // The button lights up at once, though the list changes only when its answer is there.
      this.light(day);
      this.present();
    }
  }
  private light(day: number) {
    this.ui.days.forEach((button, i) => {
      button.selected = i + 1 === day;
    });
  }

  override onShow() {
    const { ui, event, tags } = this;
    this.showEnd(ui.txtEnd);
    // The order of the rewards is kept, so the index of a pressed chest also finds its id in
    // event.rewards.
    const chests = event.rewards.map(({ needJifen: need, items, state }) => ({ need, items, state }));
    showPointBoxes(this, ui.score, event.jifen, chests, (i) =>
      Msg.CG_SEVENDAYTARGET_JIFEN_GET(this.tab!.id, event.rewards[i].id),
    );
    // Follows the wanted day and not the shown one, so a refresh during a slow change does not put
    // the light back.
    this.light(this.day.wanted);
    ui.days.forEach((button, i) => {
      button.cell.setItemData(event.items[i]);
      button.dot.visible = event.dots[i] === 1;
    });
    // There may be more tags than tabs, so a tab is looked up before its label is set.
    tags.forEach(({ tagName, state }, i) => {
      const tab = ui.tabs.item(i);
      if (tab) tab.label = titleOf(tagName);
      setDot(tab, state === TagState.READY);
    });
    // There are three ticks for four tabs; the tab of the packs has none. A tag that is missing
    // hides its tick.
    ui.done.forEach((mark, i) => {
      mark.visible = tags[i]?.state === TagState.DONE;
    });
    ui.tabs.selected = this.tag;
    this.showList();
  }

  private showList() {
    const { aims, packs } = this.ui;
    // Three tabs share the list of targets, so it is told the day and the tab, such as '2 1'. The
    // packs have one tab, and the day is enough.
    aims.about = `${this.day.shown} ${this.tag}`;
    packs.about = this.day.shown;
    // Missing when the list has fewer tags than tabs; the list below is then shown empty.
    const tag = this.tags[this.tag];
    aims.visible = this.tag !== PACKS;
    packs.visible = !aims.visible;
    if (aims.visible) this.showTargets(tag?.aims ?? []);
    else this.showPacks(tag?.libaos ?? []);
  }

  /**
   * Sorts a copy, so the received list keeps its order. A row names a way to go only if the target
   * has a panel.
   */
  private showTargets(targets: readonly SevenDayTargetAimInfo[]) {
    this.ui.aims.show(
      targets.toSorted(readyFirst),
      (row, { id, desc: task, items: rewards, state, nowValue: done, maxValue: of, panelID }) => {
        showRewardRow(row, { task, rewards, state, done, of, way: panelID ? '前往' : '' });
        row.rewards.setChoose(state === Claim.TAKEN);
        // A taken target needs no progress, so its bar goes.
        row.bar.visible = state !== Claim.TAKEN;
        row.bar.value = shareOf(done, of);
        this.ask(row.claim.take, () => {
          // A state other than 0 sends the claim. At 0 the same button leads to where the target
          // is done, and false says that there is nothing to send.
          if (state) return Msg.CG_SEVENDAYTARGET_AIM_GET(this.tab!.id, id);
          // This panel closes only if the way led somewhere; otherwise the player stays here.
          if (goToTask(panelID)) EventBus.event('sevenTargetClose');
          return false;
        });
      },
    );
  }

  /**
   * Packs stand in the order of their ids, so a bought one keeps its place, unlike a target that
   * has been taken.
   */
  private showPacks(packs: readonly SevenDayTargetLibaoInfo[]) {
    const ingots = itemPicture(ItemConst.ITEM_ZUANSHI);
    this.ui.packs.show(
      packs.toSorted((a, b) => a.id - b.id),
      (row, { id, desc, items, state, oldPrice: before, newPrice }) => {
        const isBought = state === Claim.TAKEN;
        row.txtName.text = desc;
        row.items.setDatas(items);
        row.items.setChoose(isBought);
        // Both prices give way to the label of a bought pack; exactly one of the two is seen.
        row.buy.visible = row.old.visible = !isBought;
        row.soldOut.visible = isBought;
        row.soldOut.label = '已购买';
        showOldPrice(row.old, numberFix(before), ingots);
        showPrice(row.buy, numberFix(newPrice), ingots);
        this.ask(row.buy.press, () => Msg.CG_SEVENDAYTARGET_LIBAO_BUY(this.tab!.id, id));
      },
    );
  }
}
