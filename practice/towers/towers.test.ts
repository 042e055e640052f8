/*
 * Makes a player lose once in the sky tower and once in a camp, then compares the power of the
 * guards in the floor's details with that in the line-up before the battle.
 */
import { expect, test } from 'vitest';
import { startServer } from '../../test/server';
import { turn } from '../frame/switches';
import { role } from '../role';
import { campTowers, floorOf, lose, sky } from './climb';

test('guards who were attacked in vain have the same power on their floor and before the fight', () => {
  const { player, ask } = startServer({ isNewcomer: true });
  // Opens the camps and puts the player on floor 301, whose guards get level 8 + 301 = 309, below
  // his 400.
  turn('towers.floor', '301');
  // Those of higher levels hold out.
  role(player).lv = 400;
  const [, camp] = campTowers;
  const seen = () => [
    ask('CG_HUANGJINGTOWER_FIGHT_QUERY', floorOf(player, sky)).GC_HUANGJINGTOWER_FIGHT_QUERY!.zhandouli,
    ask('CG_CAMPTOWER_FIGHT_QUERY', camp.id, floorOf(player, camp)).GC_CAMPTOWER_FIGHT_QUERY!.fight.zhandouli,
  ];
  const before = seen();
  for (const tower of [sky, camp]) lose(player, tower);
  const met = [sky, camp].map(
    (tower) =>
      ask('CG_COMBAT_POS_QUERY', String(floorOf(player, tower)), tower.combat).GC_COMBAT_POS_DEFEND_QUERY!.lineups[0]
        .zhandouli,
  );
  // Without this, guards whom defeats do not weaken at all would pass the next check too.
  expect(met.map((power, i) => power < before[i])).toEqual([true, true]);
  expect(seen()).toEqual(met);
});
