import { SoundManager } from '../../../base/SoundManager';
import type { Node } from '../../../engine/Node';
import { tween } from '../../../engine/tweens';
import { BasePanel, Lang, only, set } from '../../../uikit/panel';
import { shejianPanel } from './shejianPanel';
import { shejianrestartPanel } from './shejianrestartPanel';
import { shejianresultPanelScene } from './shejianresultPanel.scene';
import { changeWeather, count, shoot } from './shooting';

const HIT = 200;

/** Where an arrow has hit. A touch anywhere leads on. */
export class shejianresultPanel extends BasePanel<typeof shejianresultPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = shejianresultPanelScene;
  private shot = { x: 0, y: 0, rings: 0, time: 0 };

  /** `aim` is a point of the small target, `time` in tenths of a second. */
  show(aim: { x: number; y: number }, time: number, isRightward: boolean) {
    const series = shejianPanel.instance.server_data;
    this.shot = { ...shoot(series, aim, isRightward), time };
    count(series, this.shot.rings, time);
    this.open();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, 0);
    this.closeOnTap();
  }

  override onShow() {
    const { target, hit, scoreText, timeText } = this.ui;
    const { x, y, rings, time } = this.shot;
    scoreText.text = rings ? Lang.getLangArg('{1}环', [rings]) : '脱靶';
    timeText.text = Lang.getLangArg('耗时:{1}秒', [time / 10]);
    shejianPanel.instance.refreshView();
    set<Node>(target, { scale: 0.5 });
    tween<Node>(this.shown, target, { scale: 1 }, HIT / 2);
    set<Node>(hit, { x, y, scale: 5, visible: rings > 0 });
    const done = () => rings && SoundManager.playSound('miniGame/thud', 0.7);
    tween<Node>(this.shown, hit, { scale: 1 }, HIT, { done });
  }

  /** However soon it was closed: the next arrow in another wind, or the end of the series. */
  protected override onHide() {
    const range = shejianPanel.instance;
    if (!range.inStage()) return;
    changeWeather(range.server_data);
    range.refreshView();
    range.takeUpBow();
    const { use, have } = range.server_data;
    if (use >= have) shejianrestartPanel.instance.open();
  }
}
