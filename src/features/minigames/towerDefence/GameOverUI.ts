/*
 * Tells the player how a level has ended and leads him on. A win moves CurLevelVal on while the
 * page is being shown, so the button for the next level need only ask for the game page, which
 * loads whatever level stands in the store.
 */
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { tween } from '../../../engine/tweens';
import { set } from '../../../uikit/panel';
import { TowerDefenceLevelTable } from './rules/levels';
import { TowerDefenceStore } from './rules/progress';
import { towerDefenceEmitter, towerDefenceSound } from './TowerDefenceGame';
import type { TowerDefencePanel } from './TowerDefencePanel';

/** So long the player sees how it has ended before he is told. */
const LINGER = 700;

/** How a level has ended, over the field. */
export class GameOverUI {
  /** Owns how the page comes in. */
  private readonly entrance = {};

  constructor(private readonly ui: TowerDefencePanel['ui']) {
    towerDefenceEmitter.on('ShowGameOverUI', this, (isWon) => this.show(isWon));
    towerDefenceEmitter.on('HideGameOverUI', this, () => this.hide());
    ui.btn_next_level.on('tap', this, () => {
      towerDefenceEmitter.emit('ShowGameUI');
      towerDefenceEmitter.emit('HideGameOverUI');
    });
    ui.btn_home.on('tap', this, () => {
      towerDefenceEmitter.emit('HideGameOverUI');
      towerDefenceEmitter.emit('ShowPlayListUIUI');
    });
  }

  private show(isWon: boolean) {
    const { GameOverUI: page, verdict, bg_win, bg_err, title_win, title_err, all, btn_next_level, btn_home } = this.ui;
    const { CurLevelVal } = TowerDefenceStore;
    // Taken before the count moves: in a table of 10, winning level 9 stores 10 and offers the
    // next one, while winning 10 leaves 10, so the same button plays it again.
    const isLast = CurLevelVal.value === TowerDefenceLevelTable.length;
    if (isWon && !isLast) CurLevelVal.value++;
    all.visible = isWon && isLast;
    btn_next_level.label = isLast ? '再守一次' : '下一关';
    bg_win.visible = title_win.visible = btn_next_level.visible = isWon;
    bg_err.visible = title_err.visible = !isWon;
    // Without its neighbour the home button stands in the middle: 210 + 220 / 2 is half of the
    // verdict's 640.
    btn_home.x = isWon ? 90 : 210;
    set<Node>(page, { visible: true, alpha: 0 });
    verdict.swell = 0.7;
    tween<Node>(this.entrance, page, { alpha: 1 }, 200, { delay: LINGER });
    tween<Node>(this.entrance, verdict, { swell: 1 }, 350, { delay: LINGER, ease: 'backOut' });
    towerDefenceSound.play(isWon ? 'win' : 'err');
  }

  private hide() {
    // The entrance may still be waiting out its delay when the game is closed.
    end(this.entrance);
    this.ui.GameOverUI.visible = false;
  }
}
