import { expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { CommonTownPanel } from './buildings/CommonTownPanel';
import { WorldWarPanel } from './map/WorldWarPanel';

test('opens', async () => {
  const game = await startGame({ player: { lv: 60 } });
  await game.open(WorldWarPanel);
  console.log(game.faults());
  await game.press('building2');
  await game.step(500);
  console.log(game.sent.slice(-3), CommonTownPanel.instance.inStage(), game.text());
});
