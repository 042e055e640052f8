// Heroes whom friends lend each other for the battlefield.
import { Combat } from '../../src/data/Combat';
import { lends } from '../fight/lineups';
import { heroBy } from '../fight/measured';
import { friendsOf } from '../friends';
import { briefOf, heroAt } from '../heroes';
import { answer, type Player, switches } from '../kit';
import { personAt } from '../people/neighbours';
import { campaign, isOn, war } from './war';

const LEAST_LEVEL = 30;
const MOST_HIRED = 2;
/** Friends send their best. */
const STRENGTH = 1.2;

const setting = switches('battlefield', {
  loyal: { about: 'Hired heroes stay until the battlefield closes', value: false },
});

const deals = war.state('battlefieldHelp', () => ({
  /** The player's own hero whom he lends, by the number in the bag; 0 for nobody. */
  lent: 0,
  /** Friends whose heroes fight for the player. */
  hired: [] as string[],
  /** All who ever did. Their heroes have the numbers of these places. */
  known: [] as string[],
}));

const Hire = { FREE: 0, HIRED: 1, STAYS: 2 } as const;

/** The hero of a friend. */
function heroOf(player: Player, uuid: string) {
  const index = 1 + deals(player).known.indexOf(uuid);
  const id = personAt(player, uuid)!.defence[0].id!;
  return { ...heroBy(campaign(player).measure, STRENGTH, id, index), uuid: `${uuid}.${id}` };
}
const offered = (player: Player) => friendsOf(player).friends.map(({ uuid }) => ({ uuid, hero: heroOf(player, uuid) }));

lends(Combat.BATTLEFIELD_MONSTER, (player) =>
  offered(player).flatMap(({ uuid, hero }) => (deals(player).hired.includes(uuid) ? [hero] : [])),
);

answer({
  CG_GARDEN_BATTLE_HELP_SEND_QUERY(player) {
    const hero = heroAt(player, deals(player).lent);
    player.send.GC_GARDEN_BATTLE_HELP_SEND_QUERY({
      minLv: LEAST_LEVEL,
      heros: hero ? [briefOf(player, hero)] : [],
    });
  },
  CG_GARDEN_BATTLE_HELP_SEND_DO(player, index, id) {
    const mine = deals(player);
    const hero = heroAt(player, index);
    if (mine.lent) player.refuse('已派遣武将，无法再次派遣');
    else if (hero?.id !== id || briefOf(player, hero).lv! < LEAST_LEVEL) player.refuse('请重新选择');
    else if (isOn(player)) mine.lent = index;
  },
  CG_GARDEN_BATTLE_HELP_USE_QUERY(player) {
    const { hired } = deals(player);
    const stateOf = (uuid: string) => (!hired.includes(uuid) ? Hire.FREE : setting.loyal ? Hire.STAYS : Hire.HIRED);
    player.send.GC_GARDEN_BATTLE_HELP_USE_QUERY({
      maxCnt: MOST_HIRED,
      helpers: offered(player).map(({ uuid, hero }) => ({
        friendName: personAt(player, uuid)!.role.name,
        friendUuid: uuid,
        hisHero: hero,
        isUsingHero: stateOf(uuid),
      })),
    });
  },
  /** Hires somebody, or sends him home. */
  CG_GARDEN_BATTLE_HELP_USE_DO(player, uuid) {
    const mine = deals(player);
    if (mine.hired.includes(uuid)) {
      if (setting.loyal) player.refuse('该武将无法取消雇佣');
      else mine.hired = mine.hired.filter((one) => one !== uuid);
    } else if (mine.hired.length >= MOST_HIRED) player.refuse('雇佣数量已达上限');
    else if (isOn(player) && friendsOf(player).friends.some((friend) => friend.uuid === uuid)) {
      mine.hired.push(uuid);
      mine.known = [...new Set([...mine.known, uuid])];
    }
  },
});
