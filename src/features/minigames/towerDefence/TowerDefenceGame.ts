import { Emitter } from '../../../engine/Emitter';
import { TowerDefenceSound } from './TowerDefenceSound';

const names = [
  'DogfaceDeath',
  'DogfaceAttack',
  'LevelWin',
  'LevelErr',
  'ShowGameUI',
  'HideGameUI',
  'ShowGameOverUI',
  'HideGameOverUI',
  'ShowPlayListUIUI',
  'HidePlayListUIUI',
] as const;
type Name = (typeof names)[number];

export const TowerDefenceEvent = Object.fromEntries(names.map((name) => [name, name])) as { [K in Name]: K };

/** Lets the pages and figures of the game talk to each other. */
export const towerDefenceEmitter = new Emitter<Record<Name, [value?: unknown]>>();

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
