/*
 * The page between levels: it shows which level is next and starts it. It reads the number from
 * the store each time it is shown, so a level won meanwhile is counted, and starting passes no
 * number on.
 */
import type { Node } from '../../../engine/Node';
import { Lang, set } from '../../../uikit/panel';
import { TowerDefenceStore } from './rules/progress';
import { towerDefenceEmitter, towerDefenceSound } from './TowerDefenceGame';
import type { TowerDefencePanel } from './TowerDefencePanel';

/** Where the game is at home, between two levels. */
export class PlayListUI {
  constructor(private readonly ui: TowerDefencePanel['ui']) {
    towerDefenceEmitter.on('ShowPlayListUIUI', this, () => this.show());
    towerDefenceEmitter.on('HidePlayListUIUI', this, () => set<Node>(ui.PlayListUI, { visible: false }));
    ui.game_1.on('tap', this, () => {
      towerDefenceEmitter.emit('ShowGameUI');
      towerDefenceEmitter.emit('HidePlayListUIUI');
    });
  }

  private show() {
    towerDefenceSound.play('bgm1');
    this.ui.txtLevel.text = Lang.getLangArg('第{1}关', [TowerDefenceStore.CurLevelVal.value]);
    this.ui.PlayListUI.visible = true;
  }
}
