import { expect, test } from 'vitest';
import { ItemConst } from '../../../data/ItemConst';
import { set } from '../../../engine/set';
import type { GridData } from '../../../gamekit/cells/GridData';
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import { ItemInfo, ItemSuipianInfo, YupeiInfo } from '../../../net/records';
import { buttonsInBag, buttonsInTip, countToUse, ItemButton, mostAtOnce } from './itemButtons';

const { ITEM_OP_USE, ITEM_OP_YULAN, ITEM_OP_DETAIL, ITEM_OP_USE_BATCH } = ItemConst;
const { LAIYUAN, SALE, USE, CALL, DETAIL, PRE, XIANGQIAN } = ItemButton;
const offers = (...operations: number[]) => operations.reduce((bits, one) => bits | (1 << one), 0);

const item = (fields: Partial<ItemInfo>): GridData =>
  GridDataFactory.getGridData(Object.assign(new ItemInfo(), { mainType: 1, subType: 1 }, fields));
const fragment = (star: number, fields: Partial<ItemInfo> = {}) =>
  item({
    suipian: [set(new ItemSuipianInfo(), { star, fullcnt: 10 })],
    opflag: offers(ITEM_OP_DETAIL),
    ...fields,
  });

const getway = [54];
const box = item({ opflag: offers(ITEM_OP_USE, ITEM_OP_YULAN, ITEM_OP_USE_BATCH), getway });
const purse = item({ subType: 4, opflag: offers(ITEM_OP_USE) });

test.each<[what: string, item: GridData, held: number, inBag: ItemButton[], inTip: ItemButton[], most: number]>([
  ['nothing to do', item({}), 5, [], [], 0],
  ['a ware', item({ price: 9, getway }), 5, [SALE, LAIYUAN], [LAIYUAN], 0],
  ['a box', box, 5, [LAIYUAN, PRE, USE], [LAIYUAN], 5],
  ['a box that nobody sells', item({ opflag: offers(ITEM_OP_YULAN) }), 5, [PRE], [PRE], 0],
  ['more than there is room for', item({ ...box.source, price: 9 }), 5, [SALE, PRE, USE], [LAIYUAN], 5],
  ['a pass to somewhere', item({ panelID: 7 }), 5, [USE], [], 0],
  ['idle income', purse, 7.5, [USE], [], 7],
  ['too few fragments', fragment(5), 9, [DETAIL], [DETAIL], 0],
  ['fragments for two heroes', fragment(5, { getway }), 25, [LAIYUAN, DETAIL, CALL], [DETAIL], 2],
  ['fragments of a hero without a page', fragment(3), 10, [CALL], [], 1],
  ['a pendant', item({ mainType: 7, yupei: [new YupeiInfo()] }), 1, [XIANGQIAN], [], 0],
])('%s', (_, data, held, inBag, inTip, most) => {
  expect(buttonsInBag(data, { held, canLeave: true })).toEqual(inBag);
  expect(buttonsInTip(data, true)).toEqual(inTip);
  expect(mostAtOnce(data, held)).toBe(most);
});

test('from a second server no way leads to other places', () => {
  const ware = item({ price: 9, getway });
  expect(buttonsInBag(ware, { held: 1, canLeave: false })).toEqual([SALE]);
  expect(buttonsInTip(ware, false)).toEqual([]);
});

test('one is used, unless the item goes in batches and there are several', () => {
  expect([countToUse(box, 5, 3), countToUse(box, 5, 0), countToUse(box, 1, 3), countToUse(purse, 5, 3)]).toEqual([
    3, 1, 1, 1,
  ]);
});
