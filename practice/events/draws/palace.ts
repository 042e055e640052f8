// A palace of five floors: the player says what he looks for, and opens doors until he has found it.
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { PALACE_KEY } from '../../items/money';
import { answer, countOf, give, helps, itemInfo, type Player, rounds, switches, take } from '../../kit';
import { events, showAgain, withEventOn } from '../frame';
import { cityIcons } from '../icons';

/**
 * Holds one floor for each player, whose doors he opens for keys. He has to set a wish first; open
 * then decides door by door whether the prize is there, and finding it unlocks the step to the
 * next floor. Amounts grow with the floor: the prize is multiplied when it is wished for, other
 * finds when their door is opened. A new floor starts without a wish and with all doors closed.
 */
const PAGE = Panel.DIVINE_CRAFT;
const round = rounds(7);
const TOP = 5;
const DOORS = 35;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;
const { ITEM_SHOULINGDAN, ITEM_XINGYUNSHI } = ItemConst;

const ADVANCED_WISH = 121;
const REBIRTH = 126;
const GREAT_PEARL = 164;

type Thing = readonly [item: number, count: number];

/** What players look for, and from which floor on it can be there. Each floor has more of it. */
const prizes: readonly { desc: string; items: readonly (readonly [...Thing, floor: number])[] }[] = [
  {
    desc: '将士之宝',
    items: [
      [ITEM_ZHAOJINLIN, 10, 1],
      [801004, 50, 1],
      [801005, 20, 2],
      [ITEM_SHENJIANGLING, 10, 4],
    ],
  },
  {
    desc: '府库之宝',
    items: [
      [ITEM_ZUANSHI, 300, 1],
      [ITEM_GOLD, 1_000_000, 2],
      [ADVANCED_WISH, 5, 3],
      [REBIRTH, 1, 5],
    ],
  },
  {
    desc: '修炼之宝',
    items: [
      [ITEM_JINJIEGUO, 1000, 1],
      [ITEM_YINGHUN, 40_000, 2],
      [GREAT_PEARL, 20, 3],
    ],
  },
];
/** What else lies behind the doors, more of it on each floor. */
const finds: readonly Thing[] = [
  [ITEM_GOLD, 20_000],
  [ITEM_YINGHUN, 1500],
  [ITEM_JINJIEGUO, 60],
  [ITEM_SHOULINGDAN, 30],
  [ITEM_ZUANSHI, 10],
  [165, 3],
  [113, 30],
  [ITEM_XINGYUNSHI, 1],
];

export const palaceLuck = switches('palace', {
  door: { about: 'The door with the chosen prize, from 1 to 35; 0 leaves it to chance', value: 0 },
});

interface Floor {
  level: number;
  prize?: Thing;
  prizeAt: number;
  /** By the numbers of the doors. */
  found: Record<number, Thing>;
}
/**
 * Doors are numbered from 1, so 0 can stand for a prize not yet found.
 */
const floorAt = (level: number): Floor => ({ level, prizeAt: 0, found: {} });
const palace = round.state('palace', () => ({ floor: floorAt(1) }));

const info = ([item, count]: Thing) => itemInfo(item, count);
const keys = (player: Player) => countOf(player, PALACE_KEY);

/**
 * No door is fixed beforehand: the chance is one in the number of doors still closed. With all 35
 * closed that is 1 in 35. With one left, a random number below 1 passes the test, so the prize is
 * there at the latest.
 */
function isThere(player: Player, door: number, { found }: Floor) {
  // Once the door of the switch is open on this floor, it no longer counts and chance takes over.
  if (palaceLuck.door && !found[palaceLuck.door]) return door === palaceLuck.door;
  return player.random() * (DOORS - Object.keys(found).length) < 1;
}

function open(player: Player, door: number) {
  const { floor } = palace(player);
  const { level, prize, found } = floor;
  if (!prize) return player.refuse('请先添加本层宝物');
  // The range is tested as a negation so that a value which is not a number is refused too.
  if (!(door >= 1 && door <= DOORS) || found[door]) return player.refuse('此门已打开');
  // The key is taken after the checks, so a refused door costs nothing.
  if (!take(player, { [PALACE_KEY]: 1 })) return;
  // This must come before the door is entered in found, since isThere counts it among the closed
  // ones. Once prizeAt is set, further doors hold ordinary finds.
  const isBig = !floor.prizeAt && isThere(player, door, floor);
  const [item, count] = player.oneOf(finds)!;
  // The prize already carries the amount for its floor. Other finds are multiplied here: 20,000
  // gold become 60,000 on floor 3.
  const find: Thing = isBig ? prize : [item, count * level];
  found[door] = find;
  if (isBig) floor.prizeAt = door;
  give(player, { [find[0]]: find[1] });
  player.send.GC_ABS_ACT_SHENGONG_FANPAI({
    panelId: PAGE,
    slot: door,
    item: info(find),
    isBig: Number(isBig),
    leftCnt: keys(player),
  });
}

cityIcons({ [Panel.EVENTS_289]: { name: '神宫寻宝', order: 7, hasTime: true } });
events({
  [PAGE]: {
    name: '神宫',
    round,
    show(player, { panelId, leftTime }) {
      const { level, prize, prizeAt, found } = palace(player).floor;
      player.send.GC_ABS_ACT_SHENGONG_QUERY({
        panelId,
        leftTime,
        curLv: level,
        maxLv: TOP,
        itemFanpai: itemInfo(PALACE_KEY, keys(player)),
        itemBig: prize ? [info(prize)] : [],
        items: Object.entries(found).map(([door, thing]) => ({ index: Number(door), item: info(thing) })),
        bigIndex: prizeAt,
      });
    },
    claim: open,
    isRed: (player) => keys(player) > 0 && !palace(player).floor.prize,
  },
});

const withPalace = withEventOn(PAGE);
answer({
  CG_ABS_ACT_SHENGONG_QUERY_REWARD_BIG(player, activityId) {
    // Things from higher floors are listed with the amount of the first floor that has them. A
    // count of 5 from floor 3 on shows as 15 on floor 1 and as 20 on floor 4.
    withPalace(player, activityId, () =>
      player.send.GC_ABS_ACT_SHENGONG_QUERY_REWARD_BIG({
        panelId: PAGE,
        nowLv: palace(player).floor.level,
        groups: prizes.map(({ desc, items }) => ({
          desc,
          items: items.map(([item, count, needLv]) => ({
            needLv,
            item: itemInfo(item, count * Math.max(needLv, palace(player).floor.level)),
          })),
        })),
      }),
    );
  },
  CG_ABS_ACT_SHENGONG_SET_REWARD_BIG(player, activityId, wanted) {
    withPalace(player, activityId, (event) => {
      const { floor } = palace(player);
      // An unknown item, or one from a higher floor, falls back to a count of 0 and is refused
      // below.
      const [, count] = prizes
        .flatMap(({ items }) => items)
        .find(([item, , from]) => item === wanted && from <= floor.level) ?? [0, 0];
      if (!count) return player.refuse('本层没有此宝物');
      if (floor.prizeAt) return player.refuse('本层宝物已找到');
      // A later wish replaces this one until the prize has been found, and the doors already
      // opened stay open.
      floor.prize = [wanted, count * floor.level];
      player.send.GC_ABS_ACT_SHENGONG_SET_REWARD_BIG({ panelId: PAGE, item: info(floor.prize) });
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_SHENGONG_GONEXT(player, activityId) {
    withPalace(player, activityId, (event) => {
      const mine = palace(player);
      const { level, prizeAt } = mine.floor;
      // The top floor has no next one, but its remaining doors can still be opened.
      if (!prizeAt || level >= TOP) return player.refuse('尚未找到下层入口');
      mine.floor = floorAt(level + 1);
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_SHENGONG_REWARD_PREVIEW(player, activityId) {
    withPalace(player, activityId, ({ panelId }) => {
      const { level } = palace(player).floor;
      const items = finds.map(([item, count]) => itemInfo(item, count * level));
      player.send.GC_ABS_ACT_SHENGONG_REWARD_PREVIEW({ panelId, items });
    });
  },
});

helps({
  [Help.DIVINE_CRAFT_KEYS]: ['神宫钥匙', '每打开一扇门，消耗一把神宫钥匙。', '神工商店和达标奖励都能得到钥匙。'],
  [Help.DIVINE_CRAFT]: [
    '神宫寻宝',
    '先选择本层的通关奖励，锁链便会落下。',
    '打开一扇扇门，找到所选的宝物。',
    '宝物所在的门后，便是通往上一层的楼梯。',
    '楼层越高，宝物越珍贵。',
  ],
});
