/*
 * Lets off rockets, one or ten at a time, for prizes and for points that open boxes. A press sends
 * a request and keeps the number asked for. When an answer shows more points, the rockets fly, and
 * the gains are held back until they have opened. The list of wins waits as well, so that it does
 * not give the prizes away early.
 */
import { ResLoader } from '../../../base/ResLoader';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { Gains } from '../../../gamekit/dialogs/Gains';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { EventPage, Msg, only, type ReceivedFields } from '../../../gamekit/events/page';
import { WinsLog } from '../../../gamekit/events/WinsLog';
import { fireworksFiles, letOff } from '../../../gamekit/fireworks/letOff';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { showPointBoxes } from '../../../gamekit/widgets/showPointBoxes';
import { itemPicture } from '../../../uikit/pictures';
import { NDPresentflowersPanelScene } from './flowers.scene';

const TEN = 10;

/** Rockets stand ready before the night sky. Each of them brings a prize, and all together four boxes. */
export class NDPresentflowersPanel extends EventPage<typeof NDPresentflowersPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = NDPresentflowersPanelScene;
  private told?: ReceivedFields['GC_ABS_ACT_ITEM_GIVE_QUERY'];
  private wins!: WinsLog;
  /**
   * Stays open from the sending until points have risen, so unrelated news does not end it.
   */
  private readonly request = new DrawRequest();
  /** How many the player wants to let off. */
  private count = 0;

  GC_ABS_ACT_ITEM_GIVE_QUERY(told: ReceivedFields['GC_ABS_ACT_ITEM_GIVE_QUERY']) {
    // Taken before the new state is stored, because points reads this.told.
    const before = this.points;
    this.told = told;
    // Other news may come while the server thinks about it, and refused ones stay on the ground.
    if (this.request.isOpen && this.points > before) this.fly();
    // Comes after fly, so that rockets in the air are already known to Gains when the page is
    // shown anew.
    this.answered(told.leftTime);
  }

  /** All boxes tell the same. */
  private get points() {
    return this.told?.rewards[0]?.nowScore ?? 0;
  }

  protected override onFirst() {
    const { ui } = this;
    // Loaded ahead, so the files are asked for before the first rocket needs them.
    ResLoader.preLoad(fireworksFiles());
    this.wins = new WinsLog(ui.wins);
    this.press(ui.btnOnce.press, () => this.light(1));
    this.press(ui.btnTen.press, () => this.light(TEN));
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.FLOWERS));
    this.press('btnReward', () => this.told && RewardPanel.instance.show(this.told.prizes));
    // Does nothing until the first answer has told which item it is.
    ui.rockets.bgClkFn = () => this.told && ItemConst.CG_ITEM_PATH(this.told.item.id);
  }

  protected override onLeft() {
    this.wins.reset();
  }

  override onShow() {
    const { ui, told } = this;
    if (!told) return;
    const { item, rewards, records } = told;
    const picture = itemPicture(item.icon);
    this.showEnd(ui.txtEnd);
    ui.rockets.setType(item.id);
    showDrawPrice(ui.btnOnce, picture, 1);
    showDrawPrice(ui.btnTen, picture, TEN);
    // Needs, items and states are renamed for the boxes. The callback gets a box's index, which is
    // turned back into the id the server knows.
    showPointBoxes(
      this,
      ui.boxes,
      this.points,
      rewards.map(({ needScore: need, item: items, status: state }) => ({ need, items, state })),
      (i) => this.claim(rewards[i].id),
      true,
    );
    // While rockets are in the air the records stay as they were; the refresh asked for in fly
    // gives them another chance.
    if (!Gains.isAwaited) this.wins.show(records);
  }

  private light(count: number) {
    const { tab } = this;
    // The last ones are still in the sky.
    if (!tab || Gains.isAwaited || !this.request.send(() => Msg.CG_ABS_ACT_ITEM_GIVE_DO(tab.id, count))) return;
    // Reached only if the request went out. A refused press must not change the number, as fly
    // still needs that of the pending one.
    this.count = count;
  }

  /** What they bring is told when they have opened. */
  private fly() {
    // Comes before the check of the stage, so a page that was closed meanwhile does not keep its
    // request open.
    this.request.answered();
    if (!this.inStage()) return;
    // The launch point lies 90 above the origin of lihua. It goes by way of the stage because
    // letOff is given places in the page's own coordinates.
    const { x, y } = this.ui.lihua.toStage(0, -90);
    Gains.waitFor(this.ui, letOff(this.ui, { ...this.ui.fromStage(x, y), count: this.count }));
    // The order matters: waitFor sets the wait for the time letOff returns, and what is shown next
    // falls under it.
    Gains.show(this, [], () => this.refresh());
  }
}
