import { SoundManager } from '../../base/SoundManager';
import { LoadingScreen } from '../../boot/LoadingScreen';
import { SessionHandler } from '../../boot/SessionHandler';
import { after, every, stop } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { keepMagic } from '../../uikit/figures/playMagic';
import { BasePanel, Global, only } from '../../uikit/panel';
import { ManhuaPanelScene } from './ManhuaPanel.scene';

const story = ['东汉末年，黄巾四起', '天下大势，分久必合，合久必分', '谁能还百姓一个太平？'];
/** For each line, and at the end for all of it. */
const READING = 2400;
const LAST_LOOK = 1200;
const FADE = 700;
const NEARER = 1.08;
const FLAME = 10459;
const LOOK = 50;

/** Between a new player's name and the first sight of the city. Whoever opens it has held the city back. */
export class ManhuaPanel extends BasePanel<typeof ManhuaPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ManhuaPanelScene;
  /** What follows once the city is on its way. The guide goes on here. */
  next = () => {};

  protected override onFirst() {
    this.setParent(Global.broadcastLayer);
    this.press('btn', () => this.goOn());
  }

  /** It begins when the loading screen is gone. */
  override onShow() {
    for (const line of this.ui.lines) line.alpha = 0;
    for (const fire of this.ui.fires) keepMagic(fire, 0, 0, FLAME);
    LoadingScreen.instance.reveal();
    every(this.shown, 'seen', LOOK, () => {
      if (LoadingScreen.instance.inStage()) return;
      stop(this.shown, 'seen');
      this.tell();
    });
  }

  private tell() {
    const { lines, boxPicture } = this.ui;
    const length = story.length * READING + LAST_LOOK;
    // What comes next loads while the player reads.
    SessionHandler.prepareCity();
    SoundManager.playBattleMusic();
    tween(this.shown, boxPicture, { scaleX: NEARER, scaleY: NEARER }, length);
    story.forEach((text, i) => {
      lines[i].text = text;
      after(this.shown, `line${i}`, i * READING, () => tween(this.shown, lines[i], { alpha: 1 }, FADE));
    });
    after(this.shown, 'read', length, () => this.goOn());
  }

  private goOn() {
    this.close();
    SoundManager.playCityMusic();
    LoadingScreen.instance.open('正在进入主城...');
    SessionHandler.showMain();
    this.next();
  }
}
