// Who stands in the way, stage by stage.
import { Combat } from '../../../src/data/Combat';
import { fight, type Member, type Team } from '../../fight';
import { Field } from '../../fight/fields';
import { rivals } from '../../fight/rivals';
import type { Player } from '../../kit';
import { personAt } from '../../people/neighbours';

/** Each is fought at another pass. */
const passes = [Field.ENEMY_CAMP, Field.SNOW, Field.HILLS, Field.BURNT_LAND, Field.NIGHT];
const PER_PASS = 6;
export const STAGES = passes.length * PER_PASS;

/** From 1 on; -1 behind the last stage. */
export const passOf = (stage: number) => (stage > STAGES ? -1 : Math.ceil(stage / PER_PASS));
export const fieldAt = (stage: number) => passes[passOf(stage) - 1];

/** One after another gets stronger. The last one of a pass is its general. */
export function foesAt(stage: number): Team {
  const isLast = stage % PER_PASS === 0;
  return rivals('守阵之将', 900 + stage, {
    lv: 16 + 4 * stage,
    star: 3 + Math.floor(stage / 3),
    quality: Math.min(6, Math.floor(stage / 5)),
    count: 1,
    boss: isLast ? 1.4 : undefined,
  });
}

const reached = new Map<string, number>();

/** How far somebody else has come: his heroes take the field one after another, without a potion. */
export function stageOf(player: Player, uuid: string): number {
  const known = reached.get(uuid);
  if (known !== undefined) return known;
  const waiting: Member[] = [...(personAt(player, uuid)?.defence ?? [])];
  let stage = 1;
  let defenders = foesAt(stage);
  for (let hero = waiting.shift(); hero && stage <= STAGES; ) {
    const attackers = { heros: [{ ...hero, index: 1 }] };
    const { left, isWon } = fight({ attackers, defenders, seed: stage, type: Combat.PRISON });
    if (isWon) stage++;
    defenders = isWon && stage <= STAGES ? foesAt(stage) : left.defenders;
    const [after] = left.attackers.heros;
    hero = after.hp > 0 ? after : waiting.shift();
  }
  reached.set(uuid, stage - 1);
  return stage - 1;
}
