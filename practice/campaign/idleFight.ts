// Who can be seen fighting while the player gathers income.
import { Combat } from '../../src/data/Combat';
import type { HangFightUnitInfo } from '../../src/net/records';
import type { Member } from '../fight';
import { teamOf } from '../fight/lineups';
import { rivals } from '../fight/rivals';
import { plainSkillOf } from '../fight/skills';
import { personOf } from '../heroes';
import type { Given, Player } from '../kit';
import { chapterOf } from './stages';

const SIDE = 3;

function unitOf({ id }: Member): Given<HangFightUnitInfo>[] {
  const hero = id ? personOf(id) : undefined;
  if (!hero) return [];
  const { fireType, attackEffect, flyEffect, hitEffect = '', hitSound } = plainSkillOf(hero).look;
  // Spells that come out of nowhere are thrown here.
  const thrown = flyEffect ?? hitEffect.replace(/^\w+?_/, 'ball_');
  return [
    { body: String(id), fireType, attackEffect, flyEffect: thrown, hitEffect, hitSound, height: 300, weight: 150 },
  ];
}

export function showIdleFight(player: Player, stage: number) {
  const soldiers = rivals('', 1000 + chapterOf(stage), { lv: 1, count: SIDE });
  player.send.GC_BATTLE_HANG_FIGHT({
    attackers: teamOf(player, Combat.CAMPAIGN).heros.slice(0, SIDE).flatMap(unitOf),
    monsters: soldiers.heros.flatMap(unitOf),
  });
}
