import { run } from '../../../practice/fogwar/run';
import { playerOf } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { garbageOfFrame, timeOfFrame } from '../../../test/memory';
import { RoleData } from '../../uikit/panel';
import { FogBattlefield } from './FogBattlefield';
import { FogRankPanel } from './FogRankPanel';

const ARRIVAL = 3000;

/** With everybody who can stand there, and all boxes waiting. */
export async function benchFogWar() {
  const figures = [];
  for (const [name, panel] of [
    ['the field in the fog', FogBattlefield],
    ['the hall of the best', FogRankPanel],
  ] as const) {
    const game = await startGame();
    const field = [201001, 201002, 203001, 204001, 202001, 205001];
    Object.assign(run(playerOf(RoleData.uuid)), { field, bench: [101001, 102001], beast: 3, wins: 8, losses: 2 });
    panel.instance.open();
    await game.step(ARRIVAL);
    figures.push(
      { name: `Garbage of a frame of ${name}`, value: await garbageOfFrame(), limit: 1024, unit: 'bytes' },
      { name: `A frame of ${name}`, value: timeOfFrame(), limit: 1, unit: 'ms' },
    );
  }
  return figures;
}
