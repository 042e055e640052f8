/*
 * Leads a player between three windows that share one set of controls: the chapter list, the fight
 * and the result. A chosen chapter goes through play to the fight, which hands its run to
 * showResult when it ends, and the result leads back to the list or into the same chapter again.
 * The subclasses add only the world, the scene and the folders of art.
 */
import { SoundManager } from '../../../base/SoundManager';
import { BasePanel, only } from '../../../uikit/panel';
import { FightPopWindow } from './FightPopWindow';
import { FightWindow } from './FightWindow';
import { CHAPTERS } from './ParkourConfig';
import { Parkour2MainScene, ParkourMainScene } from './ParkourMain.scene';
import type { ParkourScene, World } from './pages';
import type { Run } from './run';
import { StartWindow } from './StartWindow';

/** A hero runs up a road and shoots without pause. Chapters, fights and results follow each other in one page. */
export abstract class ParkourPage extends BasePanel<ParkourScene> {
  abstract readonly world: World;
  private start!: StartWindow;
  fight!: FightWindow;
  private result!: FightPopWindow;
  /** The last chapter that may be played. */
  private curChapterUnlock = 0;

  show() {
    this.open();
  }

  /**
   * The windows are made once the controls exist and are then kept, as later showings only open
   * and close them.
   */
  protected override onFirst() {
    this.setFull();
    const { ui, world } = this;
    this.start = new StartWindow(ui);
    this.fight = new FightWindow(ui, world, (run) => this.showResult(run));
    this.result = new FightPopWindow(ui, world);
    ui.StartButton.forEach((button, chapter) => {
      this.press(button, () => {
        if (chapter <= this.curChapterUnlock) this.play(chapter);
      });
    });
    this.press('FightBackButton', () => this.showChapters());
    this.press('FightPopBackButton', () => this.showChapters());
    // The chapter is read from the run before play closes the fight.
    this.press('FightRetryButton', () => this.play(this.fight.run.chapter));
  }

  /**
   * Chapters opened by earlier wins are closed again at each showing.
   */
  override onShow() {
    SoundManager.playBattleMusic();
    this.curChapterUnlock = 0;
    this.showChapters();
  }

  protected override onHide() {
    this.closeAll();
    SoundManager.playLoginMusic();
  }

  /**
   * Does not ask whether the chapter is unlocked, which the handler of the chapter buttons does
   * before.
   */
  play(chapter: number) {
    this.closeAll();
    this.fight.show(chapter);
  }

  private showChapters() {
    this.closeAll();
    this.start.show(this.curChapterUnlock, () => this.play(0));
  }

  /** Over the fight, which stands still. */
  private showResult(run: Run) {
    // Winning chapter 1 unlocks 2. Winning chapter 3, the last, would give 4 and is held at 3. The
    // inner maximum keeps a repeated early chapter from locking later ones.
    if (run.isWon) this.curChapterUnlock = Math.min(CHAPTERS - 1, Math.max(this.curChapterUnlock, run.chapter + 1));
    this.result.show(run, () => this.showChapters());
  }

  private closeAll() {
    for (const window of [this.start, this.fight, this.result]) window.close();
  }
}

/** Among red maples, against rebels. */
export class ParkourMain extends ParkourPage {
  static get instance() {
    return only(this);
  }
  readonly world = 'Parkour';
  readonly scene = ParkourMainScene;
  override res = ['MiniGame/Parkour', 'cn/MiniGame/Parkour'];
}

/** By night over the river of the dead, against ghosts. */
export class Parkour2Main extends ParkourPage {
  static get instance() {
    return only(this);
  }
  readonly world = 'Parkour2';
  readonly scene = Parkour2MainScene;
  override res = ['MiniGame/Parkour2', 'cn/MiniGame/Parkour2'];
}
