// Famous generals who can be fought one after another, each stronger than the last.
import { Combat } from '../../../src/data/Combat';
import { Field } from '../../fight/fields';
import { battles } from '../../fight/kinds';
import { rivals } from '../../fight/rivals';
import { filled } from '../../items/template';
import { events, type Goods, give, ItemConst, listOf, Panel, rounds } from '../kit';

const round = rounds(7);
const { ITEM_ZUANSHI, ITEM_SHENJIANGLING, ITEM_YINGHUN } = ItemConst;
const names = ['华雄', '颜良', '文丑', '张辽', '徐晃', '庞德', '太史慈', '甘宁', '张飞', '关羽', '赵云', '吕布'];

const ladder = round.state('famousGenerals', () => ({ beaten: 0 }));
const guardsOf = (stage: number) =>
  rivals(names[stage - 1], 7000 + stage, {
    leader: names[stage - 1],
    lv: 7 * stage - 6,
    star: Math.min(10, 2 + stage),
    quality: Math.min(6, Math.floor(stage / 2)),
    count: Math.min(6, 1 + stage),
  });
const gainsOf = (stage: number): Goods => ({
  [ITEM_ZUANSHI]: 50 * stage,
  [ITEM_YINGHUN]: 1500 * stage,
  [ITEM_SHENJIANGLING]: Math.ceil(stage / 3),
});
const stateOf = (stage: number, beaten: number) => (stage <= beaten ? 2 : Number(stage === beaten + 1));

events({
  [Panel.FAMOUS_GENERALS]: {
    name: '名将挑战',
    round,
    show(player, { leftTime }) {
      const { beaten } = ladder(player);
      player.send.GC_ABS_ACT_MING_JIANG_FIGHT_QUERY({
        leftTime,
        fights: names.map((_, i) => ({
          id: i + 1,
          zhandouli: guardsOf(i + 1).role?.zhandouli,
          reward: listOf(gainsOf(i + 1)),
          state: stateOf(i + 1, beaten),
        })),
      });
    },
  },
});

battles({
  [Combat.FAMOUS_GENERALS]: {
    field: Field.HILLS,
    about: (_, stage) => ({ combatName: filled('第{1}关', Number(stage)) }),
    opponent(player, target) {
      const stage = Number(target);
      if (stateOf(stage, ladder(player).beaten) === 1 && stage <= names.length) return guardsOf(stage);
      player.refuse('请先击败前面的名将');
      return undefined;
    },
    fought(player, { isWon }, target) {
      const panelIDs = [Panel.FAMOUS_GENERALS];
      if (!isWon) return { panelIDs };
      const gains = gainsOf(Number(target));
      ladder(player).beaten++;
      give(player, gains);
      return { panelIDs, items: listOf(gains) };
    },
  },
});
