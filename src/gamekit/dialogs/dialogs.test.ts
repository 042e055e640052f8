import { expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { Global } from '../../base/Global';
import { SessionHandler } from '../../boot/SessionHandler';
import { ItemConst } from '../../data/ItemConst';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { ItemInfoPanel } from '../../features/bag/item/ItemInfoPanel';
import { deliver } from '../../net/receive';
import { ItemInfo } from '../../net/records';
import { SceneSwitcher } from '../fights/SceneSwitcher';
import { BuyTenPanel } from './BuyTenPanel';
import { buyItem } from './buyItem';
import { CommonBuyPanel } from './CommonBuyPanel';
import { RewardCommonPanel } from './RewardCommonPanel';
import { RewardCommonYanhuaPanel } from './RewardCommonYanhuaPanel';
import { RewardPanel } from './RewardPanel';

const items = (count: number) =>
  Array.from({ length: count }, (_, i) => set(new ItemInfo(), { id: i + 1, cnt: 1, mainType: 1, icon: 101 }));

test('rewards are revealed one after another, and those further down are there when they are scrolled to', async () => {
  const game = await startGame();
  const popup = await game.open(RewardCommonPanel, (panel) => panel.show(items(40)));
  const { panel } = popup.ui;
  const seen = () => panel.rows.filter((row) => row.grid.visible).length;
  const first = seen();
  await game.step(240);
  expect(seen()).toBe(first + 3);
  await game.step(2000);
  panel.toBottom();
  expect(panel.rowOf(39)?.grid.visible).toBe(true);
});

test('rewards that come together are shown together, later ones after them', async () => {
  const game = await startGame();
  const popup = await game.open(RewardCommonPanel, () => {
    for (const count of [5, 0, 3]) deliver('GC_ITEM_GET_LIST', { items: items(count) });
  });
  const seen = () => popup.ui.panel.rows.map((row) => row.grid.visible);
  popup.show(items(1));
  popup.show(items(2));
  await game.step(1000);
  expect(seen()).toEqual(Array(8).fill(true));
  popup.close();
  await game.step(1000);
  expect(seen()).toEqual([true]);
  // A battle closes everything.
  SceneSwitcher.closeAllPanel();
  await game.step(1000);
  expect(popup.inStage()).toBe(false);
  SessionHandler.GC_ENTER_CITY();
  await game.step(1000);
  expect([popup.inStage(), seen()]).toEqual([true, [true, true]]);
  popup.close();
  await game.step(1000);
  expect(popup.inStage()).toBe(false);
});

test('money that was gained flies into the purse, whose number rises as it arrives', async () => {
  const game = await startGame({ player: { gold: 5000 } });
  const { ITEM_GOLD } = ItemConst;
  const popup = await game.open(RewardCommonPanel, (panel) =>
    panel.show([set(new ItemInfo(), { id: ITEM_GOLD, cnt: 2000, icon: ITEM_GOLD })]),
  );
  popup.close();
  expect(game.text('money0')).toBe('3000');
  await game.step(2000);
  expect([game.text('money0'), Global.broadcastLayer.children]).toEqual(['5000', []]);
});

test('a tap on the board closes the rewards, a tap on one of them explains it', async () => {
  const game = await startGame();
  const popup = await game.open(RewardCommonPanel, (panel) => panel.show(items(1)));
  await game.press('panel[0].grid');
  expect([popup.inStage(), ItemInfoPanel.instance.inStage()]).toEqual([true, true]);
  ItemInfoPanel.instance.close();
  stage.pointer.press(80, 640);
  stage.pointer.release(80, 640);
  expect(popup.inStage()).toBe(false);
});

test('rewards that could not be shown keep back no others', async () => {
  const game = await startGame();
  const popup = await game.open(RewardCommonPanel, (panel) => {
    panel.show(items(3));
    // As when its files do not come.
    panel.close();
    panel.show(items(2));
  });
  expect(popup.ui.panel.items.length).toBe(2);
});

test.each([RewardCommonPanel, RewardCommonYanhuaPanel])(
  'what waits behind %o when a battle begins comes after it',
  async (kind) => {
    const game = await startGame();
    const popup = await game.open<RewardCommonPanel | RewardCommonYanhuaPanel>(kind, (panel) => panel.show(items(3)));
    popup.show(items(2));
    SceneSwitcher.enterBattle();
    await game.step(1000);
    expect(popup.inStage()).toBe(false);
    SessionHandler.GC_ENTER_CITY();
    await game.step(1000);
    expect([popup.inStage(), popup.ui.panel.items.length]).toEqual([true, 2]);
  },
);

test('whoever waits for the end of some rewards hears of theirs', async () => {
  const game = await startGame();
  const heard: string[] = [];
  const show = (count: number, who?: string) =>
    RewardCommonPanel.instance.show(items(count), undefined, '', who ? () => heard.push(who) : undefined);
  await game.open(RewardCommonPanel, () => show(1, 'cave'));
  show(2);
  show(3, 'hero');
  for (const expected of [['cave'], ['cave'], ['cave', 'hero']]) {
    await game.press('btnGuide');
    expect(heard).toEqual(expected);
    await game.step(300);
  }
});

test.each([
  [3, 1],
  [9, 2],
  [15, 3],
  [16, 3.5],
])('a preview of %i shows %d rows of them', async (count, rows) => {
  const game = await startGame();
  const { gridPanel } = (await game.open(RewardPanel, (panel) => panel.show(items(count)))).ui;
  expect(gridPanel.height / 132).toBeCloseTo(rows, 1);
});

test('a dialog asks how many to buy, within what its caller allows', async () => {
  const game = await startGame();
  const bought: number[] = [];
  const ask = (max: number, showMax: boolean) =>
    game.open(CommonBuyPanel, (panel) => {
      panel.setMaxCnt(max);
      panel.show(items(1)[0], '', 30, 100, (count) => bought.push(count), 1, false, true, showMax);
    });
  await ask(150, true);
  expect(game.text('box')).toContain('剩余可兑换次数：150');
  expect(game.text('price')).toContain('100/2970');
  await game.press('btnSure');
  await ask(1, false);
  await game.press('btnSure');
  await ask(3, false);
  expect(game.text('price')).toContain('100/30');
  expect(game.control('numberStep1.btnReduce').disabled).toBe(true);
  await game.press('numberStep1.btnAdd', 'btnSure');
  expect(bought).toEqual([99, 1, 2]);
});

test('a purchase begins with one, stays within what is left and can be paid, and says what is short', async () => {
  const game = await startGame({ player: { gold: 1000, diamonds: 5 } });
  const bought: number[] = [];
  const [thing] = items(1);
  const offer = (price: number, money?: number, left?: number) =>
    game.open(CommonBuyPanel, () =>
      buyItem(thing, { price, money, left, owned: () => 0 }, (count) => bought.push(count)),
    );
  await offer(100, ItemConst.ITEM_GOLD, 3);
  expect(game.text('numberStep1')).toContain('1/3');
  await game.press('numberStep1.btnAdd', 'btnSure');
  await offer(400, ItemConst.ITEM_GOLD, 3);
  expect(game.text('numberStep1')).toContain('1/2');
  await game.press('btnClose');
  await offer(6);
  await game.press('btnSure');
  expect([bought, game.text().includes('元宝不足')]).toEqual([[2], true]);
  buyItem(thing, { price: 1, left: 0, owned: () => 0 }, (count) => bought.push(count));
  await game.step(300);
  expect([CommonBuyPanel.instance.inStage(), game.text().includes('兑换次数已用完')]).toEqual([false, true]);
});

test('tokens are sold singly and by ten', async () => {
  const game = await startGame({ player: { diamonds: 2000, items: {} } });
  await game.open(BuyTenPanel, (panel) => panel.show(ItemConst.ITEM_ZHAOJINLIN));
  expect(game.text('cost')).toContain('2000/160');
  await game.press('btnTab.item1');
  expect(game.text('cost')).toContain('2000/1440');
  expect(game.text('grid')).toBe('10');
  await game.press('btnBuy');
  expect(game.sent.find(([name]) => name === 'CG_ITEM_BUY')).toEqual(['CG_ITEM_BUY', ItemConst.ITEM_ZHAOJINLIN, 10, 1]);
  expect(game.player.diamonds).toBe(560);
});
