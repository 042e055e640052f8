// Fifteen gates, one behind the other. Whoever fights there keeps his wounds, and three goddesses help for tokens.
import { AttrId } from '../../src/data/attributes';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { DrillBuffInfo } from '../../src/net/records';
import type { Team } from '../fight';
import { fieldOf } from '../fight/fields';
import { battles } from '../fight/kinds';
import { armyOf, membersOf } from '../fight/lineups';
import { rivals, type Strength } from '../fight/rivals';
import { type Condition, keptWounds } from '../fight/wounds';
import { heroAt, heroBag, personOf, powerOf } from '../heroes';
import { strangerOf } from '../heroes/sharing';
import { filled } from '../items/template';
import {
  answer,
  type Given,
  type Goods,
  give,
  helps,
  inPieces,
  itemInfo,
  type Player,
  reward,
  role,
  seasons,
  state,
  take,
} from '../kit';
import { listOf } from '../role';

/**
 * In seconds, so a season of the drill lasts 172,800 of them.
 */
const DAY = 86_400;
const LASTS = 2 * DAY;

const {
  ITEM_GUOGUAN_ID: TICKET,
  ITEM_PATH_107: COIN,
  ITEM_GOLD,
  ITEM_ZUANSHI,
  ITEM_ZHAOJINLIN,
  ITEM_YINGHUN,
} = ItemConst;

/** Who holds the gates, from the first one on. */
const guardians = [
  '孔秀',
  '孟坦',
  '韩福',
  '卞喜',
  '王植',
  '胡班',
  '秦琪',
  '蔡阳',
  '裴元绍',
  '周仓',
  '夏侯兰',
  '韩浩',
  '牛金',
  '曹纯',
  '许褚',
];
export const GATES = guardians.length;
/** Behind so many gates stands a chest. */
const PER_CHEST = 3;

// Help, and what it costs

const REVIVE = 1;
/**
 * These numbers are also what the client sends as op and what it gets back as type in the list of
 * prices, so they cannot be renumbered here alone.
 */
const HEAL = 2;
const BLESS = 3;
/**
 * In tokens. Object keys come back as strings, which is why sendHelp turns them into numbers
 * again.
 */
const prices: Readonly<Record<number, number>> = { [REVIVE]: 3, [HEAL]: 2, [BLESS]: 1 };
/** In ingots, of one token. */
const TICKET_PRICE = 20;
/** Of their life, for those who come back. */
const REVIVED = 0.6;

/** Each level makes the whole team stronger by so many percent, in the next fight alone. */
const blessings = [
  { name: '破军之力', desc: '全队攻击提高{1}%。', key: AttrId.ATK_RATE, each: 12 },
  { name: '玄龟之佑', desc: '全队血量提高{1}%。', key: AttrId.HP_RATE, each: 15 },
  { name: '铁壁之守', desc: '全队护甲提高{1}%。', key: AttrId.DEF_RATE, each: 25 },
  { name: '追风之速', desc: '全队速度提高{1}%。', key: AttrId.SPEED_RATE, each: 20 },
];
/**
 * A new array each time, one zero for each blessing in the same order. Blessings are counted up in
 * place, so a shared array would carry them from one player to another.
 */
const unblessed = () => blessings.map(() => 0);

/** The gates are as strong as the six best are who see them first. */
function strengthOf(player: Player): Strength {
  // Sorting makes a copy, so the bag keeps its own order. Whoever owns fewer than six is measured
  // by those he has.
  const best = heroBag(player)
    .owned.toSorted((a, b) => powerOf(b) - powerOf(a))
    .slice(0, 6);
  // Divides by the number really found and rounds: levels 50, 50, 48, 46, 45 and 40 add up to 279,
  // which makes 46.5 and so 47.
  const average = (value: (hero: (typeof best)[number]) => number) =>
    Math.round(best.reduce((sum, hero) => sum + value(hero), 0) / best.length);
  return { lv: average(({ lv }) => lv), star: average(({ star }) => star), quality: average(({ quality }) => quality) };
}

const season = seasons('drill', { about: 'the drill: its gates shut again', phases: [{ lasts: LASTS }] });
export const drillLeft = (player: Player) => season(player).left;
/**
 * Belongs to the season, so gate, wounds and blessings all begin anew together with it. The
 * strength is stored rather than worked out at each fight; heroes who grow during a march do not
 * make its gates harder.
 */
const march = season.state('drill', (player) => ({
  /** The next one; behind the last there is none. */
  gate: 1,
  strength: strengthOf(player),
  wounds: {} as Record<number, Condition>,
  /** How often each blessing was given since the last fight. */
  blessed: unblessed(),
}));
/** The last gate that was ever passed: up to there nobody needs to fight again. */
const record = state('drillRecord', () => ({ gate: 0 }));
/**
 * The wounds are looked up through the march each time, so they vanish with it and need no
 * clearing of their own.
 */
const wounds = keptWounds((player) => march(player).wounds);

/** From the third of a team's strength to more than it has. */
const hardness = (gate: number) => -6000 + 550 * gate;
/**
 * The guards share the stored strength, and only the bonus sets the gates apart. In hundredths of
 * a percent, gate 1 has -5450, that is 54.5% less life and attack; gate 10 still has 5% less, gate
 * 11 is the first above zero, and gate 15 has 22.5% more.
 */
function guards(player: Player, gate: number): Team {
  const team = rivals(guardians[gate - 1], 300 + gate, march(player).strength);
  const value = hardness(gate);
  return { ...team, bonus: [AttrId.HP_RATE, AttrId.ATK_RATE].map((key) => ({ key, value })) };
}

/**
 * Gate 5 brings 70 of COIN and 40,000 of ITEM_GOLD; the three tokens are the same at every gate.
 */
const gainsOf = (gate: number): Goods => ({ [COIN]: 20 + 10 * gate, [ITEM_GOLD]: 8000 * gate, [TICKET]: 3 });
/** The first one is for whoever opens a box; the others he sees. */
const chestOf = (gate: number): Goods[] => [
  { [ITEM_ZUANSHI]: 20 * gate },
  { [ITEM_ZHAOJINLIN]: 1 + Math.floor(gate / 5) },
  { [ITEM_YINGHUN]: 1000 * gate },
];

/**
 * Bonuses count in hundredths of a percent, hence the 100. Two blessings of attack make 100 * 12 *
 * 2 = 2400, which the player reads as 24%.
 */
const bonusOf = (player: Player) =>
  march(player).blessed.map((lv, i) => ({ key: blessings[i].key, value: 100 * blessings[i].each * lv }));

// Messages

const sendHeroes = (player: Player) =>
  inPieces(
    membersOf(
      player,
      heroBag(player).owned.map(({ index }) => index),
    ),
    (heros, isFirst, redraw) =>
      player.send.GC_DRILL_HERO({
        heros: heros.map((hero) => ({ ...hero, index: hero.bagIndex, ...wounds.left(player, hero) })),
        isFirst,
        redraw,
      }),
  );

const sendHelp = (player: Player) =>
  player.send.GC_DRILL_ATTR_INFO({
    buffs: march(player).blessed.map((lv, i): Given<DrillBuffInfo> => {
      const { name, desc, each } = blessings[i];
      return { type: i + 1, lv, name, desc2: filled(desc, each * lv) };
    }),
    prices: Object.entries(prices).map(([type, consume]) => ({ type: Number(type), consume })),
    ticket: itemInfo(TICKET, 1),
    price: TICKET_PRICE,
  });

/** What passing a gate brings, once for each march. */
function pass(player: Player): Goods {
  // Does not ask whether the gate was beaten; the callers must have settled that by a victory or
  // by the record.
  const mine = march(player);
  // Must be read before the gate moves on, or the player would get the gains of the following one.
  const gains = gainsOf(mine.gate);
  mine.gate++;
  const all = record(player);
  // A new march starts again at gate 1, so the maximum keeps an older and better record. After
  // passing gate 4 the next is 5, and 4 is what counts.
  all.gate = Math.max(all.gate, mine.gate - 1);
  return gains;
}

/**
 * Besides answering, it tells the player why a gate is refused, so it suits requests and not
 * silent tests.
 */
const isNext = (player: Player, gate: number) => {
  const { gate: next } = march(player);
  if (gate > next) player.refuse('请先通过前面的关卡');
  else if (gate < next) player.refuse('此关已经通过');
  // After gate 15 the next is 16. Asking for 16 then matches without a word of refusal, and the
  // second half still says no.
  return gate === next && gate <= GATES;
};

answer({
  CG_DRILL_SEC(player) {
    sendHeroes(player);
    sendHelp(player);
    player.send.GC_DRILL_ID({ stage: march(player).gate });
    player.send.GC_DRILL_SEC({ leftTime: season(player).left, isOpen: 1 });
  },
  CG_DRILL_ATTR_INFO: sendHelp,
  CG_DRILL_HERO: sendHeroes,

  // The guards are shown with 1 of 1 life because they are always met unhurt; only the player's
  // heroes carry wounds over.
  CG_DRILL_INFO(player, stage) {
    if (!isNext(player, stage)) return;
    const { heros, role: defender } = guards(player, stage);
    player.send.GC_DRILL_INFO({
      stage,
      defender,
      rewards: listOf(gainsOf(stage)),
      heros: heros.map((hero) => ({ ...hero, icon: hero.id, camp: personOf(hero.id!)?.camp, hp: 1, hpMax: 1 })),
    });
  },
  CG_DRILL_HERO_QUERY(player, stage, place) {
    // Here the gate need not be the next one. Behind the last gate the test gives false, and
    // nothing is sent.
    const hero = stage <= GATES && guards(player, stage).heros.find(({ index }) => index === place);
    if (hero) player.send.GC_HERO_SHARE_DATA({ hero: strangerOf(player, hero) });
  },
  CG_DRILL_REWARD_PREVIEW: (player) =>
    player.send.GC_DRILL_REWARD_PREVIEW({
      rewards: guardians.map((_, i) => ({ drillId: i + 1, items: listOf(gainsOf(i + 1)) })),
    }),

  CG_DRILL_SAODANG(player) {
    const { lv, vipLv } = role(player);
    // Either one is enough: a player of level 40 with vipLv 2 may sweep, and so may one of level
    // 55 without it.
    if (lv < 55 && vipLv < 2) {
      player.refuse('vip2或者等级≥55级');
      return;
    }
    const gains: Goods = {};
    // The loop ends because pass moves the gate on, while the record stays, as no gate beyond it
    // is passed. With a record of 7 and gate 3 next, gates 3 to 7 are swept and 8 is next.
    while (march(player).gate <= record(player).gate) {
      // The gains are added up item by item, so the player gets one sum. Entries have strings for
      // keys, and the plus sign makes them numbers again.
      for (const [item, count] of Object.entries(pass(player))) gains[+item] = (gains[+item] ?? 0) + count;
    }
    // Every gate brings something, so an empty sum means that the loop never ran.
    if (!Object.keys(gains).length) {
      player.refuse('只能扫荡以前通过的关卡');
      return;
    }
    reward(player, gains);
    player.send.GC_DRILL_ID({ stage: march(player).gate });
  },

  CG_DRILL_BUY_TICKET(player, count) {
    // The count is tested first, and the tokens come only after the ingots were taken; 5 tokens
    // cost 100.
    if (count > 0 && take(player, { [ITEM_ZUANSHI]: TICKET_PRICE * count })) reward(player, { [TICKET]: count });
  },
  CG_DRILL_OPER_HP(player, op, heroIndex) {
    // The index comes from the client, so it must belong to a hero in the bag before a member is
    // made of it.
    const [hero] = heroAt(player, heroIndex) ? membersOf(player, [heroIndex]) : [];
    if (!hero) return;
    const { hp = 0, hpMax = 0 } = wounds.left(player, hero);
    // Reviving is for the fallen, healing for those who are hurt but alive, so the cheaper help
    // cannot bring anybody back. Any other op counts as not needed and costs nothing.
    const isNeeded = op === REVIVE ? hp <= 0 : op === HEAL && hp > 0 && hp < hpMax;
    if (!isNeeded) player.refuse('该武将不需要帮助');
    else if (take(player, { [TICKET]: prices[op] })) {
      // Rounded up, so that even a hero with very little life comes back with at least 1 and does
      // not count as fallen: of 1001 he gets 601.
      wounds.of(player)[heroIndex] = { hp: op === REVIVE ? Math.ceil(hpMax * REVIVED) : hpMax, hpMax };
      sendHeroes(player);
    }
  },
  CG_DRILL_OPER_BUFF(player) {
    // Paid before the draw, and the choice is left to chance.
    if (!take(player, { [TICKET]: prices[BLESS] })) return;
    const chosen = Math.floor(player.random() * blessings.length);
    // The same blessing may come again and then adds up, as bonusOf multiplies by this count.
    march(player).blessed[chosen]++;
    // Whoever hears which one it was reads there how strong it is now.
    sendHelp(player);
    player.send.GC_DRILL_OPER_BUFF({ buffType: chosen + 1 });
  },
});

battles({
  [Combat.DRILL]: {
    wounds,
    field: (_, gate) => fieldOf(Number(gate)),
    about: (_, gate) => ({ combatName: filled('第{1}关', Number(gate)) }),
    // Every team that marches gets the whole bonus, not a share of it.
    attackers: (player) => armyOf(player, Combat.DRILL).map((team) => ({ ...team, bonus: bonusOf(player) })),
    opponent: (player, gate) => (isNext(player, Number(gate)) ? guards(player, Number(gate)) : undefined),
    fought(player, { isWon }, target) {
      const panelIDs = [Panel.DRILL];
      // Stands before the test for victory because a lost fight uses up the blessings too.
      march(player).blessed = unblessed();
      if (!isWon) return { panelIDs };
      // Taken from the target, since pass has already moved the march on by the time the chest is
      // looked for.
      const gate = Number(target);
      const gains = pass(player);
      give(player, gains);
      // Gates 3, 6, 9, 12 and 15 have one. At gate 6 the boxes hold 120 of ITEM_ZUANSHI, 2 of
      // ITEM_ZHAOJINLIN and 6000 of ITEM_YINGHUN, and only the first is given.
      if (gate % PER_CHEST === 0) {
        const boxes = chestOf(gate);
        give(player, boxes[0]);
        player.send.GC_DRILL_ITEM_BOX({ items: boxes.flatMap(listOf) });
      }
      return { panelIDs, items: listOf(gains) };
    },
  },
});

helps({
  13: [
    '过关斩将',
    '十五道关卡依次挑战，武将的伤势和能量会保留到下一场。',
    '阵亡的武将不能再上阵，除非复活女神将他唤回。',
    '活动结束后，关卡重新关闭，所有武将恢复如初。',
    '以前通过的关卡可以一键扫荡。',
  ],
  38: [
    '助战女神',
    '复活女神唤回阵亡的武将，治愈女神治好受伤的武将。',
    '祝福女神随机赐予一种祝福，只在下一场战斗生效，可以叠加。',
    '女神只收过关令，通关或用元宝都可以获得。',
  ],
});
