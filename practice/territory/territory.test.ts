import { beforeEach, expect, test } from 'vitest';
import { playerOf, start } from '../frame';
import { become } from '../guild/membership';
import { relic } from '../relic/run';
import { warOf, outcomes, stageOf, rivalOf } from './war';
import { takeWay } from './roads';

let now = new Date(2024, 4, 15, 10).getTime();
beforeEach(() =>
  start({ address: 'ws://here/', saved: new Map(), now: () => now, after: () => {}, failed(error) { throw error; } }),
);
test('x', () => {
  const player = playerOf('me');
  become(player, 2);
  for (let day = 0; day < 8; day++) {
    takeWay(player, 2);
    while (relic(player).phase === 1) now += 3600_000;
    const t = performance.now();
    const war = warOf(player);
    console.log(rivalOf(player).name, outcomes(player), war.map(({ duels, ours, theirs }) => ours.length + 'v' + theirs.length + ' ' + duels.map((d) => (d.isWon ? 'W' : 'l')).join('')), stageOf(player), performance.now() - t);
    while (relic(player).phase !== 1) now += 600_000;
  }
  expect(1).toBe(1);
});
