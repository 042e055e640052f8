// Players go after the ships of others, and call to account who has robbed theirs.
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { Field } from '../fight/fields';
import { type BattleKind, battles } from '../fight/kinds';
import { teamOf } from '../fight/lineups';
import { answer, type Goods, give, type Player, seconds, state } from '../kit';
import { armiesAt } from '../people/armies';
import { serverOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { listOf } from '../role';
import { Blessing, isBlessed, MORE, STRONGER } from './blessings';
import { lootOf, told } from './kinds';
import { LogType, openScore, record } from './log';
import { flow, isOwn, type Ship, Status, shipAt, shipsOf } from './rivers';
import { scores } from './scores';
import { leftOf, maxOf, spend, tellRivers } from './tell';

const TARGETS = 5;
/**
 * Where the next handful starts. It only grows, and sendTargets brings it back into range for
 * however many ships there are.
 */
const offered = state('grainTargets', () => ({ from: 0 }));

/** Those whom the player can reach, a few at a time, the weakest first. */
function sendTargets(player: Player) {
  const sailing = shipsOf(player).filter((ship) => ship.status === Status.SAILS && !isOwn(player, ship));
  const { from } = offered(player);
  // The list is doubled so that a handful can run past its end: with 7 ships and from at 5, it
  // takes places 5, 6, 0, 1 and 2. Up to five ships are all shown, whatever from says.
  const some =
    sailing.length > TARGETS ? [...sailing, ...sailing].slice(from % sailing.length).slice(0, TARGETS) : sailing;
  // Somebody without a known role counts as 0 and so stands first. Only the chosen handful is
  // sorted, not everybody on the rivers.
  const powerOf = ({ uuid }: Ship) => personAt(player, uuid)?.role.zhandouli ?? 0;
  player.send.GC_CAOYUN_LANJIE_QUERY({
    targets: some
      .toSorted((a, b) => powerOf(a) - powerOf(b))
      .map(({ id, uuid, quality }) => ({
        id,
        quality,
        roleBase: personAt(player, uuid)?.role,
        svrName: serverOf(uuid),
      })),
    leftCnt: leftOf(player, 'raids'),
    maxCnt: maxOf(player, 'raids'),
  });
}

/** The ship as long as it can be robbed; otherwise the player reads why not. */
function preyAt(player: Player, target: string) {
  // Without this a ship whose time is up could still be attacked, since only flow takes it off the
  // list.
  flow(player);
  // A target that is not a number becomes NaN, matches no id and is refused like a ship that has
  // arrived.
  const ship = shipAt(player, Number(target));
  if (ship?.status === Status.SAILS && !isOwn(player, ship)) return ship;
  if (!ship) player.refuse('这艘船已经到达');
  else player.refuse(isOwn(player, ship) ? '不能拦截自己的船' : '这艘船已经沉没');
  return undefined;
}

/** On the bank. The altar's blades strike harder. */
const ashore = {
  field: Field.HILLS,
  attackers: (player: Player) => [
    { ...teamOf(player, Combat.GRAIN_SHIP), force: isBlessed(player, Blessing.BLADES) ? STRONGER : 1 },
  ],
} satisfies BattleKind;
const back = [Panel.GRAIN_TRANSPORT];

/** What a fight for a ship has brought. */
function grab(player: Player, quality: number, isWon: boolean): Goods {
  // A ship of quality 1 carries 12 grain and 12,000 gold. Winning brings 4 and 3600, or 4 and 4320
  // with the blessing; being driven off brings 1 and 720.
  const loot = lootOf(quality, isWon, isBlessed(player, Blessing.LOOT) ? MORE : 0);
  give(player, loot);
  if (isWon) scores(player).raids += 10 * quality;
  return loot;
}

const avenged = (target: string) => {
  // The target joins both parts with a bar, as in "abc|3". If the quality is missing it becomes
  // NaN, which matches no open score.
  const [uuid, quality] = target.split('|');
  return { uuid, quality: Number(quality) };
};

battles({
  [Combat.GRAIN_SHIP_LINEUP]: {
    about: () => ({ isAttack: 0, isQuick: -1, combatName: '防守阵容' }),
  },
  [Combat.GRAIN_SHIP]: {
    ...ashore,
    about: () => ({ combatName: '拦截漕船' }),
    opponent(player, target) {
      const ship = preyAt(player, target);
      return ship && armiesAt(player, ship.uuid, Combat.GRAIN_SHIP_LINEUP)[0];
    },
    // Spent whatever the outcome, so a lost fight costs a raid too. Revenge has no such step and
    // uses none up.
    begins: (player) => spend(player, 'raids'),
    fought(player, { isWon }, target) {
      const ship = shipAt(player, Number(target))!;
      const { quality, uuid, id } = ship;
      const loot = grab(player, quality, isWon);
      // Sinking takes the ship out of the targets and opens it to salvage. After a defeat it sails
      // on and can be attacked again.
      if (isWon) ship.status = Status.SUNK;
      record(player, {
        type: isWon ? LogType.WON : LogType.REPELLED,
        time: seconds(),
        quality,
        uuid,
        id,
        text: told(loot),
      });
      tellRivers(player);
      return { items: listOf(loot), panelIDs: back };
    },
  },
  [Combat.GRAIN_REVENGE]: {
    ...ashore,
    about: () => ({ combatName: '复仇' }),
    opponent(player, target) {
      const { uuid, quality } = avenged(target);
      // Only a robbery that succeeded and is still unpaid gives a right to revenge; a raid that
      // was held off does not.
      if (openScore(player, uuid, quality)) return armiesAt(player, uuid, Combat.GRAIN_SHIP_LINEUP)[0];
      player.refuse('大仇已报');
      return undefined;
    },
    fought(player, { isWon }, target) {
      const { uuid, quality } = avenged(target);
      // Whoever is beaten may try again, and there is nothing to be had for it.
      const loot = isWon ? grab(player, quality, isWon) : {};
      // One win settles one entry, the latest that matches. Whoever has robbed two ships of the
      // same quality can be called to account twice.
      if (isWon) openScore(player, uuid, quality)!.isAvenged = true;
      return { items: listOf(loot), panelIDs: back };
    },
  },
});

answer({
  CG_CAOYUN_LANJIE_QUERY: sendTargets,
  CG_CAOYUN_LANJIE_REFRESH(player) {
    // Moves on by a whole handful, so that with ten or more ships the next one shares none with
    // the last, as long as the list stays the same.
    offered(player).from += TARGETS;
    player.send.GC_CAOYUN_LANJIE_REFRESH();
    sendTargets(player);
  },
});
