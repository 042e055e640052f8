/*
 * Opens the battlefield in a started game and reports the garbage and the time of one frame, each
 * with its limit.
 */
import { Panel, startGame } from '../../../test/game';
import { garbageOfFrame, timeOfFrame } from '../../../test/memory';
import { BattlefieldMainPanel } from './map/BattlefieldMainPanel';

const ARRIVAL = 4000;

/** With all its enemies and walls. */
export async function benchBattlefield() {
  const game = await startGame();
  await game.open(BattlefieldMainPanel, Panel.BATTLEFIELD);
  // Lets the arrival pass first, so that it is not measured.
  await game.step(ARRIVAL);
  return [
    { name: 'Garbage of a frame of the battlefield', value: await garbageOfFrame(), limit: 1024, unit: 'bytes' },
    { name: 'A frame of the battlefield', value: timeOfFrame(), limit: 1, unit: 'ms' },
  ];
}
