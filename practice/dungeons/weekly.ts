// Seven stages, one harder than the other, to be fought within a week. Their bosses keep their wounds.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { type Fight, fight, type Team } from '../fight';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { teamOf } from '../fight/lineups';
import { rivals } from '../fight/rivals';
import { personOf } from '../heroes';
import { answer, countOf, type Goods, give, gives, itemInfo, kindsIn, type Player, state, week } from '../kit';
import { listOf } from '../role';

const STAGES = 7;
const FREE = 3;
/** What a boss has, as players see it, and how much harder each stage is. */
const LIFE = 1_000_000;
const WHOLE = 1000;

const { ITEM_ZUANSHI, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHIKONGCHIP } = ItemConst;

const names = ['先锋', '精锐', '无双', '修罗'];
const bosses = ['贪狼', '巨门', '禄存', '文曲', '廉贞', '武曲', '破军'];

/** The hardest difficulty that the player has been through. */
const posui = state('posui', () => ({ mastered: 0 }));
const thisWeek = week.state('posuiThisWeek', () => ({
  /** None until the player has chosen one. */
  difficulty: 0,
  stage: 1,
  /** What is left of its boss, of a thousand. */
  life: WHOLE,
  used: 0,
}));
export const freeFights = (player: Player) => Math.max(0, FREE - thisWeek(player).used);

function gainsOf(difficulty: number, stage: number): Goods {
  const usual = { [ITEM_ZUANSHI]: 10 * difficulty * stage, [ITEM_JINJIEGUO]: 15 * difficulty * stage };
  return stage === STAGES ? { ...usual, [ITEM_ZHAOJINLIN]: difficulty } : usual;
}

/** What the doors show. */
export const weeklyRewards = kindsIn(gainsOf(1, STAGES));

function guardians(difficulty: number, stage: number, life = WHOLE): Team {
  const lv = 12 * difficulty + 2 * stage;
  const { heros, role } = rivals(bosses[stage - 1], 70 + stage, { lv, star: 2 + difficulty, count: 4, boss: 3 });
  return { role, heros: heros.map((hero, i) => (i ? hero : { ...hero, hp: life, hpMax: WHOLE })) };
}

function show(player: Player, asked = 0) {
  const mine = thisWeek(player);
  const { difficulty, stage, life } = mine;
  if (!difficulty) {
    player.send.GC_WEEKACT_POSUI_DIFF_CHOOSE({
      difficulties: names.map((name, i) => ({
        diff: i + 1,
        icon: i + 1,
        isActive: Number(i <= posui(player).mastered),
        name,
        reward: listOf(gainsOf(i + 1, STAGES)),
      })),
    });
    return;
  }
  const lv = Math.min(asked || stage, STAGES);
  const isBeaten = lv < stage;
  player.send.GC_WEEKACT_POSUI_QUERY({
    difficulty,
    lv,
    nowLv: stage,
    freeCnt: freeFights(player),
    leftTime: week(player).left,
    hp: isBeaten ? 0 : (LIFE * difficulty * lv * life) / WHOLE,
    hpMax: LIFE * difficulty * lv,
    monsters: guardians(difficulty, lv).heros.map(({ id, lv, star }) => ({
      id,
      icon: id,
      lv,
      star,
      camp: personOf(id!)?.camp,
    })),
    rewards: listOf(gainsOf(difficulty, lv)),
    costItem: itemInfo(ITEM_SHIKONGCHIP, 1),
  });
}

/** What is free goes first. */
function pay(player: Player) {
  const mine = thisWeek(player);
  if (freeFights(player)) mine.used++;
  else if (countOf(player, ITEM_SHIKONGCHIP) > 0) give(player, { [ITEM_SHIKONGCHIP]: -1 });
  else {
    player.refuse('道具不足，无法使用');
    return false;
  }
  return true;
}

/** The boss keeps his wounds; with him falls his stage. */
function wound(player: Player, { left }: Fight): Goods {
  const mine = thisWeek(player);
  const [boss] = left.defenders.heros;
  mine.life = Math.ceil((boss.hp / boss.hpMax) * WHOLE);
  if (mine.life) return {};
  const gains = gainsOf(mine.difficulty, mine.stage);
  const all = posui(player);
  if (mine.stage === STAGES) all.mastered = Math.max(all.mastered, mine.difficulty);
  mine.stage++;
  mine.life = WHOLE;
  give(player, gains);
  return gains;
}

/** So many fights at once, that nobody watches. */
function sweep(player: Player, count: number) {
  const gains: Goods = {};
  const { difficulty } = thisWeek(player);
  for (let i = 0; i < count && thisWeek(player).stage <= STAGES && pay(player); i++) {
    const { stage, life } = thisWeek(player);
    const fought = fight({
      attackers: teamOf(player, Combat.XIULUO_DUNGEON),
      defenders: guardians(difficulty, stage, life),
      seed: i + 1,
      type: Combat.XIULUO_DUNGEON,
    });
    for (const [item, won] of Object.entries(wound(player, fought))) {
      gains[Number(item)] = (gains[Number(item)] ?? 0) + won;
    }
  }
  player.send.GC_WEEKACT_POSUISWEEP({ items: listOf(gains) });
}

answer({
  CG_WEEKACT_POSUI_QUERY: show,
  CG_WEEKACT_POSUI_DIFF_CHOOSE(player, difficulty) {
    const mine = thisWeek(player);
    if (mine.difficulty || !names[difficulty - 1] || difficulty > posui(player).mastered + 1) return;
    mine.difficulty = difficulty;
    show(player);
  },
  CG_WEEKACT_POSUI_REWARD_QUERY: (player, difficulty) =>
    player.send.GC_WEEKACT_POSUI_REWARD_QUERY({
      rewards: bosses.map((_, i) => ({ lv: i + 1, reward: listOf(gainsOf(difficulty, i + 1)) })),
    }),
});

battles({
  [Combat.XIULUO_DUNGEON]: {
    field: Field.NIGHT,
    about: (player) => ({ combatName: bosses[thisWeek(player).stage - 1] }),
    opponent(player) {
      const { difficulty, stage, life } = thisWeek(player);
      return difficulty && stage <= STAGES ? guardians(difficulty, stage, life) : undefined;
    },
    /** A number asks for that many fights, without a word of them. */
    begins(player, count) {
      if (count) sweep(player, Number(count));
      return !count && pay(player);
    },
    fought: (player, fight) => ({ panelIDs: [Panel.WEEKLY_DUNGEON], items: listOf(wound(player, fight)) }),
  },
});

gives(Panel.DUNGEONS, () => [gainsOf(1, STAGES)]);
