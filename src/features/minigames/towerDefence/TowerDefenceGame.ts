import { Emitter } from '../../../engine/Emitter';
import { onReset } from '../../../engine/store';
import type { Foe } from './rules/siege';
import { TowerDefenceSound } from './TowerDefenceSound';

/** What the pages and figures of the game tell each other. */
interface Told {
  DogfaceDeath: [foe: Foe];
  /** Somebody has come into the city. */
  DogfaceAttack: [];
  ShowGameUI: [];
  HideGameUI: [];
  ShowGameOverUI: [isWon: boolean];
  HideGameOverUI: [];
  ShowPlayListUIUI: [];
  HidePlayListUIUI: [];
}

export const towerDefenceEmitter = new Emitter<{ [K in keyof Told]: Told[K] }>();
onReset(() => towerDefenceEmitter.silence());

/** One for all pages. */
export const towerDefenceSound = new TowerDefenceSound();

export class TowerDefenceGame {
  static OpenGame() {
    towerDefenceEmitter.emit('ShowGameUI');
  }

  static CloseGame() {
    towerDefenceSound.stop('bgm1');
    towerDefenceSound.stop('bgm2');
    towerDefenceEmitter.emit('HideGameUI');
    towerDefenceEmitter.emit('HideGameOverUI');
    towerDefenceEmitter.emit('HidePlayListUIUI');
  }
}
