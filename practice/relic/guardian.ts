// Who stands before the relic. With the third victory over him he is gone.
import { heroes } from '../../art/people';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { placesOf } from '../fight/lineups';
import { answerMembers, ofGuild, playersIn } from '../guild/guild';
import { heroAt } from '../heroes';
import { type Goods, give, type Player, playersHere, state, switches } from '../kit';
import { listOf } from '../role';
import { guardsFor, guardsNamed, seenAs } from './run';

/**
 * Keeps the gate before the relic: a guild shares one count of victories, and the guardian stands
 * there until it reaches LOCKS. Queries show the count and the opposing team, a battle is fought
 * against that same team, and a victory raises the count and tells the guild's players. isGuarded
 * is the one test for whether he is still there.
 */
const LOCKS = 3;
/**
 * The fallback keeps the gate working if the list of heroes has nobody of that name.
 */
const GUARDIAN = heroes.find(({ name }) => name === '华雄') ?? heroes[3];
const SHARE = 0.62;
const BOSS = 1.4;
const forVictory: Goods = { [ItemConst.ITEM_UNION_COIN]: 100, [ItemConst.ITEM_GOLD]: 20_000 };

/** Older files keep it with each member. */
const before = state('relicGate', () => ({ opened: 0 }));
const gate = ofGuild('relicGate', (player) => ({
  opened: Math.max(0, ...playersIn(player).map((one) => before(one).opened)),
}));
export const isGuarded = (player: Player) => gate(player).opened < LOCKS;

/**
 * Returns the function to run later. Players of the same guild set the same shared count to the
 * same number, so repeating it does no harm.
 */
const everybody = (opened: number) => () => {
  for (const player of playersHere()) {
    gate(player).opened = opened;
    sendGate(player);
  }
};

switches('relicGate', {
  guarded: {
    about: 'Its guardian stands before the relic again',
    run: everybody(0),
  },
  open: {
    about: 'The guardian has left the relic',
    run: everybody(LOCKS),
  },
});

function sendGate(player: Player) {
  const { opened } = gate(player);
  player.send.GC_UNION_LING_DI_QUERY({
    progress: opened,
    target: LOCKS,
    unlockLv: opened,
    body: isGuarded(player) ? String(GUARDIAN.body) : '',
  });
}

/** He and two others, a little stronger each time. */
function guardians(player: Player) {
  // Places of the line-up without a hero drop out here.
  const own = placesOf(player, Combat.RELIC_GUARDIAN)[0].flatMap((index) => heroAt(player, index) ?? []);
  // The share grows with the guild's victories: 0.62, then 0.70, then 0.78.
  const [first, ...others] = guardsFor(own, GUARDIAN.body, 3, SHARE + 0.08 * gate(player).opened);
  // The first guard keeps his computed strength and takes on the guardian's id and body; the boss
  // value is his alone.
  return [{ ...first, id: GUARDIAN.body, body: String(GUARDIAN.body), boss: BOSS }, ...others];
}

answerMembers({
  CG_UNION_LING_DI_QUERY: sendGate,
  CG_UNION_LING_DI_BOSS_QUERY(player) {
    player.send.GC_UNION_LING_DI_BOSS_QUERY({
      heros: guardians(player).map(seenAs),
      rewards: listOf(forVictory),
    });
  },
});

battles({
  [Combat.RELIC_GUARDIAN]: {
    field: Field.NIGHT_LAKE,
    about: () => ({ combatName: '秘境门神' }),
    opponent(player) {
      // Checked again when the battle is set up, because another member may have won the last
      // victory in the meantime.
      if (isGuarded(player)) return guardsNamed('秘境门神', guardians(player));
      player.refuse('门神已经离去');
      return undefined;
    },
    fought(player, { isWon }) {
      const panelIDs = [Panel.GUILD];
      if (!isWon) return { panelIDs };
      // Raised before the gate is sent, so that the guild's players see the new count. The goods
      // go to the winner alone.
      gate(player).opened++;
      for (const one of playersIn(player)) sendGate(one);
      give(player, forVictory);
      return { panelIDs, items: listOf(forVictory) };
    },
  },
});
