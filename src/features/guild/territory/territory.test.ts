import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { guild } from '../../../../practice/guild';
import { Phase, relic } from '../../../../practice/relic/run';
import { startGame } from '../../../../test/game';
import { Panel, PanelManager } from '../../../uikit/panel';
import { FamilyMjTreasureFight } from './war/FamilyMjTreasureFight';

const me = () => playerOf('test');

test('x', async () => {
  const game = await startGame({ player: { diamonds: 1000 } });
  guild.officer();
  while (relic(me()).phase !== Phase.EXPLORATION) relic.next();
  await game.step(100);
  await game.open(FamilyMjTreasureFight, () => PanelManager.open(Panel.TERRITORY_WAR));
  console.log(game.text(), game.sent.slice(-8));
  expect(game.faults()).toEqual([]);
});
