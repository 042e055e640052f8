// Three goddesses: one revives, one heals, one blesses. They take tokens.
import { AttrId } from '../../../src/data/attributes';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import type { DrillBuffInfo } from '../../../src/net/records';
import { membersOf } from '../../fight/lineups';
import { filled } from '../../items/template';
import { answer, type Given, helps, itemInfo, type Player, reward, take } from '../../kit';
import { march, sendHeroes, wounds } from './march';

const { ITEM_GUOGUAN_ID: TICKET, ITEM_ZUANSHI } = ItemConst;

const REVIVE = 1;
const HEAL = 2;
const BLESS = 3;
const prices: Readonly<Record<number, number>> = { [REVIVE]: 2, [HEAL]: 1, [BLESS]: 1 };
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
const levelOf = (player: Player, blessing: number) => march(player).blessed[blessing] ?? 0;

/** What all blessings together are worth. */
export const bonusOf = (player: Player) =>
  blessings.map(({ key, each }, i) => ({ key, value: 100 * each * levelOf(player, i) }));

export const sendHelp = (player: Player) =>
  player.send.GC_DRILL_ATTR_INFO({
    buffs: blessings.map(({ name, desc, each }, i): Given<DrillBuffInfo> => {
      const lv = levelOf(player, i);
      return { type: i + 1, lv, name, desc2: filled(desc, each * lv) };
    }),
    prices: Object.entries(prices).map(([type, consume]) => ({ type: Number(type), consume })),
    ticket: itemInfo(TICKET, 1),
    price: TICKET_PRICE,
  });

answer({
  CG_DRILL_ATTR_INFO: sendHelp,
  CG_DRILL_BUY_TICKET(player, count) {
    if (count > 0 && take(player, { [ITEM_ZUANSHI]: TICKET_PRICE * count })) reward(player, { [TICKET]: count });
  },
  CG_DRILL_OPER_HP(player, op, heroIndex) {
    const [hero] = membersOf(player, [heroIndex]);
    if (!hero) return;
    const now = wounds.left(player, hero);
    const { hp, hpMax } = now;
    const isNeeded = op === REVIVE ? hp <= 0 : op === HEAL && hp > 0 && hp < hpMax;
    if (!isNeeded) player.refuse('该武将不需要帮助');
    else if (take(player, { [TICKET]: prices[op] })) {
      wounds.of(player)[heroIndex] = { ...now, hp: op === REVIVE ? Math.ceil(hpMax * REVIVED) : hpMax };
      sendHeroes(player);
    }
  },
  CG_DRILL_OPER_BUFF(player) {
    if (!take(player, { [TICKET]: prices[BLESS] })) return;
    const chosen = Math.floor(player.random() * blessings.length);
    march(player).blessed[chosen] = levelOf(player, chosen) + 1;
    // Whoever hears which one it was reads there how strong it is now.
    sendHelp(player);
    player.send.GC_DRILL_OPER_BUFF({ buffType: chosen + 1 });
  },
});

helps({
  [Help.DRILL_GODDESSES]: [
    '助战女神',
    '复活女神唤回阵亡的武将，治愈女神治好受伤的武将。',
    '祝福女神随机赐予一种祝福，只在下一场战斗生效，可以叠加。',
    '女神只收过关令，通关或用元宝都可以获得。',
  ],
});
