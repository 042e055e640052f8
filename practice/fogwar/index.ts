// The fog war: players draft a line-up, and meet those of other servers until they have won eight times or lost three times.

import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { cityIcons } from '../events/icons';
import { answer, helps, type Player, reward, take } from '../kit';
import { BEASTS } from '../pets/beasts';
import { groupFor, PLACES } from './draft';
import { beastInfo, heroDetails, heroInfo } from './equals';
import './fights';
import {
  areWaiting,
  bestHeroes,
  contentOf,
  isHallRed,
  isOver,
  isReinforced,
  isWaiting,
  isWhole,
  period,
  priceOfReset,
  records,
  restart,
  run,
  tellAll,
  tellDots,
  tellLineup,
} from './run';

helps({
  [Help.FOG_WAR]: [
    '沙场点将',
    '每组武将只能选择1名，依次选出6名武将和1位神仙。所有人的武将实力相同，胜负全看眼光。',
    '同阵营的武将越多，全队的血量和攻击越高。',
    '战士能顶在前排，刺客专攻后排，牧师能让队友撑得更久。',
    '累计获胜8场或失败3场后挑战结束，胜场越多，宝箱越好。',
    '首次和第二次失败后，会有新武将报到，可以在战前替换上阵。',
  ],
});

cityIcons({
  [Panel.FOG_WAR]: {
    name: '沙场点将',
    order: 7,
    hasTime: true,
    now: (player) => ({
      isRed: areWaiting(player) || isHallRed(player) || !run(player).field.length,
      left: period(player).left,
    }),
  },
});

const BEASTS_OFFERED = 4;
const BOWED = { [ItemConst.ITEM_GOLD]: 5000 };

function beastsFor(random: () => number) {
  const left = [...BEASTS];
  return Array.from({ length: BEASTS_OFFERED }, () => left.splice(Math.floor(random() * left.length), 1)[0]);
}

/** Whoever asks again is offered the same ones. */
function offeredTo(player: Player) {
  const mine = run(player);
  if (mine.offered.length) return mine.offered;
  const random = () => player.random();
  const { field, bench } = mine;
  if (field.length < PLACES || isReinforced(player)) mine.offered = groupFor([...field, ...bench], random);
  else if (!isWhole(player)) mine.offered = beastsFor(random);
  return mine.offered;
}

answer({
  CG_HEROWAR_WINS_QUERY: tellAll,

  CG_HEROWAR_CHOOSE_HERO_QUERY(player) {
    const offered = offeredTo(player);
    if (!offered.length) return;
    const areBeasts = offered[0] <= BEASTS.length;
    player.send.GC_HEROWAR_CHOOSE_HERO_QUERY(
      areBeasts
        ? { pets: offered.map((id) => beastInfo(player, id)) }
        : { heros: offered.map((id) => heroInfo(player, id)) },
    );
  },

  CG_HEROWAR_CHOOSE_HERO_DO(player, heroId, petId) {
    const mine = run(player);
    const isFull = mine.field.length === PLACES;
    const isBeast = isFull && !mine.beast;
    if (!mine.offered.includes(isBeast ? petId : heroId)) {
      player.refuse('请重新选择');
      return;
    }
    if (isBeast) mine.beast = petId;
    else (isFull ? mine.bench : mine.field).push(heroId);
    mine.offered = [];
    tellLineup(player);
  },

  CG_HEROWAR_HEROS_DYNAMIC_QUERY: (player, heroId) =>
    player.send.GC_HEROWAR_HEROS_DYNAMIC_QUERY(heroDetails(player, heroId)),

  CG_HEROWAR_BOX_GET(player, box) {
    const content = contentOf(box);
    if (!content || !isWaiting(player, box)) {
      player.refuse('奖励不可领取');
      return;
    }
    run(player).opened.push(box);
    reward(player, content);
    player.send.GC_HEROWAR_BOX_GET({ box });
  },

  CG_HEROWAR_WINS_REVIVE_DO(player) {
    const price = priceOfReset(player);
    if (!isOver(player)) player.refuse('挑战尚未结束');
    else if (areWaiting(player)) player.refuse('请领取完奖励再进行重置');
    else if (!Object.keys(price).length) player.refuse('重置次数已用完');
    else if (take(player, price)) {
      restart(player);
      tellAll(player);
    }
  },

  CG_HEROWAR_HEROS_TOP3: (player) =>
    player.send.GC_HEROWAR_HEROS_TOP3({
      heros: bestHeroes(player).map(([id, totalWin]) => {
        const isMoBai = Number(records(player).worshipped.includes(id));
        return { hero: heroInfo(player, id), totalWin, beiMoBai: 7 * totalWin + isMoBai, isMoBai };
      }),
    }),

  CG_HEROWAR_MOBAI(player, place) {
    const hero = bestHeroes(player)[place - 1]?.[0];
    const { worshipped } = records(player);
    if (!hero || worshipped.includes(hero)) {
      player.refuse('已经膜拜过了');
      return;
    }
    worshipped.push(hero);
    reward(player, BOWED);
    player.send.GC_HEROWAR_MOBAI({ place });
    tellDots(player);
  },
});
