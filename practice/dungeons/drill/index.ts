// Fifteen gates, one behind the other. Whoever fights there keeps his wounds.

import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { fieldOf } from '../../fight/fields';
import { battles } from '../../fight/kinds';
import { armyOf } from '../../fight/lineups';
import { personOf } from '../../heroes';
import { total } from '../../heroes/heroes';
import { strangerOf } from '../../heroes/sharing';
import { filled } from '../../items/template';
import { answer, type Goods, give, gives, helps, reward, role } from '../../kit';
import { listOf } from '../../role';
import { bonusOf, sendHelp } from './goddesses';
import { drillLeft, gainsOf, guardians, guards, isNext, march, pass, record, sendHeroes, wounds } from './march';

const { ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_YINGHUN } = ItemConst;

/**
 * Reaching one of the two is enough. The refusal below spells both numbers out in its text, so
 * they have to be changed together.
 */
const SWEEP_LEVEL = 55;
const SWEEP_VIP = 2;
/** Behind so many gates stands a chest. */
const PER_CHEST = 3;
/**
 * Asked after a fight and during a sweep alike, so both ways find chests at the same gates.
 */
const hasChest = (gate: number) => gate % PER_CHEST === 0;
/** The first one is for whoever opens a box; the others he sees. */
const chestOf = (gate: number): Goods[] => [
  { [ITEM_ZUANSHI]: 20 * gate },
  { [ITEM_ZHAOJINLIN]: 1 + Math.floor(gate / 5) },
  { [ITEM_YINGHUN]: 1000 * gate },
];

answer({
  CG_DRILL_SEC(player) {
    sendHeroes(player);
    sendHelp(player);
    player.send.GC_DRILL_ID({ stage: march(player).gate });
    player.send.GC_DRILL_SEC({ leftTime: drillLeft(player), isOpen: 1 });
  },
  CG_DRILL_HERO: sendHeroes,

  CG_DRILL_INFO(player, stage) {
    // isNext has already told the player the reason when it says no to an earlier or later gate.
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
    // A stage of 0 or 16 has no guardian, so the search stops before guards would need his name.
    // Any of the fifteen may be looked at, passed or not.
    const hero = guardians[stage - 1] && guards(player, stage).heros.find(({ index }) => index === place);
    if (hero) player.send.GC_HERO_SHARE_DATA({ hero: strangerOf(player, hero) });
  },
  CG_DRILL_REWARD_PREVIEW: (player) =>
    player.send.GC_DRILL_REWARD_PREVIEW({
      rewards: guardians.map((_, i) => ({ drillId: i + 1, items: listOf(gainsOf(i + 1)) })),
    }),

  CG_DRILL_SAODANG(player) {
    const { lv, vipLv } = role(player);
    if (lv < SWEEP_LEVEL && vipLv < SWEEP_VIP) {
      player.refuse('vip2或者等级≥55级');
      return;
    }
    const gains: Goods[] = [];
    // The gate is a copy of the number in the march. pass moves the march on and gate++ moves the
    // copy, so both keep step, and the chest is still that of the gate just passed. With a record
    // of 7 and gate 3 next, the chests of 3 and 6 add 60 + 120 ITEM_ZUANSHI.
    for (let { gate } = march(player); gate <= record(player).gate; gate++) {
      gains.push(pass(player), ...(hasChest(gate) ? [chestOf(gate)[0]] : []));
    }
    // Nothing was collected, so no gate up to the record was still ahead in this march.
    if (!gains.length) {
      player.refuse('只能扫荡以前通过的关卡');
      return;
    }
    // Given as one sum at the end, not gate by gate.
    reward(player, total(gains));
    player.send.GC_DRILL_ID({ stage: march(player).gate });
  },
});

battles({
  [Combat.DRILL]: {
    wounds,
    field: (_, gate) => fieldOf(Number(gate)),
    about: (_, gate) => ({ combatName: filled('第{1}关', Number(gate)) }),
    attackers: (player) => armyOf(player, Combat.DRILL).map((team) => ({ ...team, bonus: bonusOf(player) })),
    opponent: (player, gate) => (isNext(player, Number(gate)) ? guards(player, Number(gate)) : undefined),
    fought(player, { isWon }, target) {
      const panelIDs = [Panel.DRILL];
      // Empty is as good as all zeros, because the goddesses read a missing blessing as level 0.
      // Win or lose, the blessings are gone after one fight.
      march(player).blessed = {};
      if (!isWon) return { panelIDs };
      const gate = Number(target);
      const gains = pass(player);
      give(player, gains);
      if (hasChest(gate)) {
        const boxes = chestOf(gate);
        // Given besides the gains and shown in a message of its own, so the result of the fight
        // lists the gains alone.
        give(player, boxes[0]);
        player.send.GC_DRILL_ITEM_BOX({ items: boxes.flatMap(listOf) });
      }
      return { panelIDs, items: listOf(gains) };
    },
  },
});

helps({
  [Help.DRILL]: [
    '过关斩将',
    '十五道关卡依次挑战，武将的伤势和能量会保留到下一场。',
    '阵亡的武将不能再上阵，除非复活女神将他唤回。',
    '活动结束后，关卡重新关闭，所有武将恢复如初。',
    '以前通过的关卡可以一键扫荡。',
  ],
});

// One gate can stand for all, since gainsOf names the same three items each time.
gives(Panel.DRILL, () => [gainsOf(1)]);
