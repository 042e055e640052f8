import { expect, test } from 'vitest';
import { iconOf } from '../../../art/items';
import { playerOf } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { give } from '../../../practice/role';
import { startGame } from '../../../test/game';
import { Panel } from '../../data/Panel';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import type { DataSuiPian } from '../../gamekit/cells/GridData';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { BagExchangePanel } from './boxes/BagExchangePanel';
import { BagSalePanel } from './item/BagSalePanel';
import { ItemInfoPanel } from './item/ItemInfoPanel';
import { BagFilter } from './page/BagFilter';
import { BagPanel } from './page/BagPanel';
import { BagTujianPanel } from './page/BagTujianPanel';

const WINE = iconOf('potion', 1);
const GEAR_BOX = iconOf('box', 7);
const GEM_BOX = iconOf('box', 4);
const HERO_BOX = iconOf('box', 6);
/** Two hours of silver. */
const PURSE = iconOf('box', 20);
const sword = (n: number) => iconOf('weapon', n);
const [GUAN_YU, ZHOU_YU, WEAK] = [201001, 102001, 201005];

type Game = Awaited<ReturnType<typeof startGame>>;
const sent = (game: Game, name: string) => game.sent.filter(([message]) => message === name);
const shown = () => BagPanel.instance.datas.filter((item) => item !== undefined);
/** The last button is the one that does something. */
const useIt = (game: Game) => game.press(`buttons[${game.text('deeds').split('\n').length - 1}]`);

test('filters keep one colour, with the supreme ones among the red, or one camp', () => {
  const colours = (wanted: number) =>
    [5, 6, 7].filter((colour) => BagFilter.filter1(wanted, { getColor: () => colour }));
  expect([colours(6), colours(5)]).toEqual([[6, 7], [5]]);
  expect([0, 1, 2].filter((camp) => BagFilter.filter2(1, { camp }))).toEqual([1]);
  expect(BagFilter.filter2(0, { camp: 0 })).toBe(false);
});

test('the menu leads to the bag, whose tabs and filters show what belongs there', async () => {
  const items = { [sword(40)]: 1, [sword(48)]: 1, [sword(0)]: 2, [WINE]: 3, [GUAN_YU]: 50, [ZHOU_YU]: 3, 801005: 9 };
  const game = await startGame({ player: { items } });
  await game.press('btnBag');
  const ids = () => shown().map(({ id }) => id);
  expect(ids()).toEqual([sword(48), sword(40), sword(0)]);
  expect(BagPanel.instance.datas.length).toBe(25);
  expect(BagPanel.instance.ui.imgRedPoint.visible).toBe(true);
  await game.press('btnSubTab.item0');
  expect(ids()).toEqual([sword(48), sword(40)]);
  await game.press('btnSubTab.item5');
  expect(ids()).toEqual([sword(0)]);
  await game.press('btnAll');
  expect(ids().length).toBe(3);
  expect(game.faults()).toEqual([]);
  await game.press('btnMainType.item1');
  expect(ids()).toEqual([WINE]);
  await game.press('btnMainType.item2');
  expect(ids()[0]).toBe(GUAN_YU);
  await game.press('suipianSubTab.item0');
  expect(ids()).toEqual([ZHOU_YU]);
  await game.press('btnMainType.item4', 'fuwenSubTab.item4');
  expect(new Set(shown().map(({ rare }) => rare))).toEqual(new Set([2]));
});

test('the bag follows what comes and goes, and stays where it was scrolled to', async () => {
  const items = Object.fromEntries(Array.from({ length: 200 }, (_, i) => [900_000 + i, 1]));
  const game = await startGame({ player: { items: { ...items, [WINE]: 2 } } });
  await game.open(BagPanel, (panel) => panel.show(BagPanel.MAIN_TYPE_2));
  const { scroll } = BagPanel.instance.ui;
  scroll.scrollY = 1000;
  give(playerOf('test'), { [WINE]: -2, 900000: 5 });
  await game.step(50);
  expect([shown().length, scroll.scrollY]).toEqual([200, 1000]);
  BagPanel.instance.close();
  give(playerOf('test'), { 900001: -1 });
  await game.step(50);
  await game.open(BagPanel, (panel) => panel.show(BagPanel.MAIN_TYPE_2));
  expect(shown().length).toBe(199);
});

test('things are sold from the bag for what they are worth', async () => {
  const game = await startGame({ player: { gold: 0, items: { [WINE]: 37 } } });
  await game.open(BagPanel, (panel) => panel.show(BagPanel.MAIN_TYPE_2));
  await game.press('scroll[0].bg');
  await game.press('buttons[0]');
  expect(game.text('txtPrice')).toBe(String(37 * 120));
  await game.press('btnAutoReduce', 'btnSale');
  expect(sent(game, 'CG_BAG_ITEM_SELL')).toEqual([['CG_BAG_ITEM_SELL', WINE, 1]]);
  expect([game.player.gold, game.player.items[WINE]]).toEqual([120, 36]);
  expect(game.text()).toContain('出售成功');
  expect(BagSalePanel.instance.inStage()).toBe(false);
});

const use = async (game: Game, box: number) => {
  await game.open(BagExchangePanel, () => ItemInfoPanel.instance.useItem(ItemBag.getGridDataByID(box)!));
};

test('a choice box gives what was chosen from it, and never what another box offered', async () => {
  const game = await startGame({ player: { items: { [GEAR_BOX]: 3, [GEM_BOX]: 1 } } });
  await use(game, GEAR_BOX);
  await game.press('btnExcange');
  expect(game.text()).toContain('未选择兑换物品');
  expect(sent(game, 'CG_BOX_GET_ITEM')).toEqual([]);
  // The second touch explains what the first has chosen.
  await game.press('list[2].cell', 'list[2].cell');
  expect(ItemInfoPanel.instance.inStage()).toBe(true);
  ItemInfoPanel.instance.close();
  await game.press('stepper.btnAdd', 'btnExcange');
  expect(sent(game, 'CG_BOX_GET_ITEM')).toEqual([['CG_BOX_GET_ITEM', GEAR_BOX, 3, 2]]);
  expect(game.player.items[GEAR_BOX]).toBe(1);
  RewardCommonPanel.instance.close();

  // Opened by its number, the dialog knows nothing yet of a box that was not used before.
  const openFor = (box: number) => () => PanelManager.open(Panel.BOX_CHOICE, [ItemBag.getGridDataByID(box)]);
  await game.open(BagExchangePanel, openFor(GEAR_BOX));
  expect(BagExchangePanel.instance.ui.list.items.length).toBe(4);
  BagExchangePanel.instance.close();
  await game.open(BagExchangePanel, openFor(GEM_BOX));
  expect(BagExchangePanel.instance.ui.list.items).toEqual([]);
  await game.press('btnExcange');
  expect(sent(game, 'CG_BOX_GET_ITEM').length).toBe(1);
});

test('no second box is opened before the first has shown what it offers', async () => {
  const game = await startGame({ player: { items: { [GEAR_BOX]: 1, [GEM_BOX]: 1, [PURSE]: 2 } } });
  connection.late = 500;
  const used = () => sent(game, 'CG_ITEM_USE').map(([, item]) => item);
  const press = (item: number) => ItemInfoPanel.instance.useItem(ItemBag.getGridDataByID(item)!);
  expect([GEAR_BOX, GEM_BOX].map(press)).toEqual([true, false]);
  await game.step(50);
  // News, and one more of the same, are no answer.
  connection.late = 0;
  playerOf('test').refuse('关羽 抽到了 赤兔马');
  await game.give({ [GEAR_BOX]: 1 });
  expect(press(GEM_BOX)).toBe(false);
  connection.late = 500;
  await game.step(500);
  expect([used(), game.text('txtTitle')]).toEqual([[GEAR_BOX], '神兵自选箱']);
  // Others answer by leaving the bag, or with a refusal.
  expect(press(PURSE)).toBe(true);
  await game.step(600);
  connection.refuse = '不行';
  expect(press(PURSE)).toBe(true);
  await game.step(600);
  expect(press(GEM_BOX)).toBe(true);
});

test('heroes are chosen camp by camp, and the server hears their place among all', async () => {
  const game = await startGame({ player: { items: { [HERO_BOX]: 1 } } });
  await use(game, HERO_BOX);
  const { list } = BagExchangePanel.instance.ui;
  await game.press('btnSubTab.item3', 'list[1].cell');
  const chosen = list.items[1] as DataSuiPian;
  await game.press('btnExcange');
  expect(sent(game, 'CG_BOX_GET_ITEM').length).toBe(1);
  expect(game.player.items[chosen.id]).toBe(50);
});

test('fragments call heroes: the strong ones are shown, of the weak ones what they leave', async () => {
  const game = await startGame({ player: { items: { [GUAN_YU]: 100, [WEAK]: 20 } } });
  await game.open(BagPanel, (panel) => panel.show(BagPanel.MAIN_TYPE_3));
  await game.press('spScroll[1].bg');
  await useIt(game);
  expect(game.text()).toContain('1-3星武将自动分解');
  RewardCommonPanel.instance.close();
  await game.press('spScroll[0].bg');
  await game.press('stepper.btnAdd');
  await useIt(game);
  expect(RewardCommonPanel.instance.ui.panel.items.length).toBe(2);
});

test('the book of treasures asks for each rarity once', async () => {
  const game = await startGame();
  await game.open(BagTujianPanel);
  expect(BagTujianPanel.instance.ui.bagPanel.items.length).toBe(8);
  await game.press('btnSubTab.item0', 'btnSubTab.item5', 'btnSubTab.item0');
  expect(sent(game, 'CG_EQUIP_BOOK_QUERY').map(([, rarity]) => rarity)).toEqual([6, 1]);
});
