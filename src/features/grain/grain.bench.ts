/*
 * Measures what one frame of the river costs in garbage and in time when its lanes are filled. The
 * ships are set out on the practice server, told to the page in one go, and given time to appear
 * before anything is measured.
 */
import { playerOf } from '../../../practice/frame/server';
import { LANES, setOut } from '../../../practice/grain/rivers';
import { tellRivers } from '../../../practice/grain/tell';
import { startGame } from '../../../test/game';
import { garbageOfFrame, timeOfFrame } from '../../../test/memory';
import { Panel, PanelManager } from '../../uikit/panel';

/**
 * Stepped through twice: once for the page, once for the ships.
 */
const ARRIVAL = 3000;

/** With a ship in every lane. */
export async function benchGrain() {
  const game = await startGame();
  const me = playerOf('test');
  PanelManager.open(Panel.GRAIN_TRANSPORT);
  await game.step(ARRIVAL);
  // Each ship gets an owner of its own, crowd0, crowd1 and so on.
  for (let i = 0; i < LANES; i++) setOut(me, 1, { quality: 5, uuid: `crowd${i}` });
  tellRivers(me);
  await game.step(ARRIVAL);
  return [
    { name: 'Garbage of a frame of a full river', value: await garbageOfFrame(), limit: 1024, unit: 'bytes' },
    { name: 'A frame of a full river', value: timeOfFrame(), limit: 1, unit: 'ms' },
  ];
}
