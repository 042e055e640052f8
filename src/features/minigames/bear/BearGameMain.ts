/*
 * Leads through the bear game: start, tips, play, and then the box for winning or losing, whose
 * button goes back to the start. One screen at a time is held in a field, and each gets a callback
 * that brings on the next. A screen is ended before its nodes are removed, and hiding the panel
 * ends the current one too.
 */
import { tween } from '../../../engine/tweens';
import { BasePanel, only, set } from '../../../uikit/panel';
import { BearGameMainScene } from './BearGameMain.scene';
import { BearGamePlay } from './BearGamePlay';
import { BearGameStart } from './BearGameStart';
import { BearGameTips } from './BearGameTips';
import { files } from './sprites';

/** A bear hops from floe to floe until he is at home. The screens follow each other in one box. */
export class BearGameMain extends BasePanel<typeof BearGameMainScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BearGameMainScene;
  override res = files();
  private screen?: BearGameStart | BearGameTips | BearGamePlay;

  show() {
    this.open();
  }

  /** While the bear is on his way. */
  get play() {
    return this.screen instanceof BearGamePlay ? this.screen : undefined;
  }

  protected override onFirst() {
    this.setFull();
    this.press('btnBack', () => this.restart());
    this.press('btnBack2', () => this.restart());
  }

  override onShow() {
    this.restart();
  }

  protected override onHide() {
    this.screen?.end();
    this.screen = undefined;
  }

  restart() {
    const { box, boxFail, boxWin } = this.ui;
    this.screen?.end();
    box.removeChildren();
    boxFail.visible = boxWin.visible = false;
    this.screen = new BearGameStart(box, (start) => this.showTipsPage(start));
  }

  showTipsPage(start: BearGameStart) {
    // The start screen is neither ended nor removed here but handed on to the tips, which share
    // the box with it.
    this.screen = new BearGameTips(this.ui.box, start, () => this.createGameMain());
  }

  createGameMain() {
    const { box, boxFail, boxWin } = this.ui;
    this.screen?.end();
    box.removeChildren();
    this.screen = new BearGamePlay(box, (isWon) => this.showEnd(isWon ? boxWin : boxFail));
  }

  private showEnd(box: BearGameMain['ui']['boxWin']) {
    // Alpha goes back to 0 each time, as the last fade left it at 1.
    set(box, { visible: true, alpha: 0, scale: 1 });
    tween(this.shown, box, { alpha: 1 }, 200);
  }
}
