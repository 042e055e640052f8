// Who the player is: the name, and what the profile shows.
import { ItemConst } from '../../src/data/ItemConst';
import { briefOf, heroAt, heroBag } from '../heroes';
import { answer, countOf, playersHere, role, switches, take } from '../kit';
import { isName } from '../people/names';
import { peopleHere } from '../people/players';
import { ranksOfHeroes } from '../rankings/heroes';
import { naming, priceOf } from './naming';

const families = ['赵', '诸葛', '夏侯', '司马', '孙', '曹'];
const givenNames = ['子龙', '云飞', '长歌', '明玉', '凌云', '听雨'];
/** So many heroes of the server are among the best. */
const BEST = 10;

switches('profile', {
  question: {
    about: 'The server asks everybody whether they are sure of something',
    run() {
      for (const player of playersHere()) player.send.GC_ROLE_SECOND_QUERY({ question: '确定要继续吗？' });
    },
  },
  ranks: {
    about: 'The profiles that are open show who of the line-up is among the best of the server',
    run() {
      for (const player of playersHere()) {
        const known = ranksOfHeroes(player);
        const ranks = heroBag(player).lineup.map((index) => {
          const { uuid = '' } = briefOf(player, heroAt(player, index)!);
          return { uuid, rank: known.get(uuid)! };
        });
        player.send.GC_HERO_RANK_LIST({ ranks: ranks.filter(({ rank }) => rank <= BEST) });
      }
    },
  },
});

answer({
  CG_ROLE_SECOND_SURE: (player) => player.send.GC_BROADCAST({ content: '已经确认' }),
  CG_ROLE_COMBATHERO_QUERY(player) {
    player.send.GC_ROLE_COMBATHERO_QUERY({
      zhandouli: role(player).zhandouli,
      heroIndexes: heroBag(player).lineup,
    });
  },
  CG_ROLE_CHANGE_NAME_QUERY: (player) => player.send.GC_ROLE_CHANGE_NAME_QUERY({ price: priceOf(player) }),
  CG_ROLE_RANDOM_NAME(player) {
    player.send.GC_ROLE_RANDOM_NAME({ firstPart: player.oneOf(families), secondPart: player.oneOf(givenNames) });
  },
  CG_ROLE_CHANGE_NAME(player, name) {
    const isTaken = peopleHere(player).some((one) => one.role.name === name);
    if (isTaken || !isName(name)) player.send.GC_ROLE_CHANGE_NAME({ message: '这个名字不能使用' });
    else if (countOf(player, ItemConst.ITEM_ZUANSHI) < priceOf(player))
      player.send.GC_ROLE_CHANGE_NAME({ message: '元宝不足' });
    else {
      take(player, { [ItemConst.ITEM_ZUANSHI]: priceOf(player) });
      role(player).name = name;
      naming(player).isNamed = true;
      player.send.GC_ROLE_CHANGE_NAME({ result: 1 });
    }
  },
});
