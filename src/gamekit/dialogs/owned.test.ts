import { expect, test } from 'vitest';
import { setLineup } from '../../../practice/fight/lineups';
import { playerOf } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { guild } from '../../../practice/guild';
import { Phase, relic } from '../../../practice/relic/run';
import { startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { Panel, PanelManager } from '../../uikit/panel';
import { CommonBuyPanel } from './CommonBuyPanel';

const places: readonly (readonly [place: Panel, way: string[], counter: string])[] = [
  [Panel.DRAGON_LAIR, ['btnAdd'], 'txtIcon'],
  [Panel.WORLD_WAR, ['btnAdd'], 'txtIcon'],
  [Panel.BATTLEFIELD, ['btnAdd'], 'txtZCL'],
  [Panel.ILLUSION_TOWER, ['keys.btnAdd'], 'keys'],
  [Panel.FIEF_EXPEDITIONS, ['money[2].btnAdd'], 'money[2]'],
  [Panel.DRILL, ['btnShenxiang', 'tickets.btnAdd'], 'tickets'],
  [Panel.GUILD_RELIC, ['btnSearch', 'btnSave', 'btnAddTili'], 'txtTili'],
];

test('whoever buys more of something reads how many he has, wherever that is counted', async () => {
  const game = await startGame({ player: { lv: 60, diamonds: 50_000 } });
  const me = playerOf('test');
  for (const team of [Combat.DRAGON_LAIR, Combat.DEFENCE]) setLineup(me, team, '1|2|3|0|0|0');
  guild.member();
  turn('relicGate.open', '');
  while (relic(me).phase !== Phase.EXPLORATION) relic.next();
  for (const [place, way, counter] of places) {
    PanelManager.open(place);
    await game.step(2500);
    await game.press(...way);
    const [held] = game.text(counter).split('/');
    expect([place, game.text('CommonBuyPanel')]).toEqual([place, expect.stringContaining(`拥有：${held}\n`)]);
    CommonBuyPanel.instance.close();
  }
});
