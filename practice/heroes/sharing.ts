// Heroes as others see them: with all that they wear.
import { Combat } from '../../src/data/Combat';
import type { HeroShareInfo } from '../../src/net/records';
import { say } from '../chat/say';
import type { Member } from '../fight';
import { placesOf } from '../fight/lineups';
import { answer, type Given, type Player } from '../kit';
import { personAt } from '../people/neighbours';
import { playerAt } from '../people/players';
import { ownEmpowerments } from './empowerments';
import { runesOn, strengthOn, wornItems } from './gear';
import { briefOf, dynamicOf, grownAs, heroAt, heroBag, type Owned, personOf, staticOf } from './heroes';

/** The player's own heroes are named by their places in the bag, also in the relic; others by those in a line-up. */
const OWN_BAG: readonly number[] = [0, Combat.RELIC_TREASURE];

const ownerAt = (player: Player, uuid: string) => (uuid === player.account ? player : playerAt(player, uuid));

function heroOf(player: Player, combatType: number, uuid: string, index: number): Owned | undefined {
  const owner = ownerAt(player, uuid);
  if (owner) return heroAt(owner, OWN_BAG.includes(combatType) ? index : placesOf(owner, combatType)[0][index - 1]);
  const hero = personAt(player, uuid)?.defence.find((one) => one.index === index);
  return hero && grownAs(hero);
}

/** A hero of a ranking goes by his own uuid, which begins with that of his owner. */
function heroOnBoard(player: Player, uuid: string): Owned | undefined {
  const owner = ownerAt(player, uuid.split('.')[0]);
  if (owner) return heroBag(owner).owned.find((hero) => briefOf(owner, hero).uuid === uuid);
  const hero = personAt(player, uuid.split('.')[0])?.defence.find((one) => one.uuid === uuid);
  return hero && grownAs(hero);
}

const shareOf = (player: Player, hero: Owned): Given<HeroShareInfo> => ({
  heroSimple: briefOf(player, hero),
  heroStatic: staticOf(hero.id),
  heroDynamic: dynamicOf(hero),
  equips: wornItems(player, hero),
  strengthenLvs: strengthOn(hero),
  fuWens: runesOn(hero),
  skill: ownEmpowerments(hero),
});

/** Somebody whom the player meets, as he looks in a fight. */
export const strangerOf = (player: Player, member: Member) => shareOf(player, grownAs(member));

/** A line in the chat that leads to a hero. */
const HERO_LINK = 1;

answer({
  CG_CHAT_HERO_SHARE(player, channel, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const msg = JSON.stringify({ desc: '看看我的{1}！', 1: personOf(hero.id)!.name, uuid: player.account, heroIndex });
    say(player, channel, msg, { isJson: HERO_LINK });
    player.send.GC_BROADCAST({ content: '分享成功' });
  },
  CG_HERO_SHARE_DATA(player, combatType, uuid, index) {
    const hero = heroOf(player, combatType, uuid, index);
    if (hero) player.send.GC_HERO_SHARE_DATA({ hero: shareOf(ownerAt(player, uuid) ?? player, hero) });
    else player.refuse('该武将已不在阵中');
  },
  CG_JJC_CROSS_HERO_INFO(player, uuid) {
    const hero = heroOnBoard(player, uuid);
    if (hero) {
      const owner = ownerAt(player, uuid.split('.')[0]) ?? player;
      player.send.GC_JJC_CROSS_HERO_INFO({ hero: shareOf(owner, hero) });
    } else player.refuse('该武将已不在阵中');
  },
});
