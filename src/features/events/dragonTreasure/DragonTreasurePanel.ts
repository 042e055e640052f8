import { ActionName } from '../../../data/ActionName';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { every } from '../../../engine/timers';
import { BuyTenPanel } from '../../../gamekit/dialogs/BuyTenPanel';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { isTAMRIK } from '../../../uikit/edition';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { type DrawTreasureRecordInfo, only } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { DragonTreasurePanelScene } from './DragonTreasurePanel.scene';
import { RingPage } from './RingPage';
import { next, oldRun } from './ring';

const BALL = ItemConst.ITEM_DRAGON_BALL;
const POINTS = ItemConst.ITEM_TREASYRE_POINTS;
const GLOWS = 10497;
const DRAGON = 90002;
const STROLL = 1000;
/** Of two buttons instead of three. */
const SIDE = 110;
/** Servers leave this colour of their records to the page. */
const NAME = '#e6e2f5';

/** The old dragon sits in the middle of his treasures, and a light strolls around him. */
export class DragonTreasurePanel extends RingPage<typeof DragonTreasurePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonTreasurePanelScene;
  protected readonly tick = 80;
  protected readonly draw = this.drawAfter(0);
  protected readonly runOf = oldRun;

  private get buttons() {
    const { btnOnce, btnFive, btnTen } = this.ui;
    return [btnOnce, btnFive, btnTen];
  }

  protected lineOf({ record }: DrawTreasureRecordInfo) {
    return record.replaceAll('*', NAME);
  }

  protected override onFirst() {
    const { ui } = this;
    super.onFirst();
    ui.balls.init(undefined, () => BuyTenPanel.instance.show(BALL), itemPicture(BALL));
    ui.points.init(undefined, undefined, itemPicture(POINTS));
    this.buttons.forEach(({ press }, i) => {
      this.press(press, () => this.drawBy(i));
    });
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.DRAGON_TREASURE));
    this.press('btnTanhao', () => CommonHelpPanel.instance.show(Help.DRAGON_TREASURE_PRIZES));
  }

  protected override onAppear() {
    super.onAppear();
    keepMagic(this.ui.glow, 0, 0, GLOWS, { action: 'animation1' });
    this.ui.dragon.greet(DRAGON);
    this.light();
    every(this.shown, 'stroll', STROLL, () => this.draw.isSecret || this.moveTo(next(this.at)));
  }

  /** He throws the prize up. */
  protected override land() {
    if (this.inStage()) this.ui.dragon.play(ActionName.ATTACT1, false);
  }

  override onShow() {
    super.onShow();
    const { balls, points, btnOnce, btnFive, btnTen } = this.ui;
    balls.showHeld(BALL);
    points.showHeld(POINTS);
    this.buttons.forEach((button, i) => {
      const count = this.treasure?.options[i]?.cnt;
      button.visible = !!count;
      button.press.disabled = this.draw.isSecret;
      showDrawPrice(button, itemPicture(BALL), count ?? 0);
    });
    if (!isTAMRIK()) return;
    balls.hideAdd(false);
    points.visible = btnFive.visible = false;
    btnOnce.x = SIDE;
    btnTen.x = 720 - SIDE - btnTen.width;
  }
}
