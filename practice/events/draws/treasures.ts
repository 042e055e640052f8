// Rings and a wheel of prizes: so many stones for one draw, and everybody hears what was won.
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { winLine, winsOfOthers } from '../../draws/wins';
import { filled } from '../../items/template';
import { EVENTS } from '../../items/ways';
import { answer, Deed, deed, give, gives, helps, itemInfo, type Player, role, rounds, switches, take } from '../../kit';
import { events, type PracticeEvent, showAgain, withEvent } from '../frame';
import { cityIcons } from '../icons';
import { drawn, goodsOf, infoOf, type Prize, prize } from '../luck';

const round = rounds(7);
const INFO = 117;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;
const {
  ITEM_SHOULINGDAN,
  ITEM_DRAGON_BALL,
  ITEM_DRAGON_BALL2,
  ITEM_TREASYRE_POINTS,
  ITEM_TREASYRE_POINTS2,
  ITEM_XINGYUNSHI,
} = ItemConst;

const RARE = 3;

/** In the order in which they stand around a ring. */
const treasures: readonly Prize[] = [
  prize(ITEM_ZUANSHI, 2000, 1),
  prize(ITEM_GOLD, 50_000, 12),
  prize(ITEM_YINGHUN, 4000, 12),
  prize(801004, 10, 8),
  prize(ITEM_ZHAOJINLIN, 2, 8),
  prize(ITEM_SHOULINGDAN, 100, 12),
  prize(801005, 50, 1),
  prize(165, 10, 10),
  prize(ITEM_JINJIEGUO, 200, 12),
  prize(113, 50, 10),
  prize(ITEM_SHENJIANGLING, 10, 2),
  prize(ITEM_GOLD, 100_000, 8),
  prize(801005, 5, 5),
  prize(164, 5, 8),
  prize(ITEM_YINGHUN, 10_000, 8),
  prize(ITEM_ZUANSHI, 50, 8),
];
const crafts: readonly Prize[] = [
  prize(ITEM_ZUANSHI, 1000, 1),
  prize(ITEM_JINJIEGUO, 300, 16),
  prize(ITEM_ZHAOJINLIN, 3, 10),
  prize(ITEM_GOLD, 150_000, 16),
  prize(801005, 30, 2),
  prize(ITEM_YINGHUN, 9000, 16),
  prize(164, 4, 12),
  prize(ITEM_SHOULINGDAN, 150, 16),
];

interface Treasure {
  name: string;
  token: number;
  prizes: readonly Prize[];
  /** Comes with each draw. */
  besides?: number;
}
/** The best things are somewhere else on each ring. */
const ring = (name: string, token: number, from: number): Treasure => ({
  name,
  token,
  prizes: [...treasures.slice(from), ...treasures.slice(0, from)],
});

const all: Partial<Record<Panel, Treasure>> = {
  [Panel.DRAGON_TREASURE]: { ...ring('神龙寻宝', ITEM_DRAGON_BALL, 0), besides: ITEM_TREASYRE_POINTS },
  [Panel.DRAGON_TREASURE_225]: { ...ring('龙宫寻宝', ITEM_DRAGON_BALL2, 3), besides: ITEM_TREASYRE_POINTS2 },
  [Panel.DRAGON_TREASURE_278]: ring('云海寻宝', ITEM_DRAGON_BALL2, 6),
  [Panel.DRAGON_TREASURE_306]: ring('大漠寻宝', ITEM_DRAGON_BALL2, 9),
  [Panel.DRAGON_TREASURE_307]: { ...ring('沧海寻宝', ITEM_DRAGON_BALL2, 12), besides: ITEM_TREASYRE_POINTS2 },
  [Panel.DRAGON_TREASURE_308]: ring('星夜寻宝', ITEM_DRAGON_BALL2, 14),
  [Panel.DIVINE_CRAFT_DRAW]: { name: '神奇转盘', token: ITEM_XINGYUNSHI, prizes: crafts },
};
const OPTIONS = [1, 5, 10];

const won = round.state('treasures', () => ({
  /** By the panel id of the page. */
  lines: {} as Record<number, string[]>,
  /** The page that was looked at last. */
  seen: Panel.DRAGON_TREASURE as number,
}));

export const treasureLuck = switches('treasures', {
  slot: { about: 'The place that every draw wins, from 1; 0 leaves it to chance', value: 0 },
});

const draw = (player: Player, prizes: readonly Prize[]) =>
  treasureLuck.slot ? (treasureLuck.slot - 1) % prizes.length : drawn(player, prizes);

const linesOf = (player: Player, page: number, { prizes }: Treasure) =>
  [...(won(player).lines[page] ?? []), ...winsOfOthers(player, prizes, page)].map((record) => ({ record }));

function show(player: Player, page: Panel, treasure: Treasure, leftTime: number) {
  const { token, prizes } = treasure;
  won(player).seen = page;
  const isWheel = page === Panel.DIVINE_CRAFT_DRAW;
  player.send.GC_ABS_ACT_DRAWTREASURE_QUERY({
    panelId: page,
    leftTime,
    costItem: itemInfo(token, 1),
    slots: prizes.map(({ item, count, chance }, i) => ({
      id: i + 1,
      index: i + 1,
      isRare: Number(chance < RARE),
      item: itemInfo(item, count),
    })),
    records: isWheel ? linesOf(player, page, treasure) : (won(player).lines[page] ?? []).map((record) => ({ record })),
    options: OPTIONS.map((cnt) => ({ cnt, need: cnt })),
  });
}

const withTreasure = (
  player: Player,
  activityId: number,
  run: (treasure: Treasure, event: Parameters<typeof showAgain>[1]) => void,
) =>
  withEvent(player, activityId, (event) => {
    const treasure = all[event.panelId];
    if (treasure) run(treasure, event);
  });

cityIcons({
  [Panel.EVENTS_159]: { name: '神龙寻宝', order: 15, hasTime: true },
  [Panel.EVENTS_105]: { name: '龙宫寻宝', order: 16, hasTime: true },
  [Panel.EVENTS_108]: { name: '云海寻宝', order: 17, hasTime: true },
  [Panel.EVENTS_301]: { name: '大漠寻宝', order: 18, hasTime: true },
  [Panel.EVENTS_302]: { name: '沧海寻宝', order: 19, hasTime: true },
  [Panel.EVENTS_303]: { name: '星夜寻宝', order: 20, hasTime: true },
});
for (const [id, treasure] of Object.entries(all)) {
  const page = Number(id) as Panel;
  const { name } = treasure;
  const event: PracticeEvent = {
    name,
    round,
    show: (player, { leftTime }) => show(player, page, treasure, leftTime),
  };
  events({ [page]: event });
}

answer({
  CG_ABS_ACT_DRAWTREASURE_DRAW(player, activityId, count) {
    withTreasure(player, activityId, ({ token, prizes, besides }, event) => {
      const page = event.panelId;
      if (!OPTIONS.includes(count) || !take(player, { [token]: count })) return;
      const slots = Array.from({ length: count }, () => draw(player, prizes));
      give(player, { ...goodsOf(slots.map((slot) => prizes[slot])), ...(besides && { [besides]: count }) });
      if (page === Panel.DIVINE_CRAFT_DRAW) deed(player, Deed.SPIN, count);
      const { lines } = won(player);
      const mine = slots.map((slot) => winLine(role(player).name, prizes[slot]));
      lines[page] = [...mine, ...(lines[page] ?? [])].slice(0, 20);
      player.send.GC_ABS_ACT_DRAWTREASURE_DRAW({
        panelId: page,
        items: slots.map((slot) => infoOf(prizes[slot])),
        slots: slots.map((slot) => slot + 1),
      });
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_DRAWTREASURE_DESC_QUERY(player) {
    const { seen } = won(player);
    const treasure = all[seen as Panel];
    if (treasure) player.send.GC_ABS_ACT_DRAWTREASURE_DESC_QUERY({ records: linesOf(player, seen, treasure) });
  },
  CG_ABS_ACT_DRAWTREASURE_PREVIEW(player, activityId) {
    withTreasure(player, activityId, ({ prizes }, { panelId }) => {
      const items = prizes.map(({ item, count }) => itemInfo(item, count));
      player.send.GC_ABS_ACT_DRAWTREASURE_PREVIEW({ panelId, items });
    });
  },
  CG_ABS_ACT_DRAWTREASURE_DRAW_INFO(player, activityId) {
    withTreasure(player, activityId, ({ name, prizes }) => {
      const sum = prizes.reduce((all, { chance }) => all + chance, 0);
      const rare = prizes.reduce((all, { chance }) => all + (chance < RARE ? chance : 0), 0);
      const content = filled(
        '1. 每次寻宝，必得宝环上的一件宝物。<br/>2. 稀有宝物的概率为{1}%。',
        Math.round((1000 * rare) / sum) / 10,
      );
      player.send.GC_HELP_MISC_QUERY({ helpId: INFO, title: name, content });
    });
  },
});

helps({
  [Help.DRAGON_TREASURE]: [
    '神龙寻宝',
    '每次寻宝消耗一颗龙珠。',
    '每次寻宝另得一枚龙玉。',
    '职业装备可以消耗龙玉，置换成其他职业的同部件装备。',
  ],
  [Help.DRAGON_TREASURE_PRIZES]: ['宝物说明', '神龙所守的十六件宝物，件件都可能是你的。', '标有“稀有”的宝物最为难得。'],
  [Help.DIVINE_WHEEL]: ['神奇转盘', '每转一次消耗一颗幸运石。', '剑锋所指，便是你的奖品。'],
  [Help.DIVINE_WHEEL_PRIZES]: ['奖品说明', '转盘上的八件奖品都可以重复获得。', '元宝与五星武将碎片最为难得。'],
});

gives(EVENTS, () =>
  Object.values(all).flatMap(({ prizes, besides }) => [...prizes.map(({ item }) => item), besides ?? []].flat()),
);
