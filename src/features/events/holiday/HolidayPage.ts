/*
 * Runs a holiday event in which presents are made from a material, and tasks and totals bring
 * further rewards. The server's answer is stored and drawn by onShow; subclasses supply dress,
 * pictures and wording. A press on a make button opens a request, and the next answer with a
 * higher count closes it and starts the animation. The gains wait until that has ended, and no new
 * order goes out meanwhile.
 */
import { ResLoader } from '../../../base/ResLoader';
import { skeletonFiles } from '../../../base/SkeletonResource';
import { SoundManager } from '../../../base/SoundManager';
import { after } from '../../../engine/timers';
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { Gains } from '../../../gamekit/dialogs/Gains';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { EventBus, EventPage, Msg, type ReceivedFields, set } from '../../../gamekit/events/page';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { knownOf } from '../../../gamekit/widgets/secretMoney';
import type { HolidayGiftTaskInfo, HolidayTaskInfo } from '../../../net/records';
import { once } from '../../../uikit/Consent';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { setShake } from '../../../uikit/motion';
import { numberFix } from '../../../uikit/numbers';
import { itemPicture } from '../../../uikit/pictures';
import { Claim } from '../../../uikit/rewards';
import { isWaiting } from '../../../uikit/waiting';
import { ChristmasNewRewardPanel } from './ChristmasNewRewardPanel';
import type { ChristmasNewPanelScene } from './holiday.scene';
import type { Dress } from './themes';

const SHINE = 10420;
const BURST = 'holiday/presents';
const SOUND = 'present';
const TEN = 10;
/** As the server knows the buttons. */
const [MAKE_ONE, MAKE_TEN] = [1, 2];
/** Until the presents are there that were made. */
const WORKS = 1000;
/**
 * Milliseconds between two bursts.
 */
const NEXT = 150;
/**
 * Ten presents still give no more than five bursts.
 */
const BURSTS = 5;

export type Holiday = ReceivedFields['GC_HOLIDAY_QUERY'];
type View = HolidayPage['ui'];

/** Presents of a holiday: made of a material, one or ten at a time. */
export abstract class HolidayPage extends EventPage<typeof ChristmasNewPanelScene> {
  protected abstract readonly help: number;
  private holiday?: Holiday;
  private readonly request = new DrawRequest();
  /**
   * Size of the last order sent, which sets the number of bursts.
   */
  private made = 0;

  protected abstract dressFor(theme: number): Dress;
  /** Pictures of the theme: a present, open or closed, and the light behind a task. */
  protected abstract giftPicture(theme: number, isOpen: boolean): string;
  protected abstract taskPicture(theme: number, isDone: boolean): string;
  protected abstract showWords(holiday: Holiday): void;

  GC_HOLIDAY_QUERY(holiday: Holiday) {
    // Must be read before the new state replaces it, as only a risen count shows that presents
    // were made.
    const before = this.holiday?.count ?? 0;
    this.holiday = holiday;
    // Other news may come while the server thinks about it.
    if (this.request.isOpen && holiday.count > before) this.showMaking();
    this.answered(holiday.leftTime);
  }

  GC_HOLIDAY_REWARD_QUERY({ rewards }: ReceivedFields['GC_HOLIDAY_REWARD_QUERY']) {
    // An answer that comes after the page was left opens nothing.
    if (this.inStage()) ChristmasNewRewardPanel.instance.show(rewards);
  }

  updateNeedNum() {
    this.refreshSoon();
  }

  /**
   * Files to have ready for a theme: four pictures and the two of the figure at work. Theme 0
   * means the server has not answered, so none can be named.
   */
  protected override filesOf(_: unknown, theme = 0) {
    if (!theme) return [];
    return [
      ...[true, false].flatMap((is) => [this.giftPicture(theme, is), this.taskPicture(theme, is)]),
      ...['sk', 'png'].map((ending) => `res/spine/holiday/${theme}.${ending}`),
    ];
  }

  protected override onFirst() {
    const { ui } = this;
    // Loaded ahead, so that picture and sound of the first burst are there on time.
    ResLoader.preLoad([...skeletonFiles(`res/spine/${BURST}`), SoundManager.fileOf(`ui/${SOUND}`)]);
    followBag(this);
    this.press(ui.btnOne.press, () => this.make(MAKE_ONE));
    this.press(ui.btnTen.press, () => this.make(MAKE_TEN));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(this.help));
    this.press('btnYL', () => this.tab && Msg.CG_HOLIDAY_REWARD_QUERY(this.tab.id));
    this.press('itemBg', () => {
      // The first cost is the material itself; before the first answer a tap does nothing.
      const material = this.holiday?.costs[0];
      if (material) EventBus.event('open_tip', GridDataFactory.getGridData(material));
    });
  }

  /** Whoever has left in the middle of it finds nobody at work. */
  protected override onAppear() {
    this.ui.maker.play('idle', true);
  }

  private make(kind: number) {
    const { tab } = this;
    // The last ones are still on their way.
    if (tab && !Gains.isAwaited && this.request.send(() => Msg.CG_HOLIDAY_MAKE(tab.id, kind))) {
      // Noted only if the request went out, so a refused press cannot change the bursts of the
      // order under way.
      this.made = kind === MAKE_TEN ? TEN : 1;
    }
  }

  private showMaking() {
    // Closed even when the page is out of sight; otherwise a later rise of the count would count
    // as its answer.
    this.request.answered();
    if (!this.inStage()) return;
    const { maker, sparks } = this.ui;
    const bursts = Math.min(this.made, BURSTS);
    maker.play('make', true);
    for (let i = 0; i < bursts; i++) {
      // Bursts start halfway through the work: at 500, 650, 800 ms and so on.
      after(this.shown, `present${i}`, WORKS / 2 + i * NEXT, () => {
        // The first two rise in the middle, the third to the right, the fourth to the left and the
        // fifth in the middle again, each 12 higher than the last.
        playMagicOnce(sparks, ((i % 3) - 1) * 90 * Math.sign(i), -i * 12, BURST);
        SoundManager.playUISound(SOUND, undefined, 1 + i * 0.08);
      });
    }
    // One present takes 1000 + 150 = 1150 ms, ten take 1000 + 5 * 150 = 1750.
    const all = WORKS + bursts * NEXT;
    after(this.shown, 'rest', all, () => maker.play('idle', true));
    // Gains appear when the figure comes to rest, and make refuses new orders as long as they are
    // awaited.
    Gains.waitFor(this.ui, all);
  }

  override onShow() {
    const { ui, holiday } = this;
    // The page may be shown before the first answer, with nothing to draw yet.
    if (!holiday) return;
    const { theme, count, tasks, gifts } = holiday;
    const dress = this.dressFor(theme);
    this.showPictures();
    this.showEnd(ui.txtEnd);
    set(ui.txtEnd, dress.time);
    set(ui.txtMakeCnt, dress.made);
    ui.maker.body = `holiday/${theme}`;
    this.showCosts(holiday, dress);
    // The scene has a fixed number of views. Those beyond the list are hidden, and tasks beyond
    // the views are not shown.
    ui.tasks.forEach((view, i) => {
      view.visible = i < tasks.length;
      if (view.visible) this.showTask(view, tasks[i], theme, dress);
    });
    ui.gifts.forEach((view, i) => {
      // Read for hidden views too, so a dress needs a place for every gift view in the scene, not
      // just for the gifts in use.
      const [x, y] = dress.places[i];
      set(view, { x, y, visible: i < gifts.length });
      if (view.visible) this.showGift(view, gifts[i], count, theme, dress);
    });
    this.showWords(holiday);
  }

  private showCosts({ costs: [one, ten] }: Holiday, dress: Dress) {
    const { iconItem, txtCnt, btnOne, btnTen } = this.ui;
    if (!one) return;
    iconItem.skin = itemPicture(one.icon);
    txtCnt.rawText = numberFix(knownOf(one.id));
    txtCnt.color = dress.costs;
    showDrawPrice(btnOne, itemPicture(one.icon), one.cnt);
    // Without a price of its own, ten cost ten times one: 3 apiece makes 30.
    showDrawPrice(btnTen, itemPicture((ten ?? one).icon), ten?.cnt ?? TEN * one.cnt);
  }

  private showTask(
    view: View['tasks'][number],
    { id, desc, have, need, state, item }: HolidayTaskInfo,
    theme: number,
    dress: Dress,
  ) {
    // Colour, count and light follow the progress, while tapping and the taken mark follow the
    // state the server gives.
    const isDone = have >= need;
    set(view.txtDesc, dress.task);
    view.txtDesc.text = desc;
    set(view.txtCnt, isDone ? dress.done : dress.open);
    view.txtCnt.rawText = `(${have}/${need})`;
    view.imgLight.skin = this.taskPicture(theme, isDone);
    // A task may come without an item; its picture is then left empty.
    view.imgItem.skin = item[0] ? itemPicture(item[0].icon) : '';
    view.imgGet.visible = state === Claim.TAKEN;
    // Ready is claimed, taken does nothing, and before that a tap shows what the task will bring.
    view.on('tap', view, () => {
      if (state === Claim.READY) this.take((event) => Msg.CG_HOLIDAY_GET_TASK(event, id));
      else if (state !== Claim.TAKEN) RewardPanel.instance.show(item);
    });
  }

  private showGift(
    view: View['gifts'][number],
    { index, need, state, reward }: HolidayGiftTaskInfo,
    count: number,
    theme: number,
    dress: Dress,
  ) {
    const isReady = state === Claim.READY;
    // Any state but 0 counts as reached and opens the present, whether or not the reward was
    // taken.
    set(view.txtCnt, state ? dress.reached : dress.below);
    view.txtCnt.rawText = this.progressOf(count, need);
    view.imgGift.skin = this.giftPicture(theme, state !== 0);
    view.imgGet.visible = state >= Claim.TAKEN;
    setShake(view.imgGift, isReady);
    // A 0 in place of the effect's number means no shine, so it goes out once the reward is taken.
    keepMagic(view.magicBox, 0, 0, isReady ? SHINE : 0, { scale: 1.4 });
    // Other than with tasks, a tap still shows the reward after it was taken.
    view.on('tap', view, () => {
      if (isReady) this.take((event) => Msg.CG_HOLIDAY_GET_GIFT(event, index));
      else RewardPanel.instance.show(reward);
    });
  }

  /**
   * Plain count by default, such as 3/10; a subclass may write it differently.
   */
  protected progressOf(count: number, need: number) {
    return `${count}/${need}`;
  }

  /**
   * Common way for tasks and gifts to claim. It needs a tab for the event's id and sends nothing
   * while the page still waits for an answer.
   */
  private take(send: (event: number) => boolean) {
    const { tab } = this;
    if (tab && !isWaiting(this)) once(() => send(tab.id));
  }
}
