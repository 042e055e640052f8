/*
 * Ties the life of the page to that of the game: showing it closes any game and opens one, hiding
 * it closes the game and brings the login music back. The map of the current level joins the
 * resources in onInit, and onFirst builds three interfaces that share the one ui.
 */
import { SoundManager } from '../../../base/SoundManager';
import { BasePanel, only } from '../../../uikit/panel';
import { FOLDER, mapFile } from './files';
import { GameOverUI } from './GameOverUI';
import { GameUI } from './GameUI';
import { PlayListUI } from './PlayListUI';
import { TowerDefenceLevelTable } from './rules/levels';
import { openProgress, TowerDefenceStore } from './rules/progress';
import { TowerDefenceGame } from './TowerDefenceGame';
import { TowerDefencePanelScene } from './TowerDefencePanel.scene';

/** Heroes defend a city against those who come up the road. Levels, results and the way home follow each other in one page. */
export class TowerDefencePanel extends BasePanel<typeof TowerDefencePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TowerDefencePanelScene;
  override res = [FOLDER, `cn/${FOLDER}`];
  game!: GameUI;

  show() {
    if (!this.inStage()) this.open();
  }

  protected override onInit() {
    openProgress();
    // Levels count from 1 and the table from 0, so level 1 reads entry 0.
    this.res.push(mapFile(TowerDefenceLevelTable[TowerDefenceStore.CurLevelVal.value - 1].map));
  }

  protected override onFirst() {
    this.setFull();
    this.game = new GameUI(this.ui);
    new GameOverUI(this.ui);
    new PlayListUI(this.ui);
  }

  override onShow() {
    // The order matters: closing after opening would end the game that was just begun.
    TowerDefenceGame.CloseGame();
    TowerDefenceGame.OpenGame();
  }

  protected override onHide() {
    TowerDefenceGame.CloseGame();
    SoundManager.playLoginMusic();
  }
}
