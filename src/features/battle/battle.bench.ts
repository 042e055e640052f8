import { startGame } from '../../../test/game';
import { until } from '../../../test/time';
import { stage } from '../../engine/stage';
import { BattlePlayer } from './BattlePlayer';
import { begin, blow, frame, general, sendFrames, skill } from './handMade';

const FRAMES = 3000;

/** Everybody fights everybody, at the highest speed. */
export async function benchBattle() {
  await startGame();
  const places = Array.from({ length: 12 }, (_, i) => i + 1);
  const skills = [
    skill({ skillID: 1, fireType: 1, attackAction: 'attack1', hitEffect: 'slash_fire', hitBack: 1 }),
    skill({
      skillID: 2,
      fireType: 21,
      attackAction: 'skill1',
      hitEffect: 'storm_ice',
      nameAcg: 1,
      screenMask: '0,0,0',
    }),
  ];
  begin({ units: places.map((pos) => general(pos, 201000 + pos * 100_000 * (pos % 2) + 1)), skills, speed: 3 });
  const others = (pos: number) => places.filter((other) => other > 6 !== pos > 6);
  sendFrames(
    places
      .concat(places, places, places, places)
      .map((pos, i) =>
        frame({ skillList: [blow(pos, 1 + (i % 2), ...others(pos).map((other) => [other, -5, 990] as const))] }),
      ),
  );
  await until('the battle', () => BattlePlayer.nowFrameIndex, 20_000);
  const times: number[] = [];
  for (let i = 0; i < FRAMES; i++) {
    const began = performance.now();
    stage.tick(1000 / 60, 0);
    times.push(performance.now() - began);
    if (i % 10 === 0) await new Promise(setImmediate);
  }
  times.sort((a, b) => a - b);
  return [{ name: 'A frame of a full battle', value: times[Math.floor(FRAMES * 0.95)], limit: 1, unit: 'ms' }];
}
