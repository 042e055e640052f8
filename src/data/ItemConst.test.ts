import { expect, test } from 'vitest';
import { allows, ItemConst } from './ItemConst';

test('what can be done with an item is read from single bits, the sign included', () => {
  const { ITEM_OP_USE, ITEM_OP_YULAN, ITEM_OP_DETAIL, ITEM_OP_USE_BATCH, ITEM_OP_FUWEN_SELECT } = ItemConst;
  const all = [ITEM_OP_USE, ITEM_OP_YULAN, ITEM_OP_DETAIL, ITEM_OP_USE_BATCH, ITEM_OP_FUWEN_SELECT];
  const allowed = (opflag: number) => all.filter((operation) => allows({ opflag }, operation));
  expect(allowed(-128)).toEqual([ITEM_OP_FUWEN_SELECT]);
  expect(allowed(2 + 16)).toEqual([ITEM_OP_USE, ITEM_OP_USE_BATCH]);
  expect(allowed(1)).toEqual([]);
});
