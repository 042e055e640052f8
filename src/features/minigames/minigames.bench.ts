import { startGame } from '../../../test/game';
import { until } from '../../../test/time';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { storage } from '../../engine/storage';
import type { BasePanel } from '../../uikit/BasePanel';
import { shejianPanel } from './archery/shejianPanel';
import { Wind } from './archery/shooting';
import { BearGameMain } from './bear/BearGameMain';
import { jump } from './bear/climb';
import { steerWell } from './bear/steerWell';
import { Home } from './hangUp/home/Home';
import { ParkourMain } from './parkour/ParkourMain';
import { PlaneWarPanel } from './planeWar/PlaneWarPanel';
import { ThreeEliminateGamePanel } from './threeEliminate/ThreeEliminateGamePanel';
import { TowerDefenceHeroTable } from './towerDefence/rules/heroes';
import { heroFrom, POOL } from './towerDefence/rules/siege';
import { TowerDefencePanel } from './towerDefence/TowerDefencePanel';

const FRAMES = 3000;

/** The time that nearly all frames stay below. */
async function framesOf(name: string, page: BasePanel, play: () => void) {
  page.open();
  await until(name, () => page.inStage());
  const times: number[] = [];
  for (let i = 0; i < FRAMES; i++) {
    const began = performance.now();
    play();
    stage.tick(1000 / 60, clock.now + 1000 / 60);
    times.push(performance.now() - began);
    if (i % 10 === 0) await new Promise(setImmediate);
  }
  page.close();
  times.sort((a, b) => a - b);
  return { name: `A frame of ${name}`, value: times[Math.floor(FRAMES * 0.95)], limit: 1, unit: 'ms' };
}

export async function benchSmallGames() {
  await startGame();
  const flying = PlaneWarPanel.instance;
  flying.show(9);
  await until('the flight', () => flying.inStage());
  const range = shejianPanel.instance;
  const bears = BearGameMain.instance;
  const road = ParkourMain.instance;
  const city = TowerDefencePanel.instance;
  storage.set('Grid____VERSION', '1');
  storage.set('Grid____CurLevelVal', '18');
  const cards = ThreeEliminateGamePanel.instance;
  cards.level = 5;
  return [
    await framesOf('the plane war', flying, () => {
      // Nobody ends the fullest level.
      if (flying.flight.step > 900) flying.againGame();
      for (const enemy of flying.flight.enemies) if (enemy.y > 700) enemy.hp = 0;
    }),
    await framesOf('the archery', range, () => {
      range.server_data.isFeng = Wind.WEST;
    }),
    await framesOf('the bear', bears, () => {
      const { play } = bears;
      if (!play || play.climb.phase === 'won' || play.climb.phase === 'lost') bears.createGameMain();
      else if (play.climb.phase === 'waits') jump(play.climb);
      else steerWell(play.climb);
    }),
    await framesOf('the running archer', road, () => {
      const { run } = road.fight;
      if (!road.ui.FightWindow.visible || run.isWon !== undefined) road.play(3);
      // With the best of bows nobody comes near.
      Object.assign(run.power, { curBulletSpeed: 12, curBulletHeight: -100, curBulletWidth: 5 });
    }),
    await framesOf('the tower defence', city, () => {
      const { siege } = city.game;
      if (!siege) return;
      // The fullest wave goes round and round, and ten heroes strike.
      siege.waits = false;
      siege.coming = Math.max(1, 30 - siege.foes.length);
      siege.pause = siege.foes.length < 30 ? 0 : 60;
      for (const foe of siege.foes) {
        foe.hp = foe.strength;
        foe.way %= foe.road.length - 10;
      }
      TowerDefenceHeroTable.forEach((row, i) => {
        siege.places[POOL + i] ??= heroFrom(row);
      });
    }),
    await framesOf('the lamplight heroes', Home.instance, () => {}),
    await framesOf('three of a kind', cards, () => {
      if (clock.frame % 12) return;
      // The heap stays as high as it was.
      if (cards.heap.bar.length > 3) cards.rebornGame();
      else cards.take(cards.heap.cards.findLast(({ isFree }) => isFree)!);
    }),
  ];
}
