// Teams of players against each other, as far as the fights go.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Field } from '../fight/fields';
import { battles, type Match } from '../fight/kinds';
import { watching } from '../fight/play';
import type { Player } from '../kit';
import { neighboursOf } from '../people/neighbours';
import { baseOf, type Goods, give, listOf } from '../role';

/** The first one is the player's, whichever box is opened. */
const boxes: readonly Goods[] = [
  { [ItemConst.ITEM_JJC_TICKET_ID]: 2 },
  { [ItemConst.ITEM_ZUANSHI]: 50 },
  { [ItemConst.ITEM_GOLD]: 5000 },
];

function resultOf(player: Player, type: number, { isWon, fights }: Match) {
  if (isWon) give(player, boxes[0]);
  const change = isWon ? 31 : -31;
  return {
    result: Number(isWon),
    jifen: 1200 + change,
    jifenChange: change,
    targetJifen: 1180 - change,
    targetJifenChange: -change,
    items: isWon ? boxes.flatMap(listOf) : [],
    // Who skips fights sees the result of the whole match.
    fightCnt: watching(player).quick.includes(type) ? 0 : fights.length,
  };
}

battles({
  [Combat.TEAM_ARENA]: {
    field: Field.ENEMY_CAMP,
    teams: 2,
    matched(player, match) {
      const neighbours = neighboursOf(player);
      const [friend, ...others] = neighbours.map(({ role: roleBase }) => ({ roleBase }));
      player.send.GC_JJC_CROSS_AFTER_FIGHT_TEAM({
        ...resultOf(player, Combat.TEAM_ARENA, match),
        teamName: neighbours[0].unionName,
        targetTeamName: neighbours[1].unionName,
        members: [{ roleBase: baseOf(player) }, friend],
        targetMembers: others.slice(0, 3),
      });
    },
  },
});
