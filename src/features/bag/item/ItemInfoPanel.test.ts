import { expect, test } from 'vitest';
import { iconOf } from '../../../../art/items';
import { playerOf } from '../../../../practice/frame';
import { connection } from '../../../../practice/frame/server';
import { give } from '../../../../practice/role';
import { startGame } from '../../../../test/game';
import { EventBus } from '../../../data/EventBus';
import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { RewardPanel } from '../../../gamekit/dialogs/RewardPanel';
import { BagUsePanel } from './BagUsePanel';
import { ItemInfoPanel } from './ItemInfoPanel';

const CHEST = iconOf('box', 0);
const GIFT = iconOf('box', 1);
const SEAL = ItemConst.ITEM_SHENJIANGLING;
/** Two hours of silver. */
const PURSE = iconOf('box', 20);
const GUAN_YU = 201001;
const SWORD = iconOf('weapon', 32);
const OTHER_SWORD = iconOf('weapon', 33);

async function shown(items: Record<number, number>, id: number) {
  const game = await startGame({ player: { items } });
  await game.open(ItemInfoPanel, () => BagUsePanel.instance.show(ItemBag.getGridDataByID(id)!));
  return game;
}
type Game = Awaited<ReturnType<typeof shown>>;

/** The last button is the one that does something. */
const useIt = (game: Game) => game.press(`buttons[${game.text('deeds').split('\n').length - 1}]`);
const lastSent = (game: Game) => game.sent.at(-1);

test('it uses what it shows, as many as were chosen', async () => {
  const game = await shown({ [GIFT]: 3, [CHEST]: 2 }, GIFT);
  expect(game.text('txtItemName')).toBe('新年礼盒');
  await game.press('stepper.btnAdd');
  // Something else is asked for meanwhile.
  EventBus.event('open_tip', ItemBag.getGridDataByID(CHEST)!);
  await useIt(game);
  expect(game.sent.filter(([name]) => name === 'CG_ITEM_USE')).toEqual([['CG_ITEM_USE', GIFT, 2]]);
  expect(ItemInfoPanel.instance.inStage()).toBe(false);
});

test('what is gone meanwhile is not used', async () => {
  const game = await shown({ [GIFT]: 1, [CHEST]: 2 }, GIFT);
  give(playerOf('test'), { [GIFT]: -1 });
  await game.step(100);
  const before = game.sent.length;
  await useIt(game);
  expect(game.sent.length).toBe(before);
});

test('what may be in an item is shown as long as the player looks at it', async () => {
  const game = await shown({ [CHEST]: 1, [GIFT]: 1 }, CHEST);
  const button = game.text('deeds').split('\n').indexOf('预览');
  connection.late = 500;
  await game.press(`buttons[${button}]`);
  BagUsePanel.instance.show(ItemBag.getGridDataByID(GIFT)!);
  await game.step(1000);
  expect([RewardPanel.instance.inStage(), game.text('txtItemName')]).toEqual([false, '新年礼盒']);
  BagUsePanel.instance.show(ItemBag.getGridDataByID(CHEST)!);
  await game.press(`buttons[${button}]`);
  await game.step(1000);
  expect(RewardPanel.instance.inStage()).toBe(true);
});

test('an item that pays idle income says how much, also when it is the only one', async () => {
  const incomeOf = async (held: number) => (await shown({ [PURSE]: held }, PURSE)).text('boxCount');
  expect(await incomeOf(1)).toBe('11040');
  expect(await incomeOf(3)).toContain('1/3');
});

test('heroes are called with all the fragments that they need', async () => {
  const game = await shown({ [GUAN_YU]: 120 }, GUAN_YU);
  expect(game.text('stepper')).toContain('1/2');
  await game.press('stepper.btnAdd');
  await useIt(game);
  expect(game.sent.find(([name]) => name === 'CG_SUIPIAN_SUMMON')).toEqual(['CG_SUIPIAN_SUMMON', GUAN_YU, 100]);
});

test('equipment on a hero is taken off from there', async () => {
  const game = await startGame({ player: { items: { [SWORD]: 1 } } });
  const hero = { id: 7, index: 3 };
  await game.open(ItemInfoPanel, () => BagUsePanel.instance.show(ItemBag.getGridDataByID(SWORD)!, [hero, 1]));
  expect(game.text('deeds')).toBe('卸下\n更换');
  await game.press('buttons[0]');
  expect(lastSent(game)).toEqual(['CG_HERO_EQUIP_PUTOFF', 7, 3, 1]);
});

test('the way to strengthen a piece is for the one that the player still looks at', async () => {
  const game = await startGame({ player: { items: { [SWORD]: 1, [OTHER_SWORD]: 1 } } });
  const look = (sword: number) => BagUsePanel.instance.show(ItemBag.getGridDataByID(sword)!, [{ id: 7, index: 3 }, 1]);
  await game.open(ItemInfoPanel, () => look(SWORD));
  connection.late = 500;
  await game.press('btnQianghua');
  look(OTHER_SWORD);
  await game.step(1000);
  expect(ItemInfoPanel.instance.inStage()).toBe(true);
  await game.press('btnQianghua');
  await game.step(1000);
  expect(ItemInfoPanel.instance.inStage()).toBe(false);
});

test('the ways to an item lead to their panels, but for activities nothing opens', async () => {
  const game = await shown({ [SEAL]: 1 }, SEAL);
  await game.press('buttons[0]');
  expect(game.text('boxWays')).toBe('沙场点将\n周礼包\n试炼塔\n折扣兑换\n活动获取');
  await game.press('list[4].btnWay');
  expect(ItemInfoPanel.instance.inStage()).toBe(true);
  await game.press('list[0].btnWay');
  expect(ItemInfoPanel.instance.inStage()).toBe(false);
});
