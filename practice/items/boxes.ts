// What is opened or used up: boxes, purses, and things that can only be sold.

import { type ItemKind, iconOf } from '../../art/items';
import { heroes } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { ofBeasts } from './beasts';
import { fragmentsFor, starOf } from './fragments';
import { filled, offers, type Template } from './template';

const { ITEM_OP_USE, ITEM_OP_YULAN, ITEM_OP_USE_BATCH } = ItemConst;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_EXP, ITEM_ZHAOJINLIN } = ItemConst;

/** So many of an item. */
export type Portion = readonly [item: number, count: number];

/** What comes out: all of it, one of it by chance, or what the player chooses. */
export interface Contents {
  all?: readonly Portion[];
  /** With how many chances in all. */
  chance?: readonly (readonly [item: number, count: number, chances: number])[];
  choice?: readonly Portion[];
  /** So many heroes by chance. */
  heroes?: number;
  /** What the player's own campaign brings in so many hours. */
  income?: { item: number; hours: number };
}

interface Box extends Template {
  contents: Contents;
}

const common = { mainType: ItemConst.MAINTYPE_ITEM, subType: ItemConst.ITEM_SUBTYPE_COMMON };
/** The help dialog lists what comes out of boxes under this number. */
const CONTENTS_HELP = 150;

const box = (kind: ItemKind, n: number, name: string, rare: number, about: string, contents: Contents): Box => ({
  ...common,
  id: iconOf(kind, n),
  icon: iconOf(kind, n),
  name,
  rare,
  desc1: '宝箱',
  desc2: about,
  contents,
  opflag: offers(ITEM_OP_USE, ITEM_OP_USE_BATCH, ...(contents.all ? [] : [ITEM_OP_YULAN])),
  help: contents.chance ? CONTENTS_HELP : 0,
  iconEffect: rare === 6 ? 10440 : 0,
});

const heroChoice = heroes.filter((hero) => starOf(hero) === 5).map(({ body }): Portion => [body, fragmentsFor(5)]);

const boxes: readonly Box[] = [
  box('box', 0, '木箱', 2, '随机获得其中一件物品。', {
    chance: [
      [ITEM_GOLD, 5000, 60],
      [ITEM_YINGHUN, 800, 30],
      [ITEM_ZHAOJINLIN, 1, 10],
    ],
  }),
  box('box', 3, '铁箱', 4, '随机获得其中一件物品。', {
    chance: [
      [ITEM_GOLD, 50_000, 50],
      [ITEM_JINJIEGUO, 200, 35],
      [iconOf('potion', 2), 1, 12],
      [ITEM_ZHAOJINLIN, 10, 3],
    ],
  }),
  box('box', 1, '新年礼盒', 5, '打开即可获得全部物品。', {
    all: [
      [ITEM_ZUANSHI, 188],
      [ITEM_GOLD, 88_888],
      [ITEM_ZHAOJINLIN, 8],
    ],
  }),
  box('box', 4, '宝石自选箱', 5, '从中任选一颗宝石。', {
    choice: Array.from({ length: 8 }, (_, n): Portion => [iconOf('gem', 12 + n), 1]),
  }),
  box('box', 7, '神兵自选箱', 6, '从中任选一件装备。', {
    choice: (['weapon', 'clothes', 'shoes', 'ornament'] as const).map((kind): Portion => [iconOf(kind, 40), 1]),
  }),
  { ...box('box', 10, '招贤锦盒', 6, '十名武将慕名而来。', { heroes: 10 }), opflag: offers(ITEM_OP_USE) },
  {
    ...box('box', 6, '五星武将自选箱', 6, '从中任选一名五星武将。', { choice: heroChoice }),
    isHeroZX: 1,
  },
];

/** What is caught at the lake, the rarest last. Scales are money there. */
const fishNames = ['鲫鱼', '鲤鱼', '鲈鱼', '河豚', '金龙鱼'];
const scalesOf = [1, 2, 4, 8, 60];
const caught = fishNames.map(
  (name, i): Box => ({
    ...box('food', 900 + i, name, i === 4 ? 6 : i + 1, '刮下的鱼鳞可以在渔场兑换珍宝。', {
      all: [
        [ItemConst.ITEM_FISH_SHOP, scalesOf[i]],
        [ITEM_GOLD, 500 * scalesOf[i]],
      ],
    }),
    desc1: '渔获',
  }),
);
export const fish = caught.map(({ id }) => id);

/** Pays the idle income of some hours. */
const purse = (n: number, name: string, hours: number, item: number): Box => ({
  id: iconOf('box', n),
  icon: iconOf('box', n),
  name,
  rare: hours > 8 ? 5 : hours > 2 ? 4 : 3,
  desc1: '挂机奖励',
  mainType: ItemConst.MAINTYPE_ITEM,
  subType: ItemConst.ITEM_SUBTYPE_HANG_ITEM,
  desc2: filled('立即获得{1}小时的挂机奖励。', hours),
  opflag: offers(ITEM_OP_USE, ITEM_OP_USE_BATCH),
  contents: { income: { item, hours } },
});
const purses = [2, 8, 24].flatMap((hours, i) => [
  purse(20 + i * 3, '银两锦囊', hours, ITEM_GOLD),
  purse(21 + i * 3, '英魂锦囊', hours, ITEM_YINGHUN),
  purse(22 + i * 3, '经验锦囊', hours, ITEM_EXP),
]);

const wares: [kind: ItemKind, n: number, name: string, rare: number, price: number, panelID?: number][] = [
  ['potion', 0, '回春露', 2, 50],
  ['potion', 1, '杜康酒', 3, 120],
  ['potion', 2, '九转金丹', 5, 900],
  ['scroll', 0, '残破兵书', 1, 20],
  ['scroll', 1, '孙子兵法', 5, 1200],
  ['scroll', 2, '符咒', 3, 100],
  ['scroll', 3, '太平要术', 6, 3000],
  ['material', 0, '铁矿石', 1, 10],
  ['material', 1, '草药', 1, 10],
  ['material', 2, '木料', 1, 8],
  ['material', 3, '凤羽', 4, 400],
  ['material', 4, '马蹄铁', 2, 40],
  ['material', 5, '海贝', 2, 60],
  ['food', 0, '蟠桃', 4, 300],
  ['food', 1, '军粮', 2, 30],
  ['food', 2, '麦穗', 1, 5],
  ['food', 5, '鲜鱼', 2, 35],
  ['token', 0, '通关文牒', 3, 0, Panel.CAMPAIGN],
  ['token', 1, '改名帖', 4, 0, Panel.RENAMING],
];

const sundries = wares.map(
  ([kind, n, name, rare, price, panelID = 0]): Template => ({
    ...common,
    id: iconOf(kind, n),
    icon: iconOf(kind, n),
    name,
    rare,
    price,
    panelID,
    sellType: 1,
    desc1: panelID ? '凭证' : '杂物',
    desc2: panelID ? '使用后前往相应的地方。' : '可以出售，换取银两。',
  }),
);

/** By the hours that they pay. */
export const pursesOf = (hours: number) =>
  purses.flatMap(({ id, contents: { income } }) => (income?.hours === hours ? [id] : []));
export const contentsOf = new Map([...boxes, ...caught, ...purses].map(({ id, contents }) => [id, contents]));
export const useful: readonly Template[] = [...boxes, ...caught, ...purses, ...sundries, ...ofBeasts];
