import { Help } from '../../../data/Help';
import { tween } from '../../../engine/tweens';
import { BuyTenPanel } from '../../../gamekit/dialogs/BuyTenPanel';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { isTAMRIK } from '../../../uikit/edition';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { type DrawTreasureRecordInfo, Msg, only } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { DragonTreasurePanel2Scene } from './DragonTreasurePanel2.scene';
import { type Found, RingPage } from './RingPage';
import { run } from './ring';
import { STEP } from './sizes';

const HIT = 10193;
/** Of the options that the server tells. */
const [ONE, TEN] = [0, 2];

/** A pearl races around a dial to the prize. Each of these events is somewhere else. */
export class DragonTreasurePanel2 extends RingPage<typeof DragonTreasurePanel2Scene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonTreasurePanel2Scene;
  protected readonly tick = 50;
  protected readonly draw = this.drawAfter(200);
  protected readonly runOf = run;
  /** Where the pearl has stopped last, by the panel ids of the events. */
  private readonly landed = new Map<number, number>();

  protected override picturesOf({ panelID }: EventTab) {
    return {
      ground: `dragonTreasure/${panelID}.jpg`,
      dial: `dragonTreasure/dial_${panelID}.png`,
      imgTitle: `cn/dragonTreasure/${panelID}.png`,
    };
  }
  protected lineOf({ record }: DrawTreasureRecordInfo) {
    return record;
  }

  protected override onFirst() {
    const { ui } = this;
    super.onFirst();
    ui.money1.init(undefined, () => this.treasure && BuyTenPanel.instance.show(this.treasure.costItem.id));
    this.press(ui.btnOnce.press, () => this.drawBy(ONE));
    this.press(ui.btnTen.press, () => this.drawBy(TEN));
    this.press('btnTanhao', () => {
      const id = this.tab?.id ?? 0;
      CommonHelpPanel.instance.show(Help.DRAGON_TREASURE_CHANCES, 0, () => Msg.CG_ABS_ACT_DRAWTREASURE_DRAW_INFO(id));
    });
  }

  protected override onAppear() {
    super.onAppear();
    const cell = this.landed.get(this.tab?.panelID ?? 0) ?? 0;
    this.at = cell;
    this.ui.comet.rotation = cell * STEP;
    if (cell) this.light();
  }

  protected override moveTo(cell: number) {
    super.moveTo(cell);
    const { comet } = this.ui;
    // It never runs back.
    comet.rotation %= 360;
    const ahead = (cell * STEP - comet.rotation + 360) % 360;
    tween(this.shown, comet, { rotation: comet.rotation + ahead }, this.tick);
  }

  protected override land({ panelId, items, end }: Found) {
    if (end === undefined) return;
    this.landed.set(panelId, end);
    if (!this.inStage()) return;
    this.moveTo(end);
    if (items.length > 1) this.leave();
    else playMagicOnce(this.ui.slots[end], 55, 55, HIT);
  }

  override onShow() {
    super.onShow();
    this.showPictures();
    const { ui, treasure } = this;
    if (!treasure) return;
    const { costItem, options } = treasure;
    const skin = itemPicture(costItem.icon);
    ui.money1.visible = costItem.id > 0;
    ui.money1.setIcon(skin);
    ui.money1.hideAdd(!isTAMRIK());
    ui.money1.showHeld(costItem.id);
    for (const [button, option] of [
      [ui.btnOnce, ONE],
      [ui.btnTen, TEN],
    ] as const) {
      const count = options[option]?.cnt;
      button.visible = !!count;
      button.press.disabled = this.draw.isSecret;
      showDrawPrice(button, skin, count ?? 0);
    }
  }
}
