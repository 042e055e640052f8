import { expect, test } from 'vitest';
import { startServer } from '../../test/server';
import { itemInfo } from '../items/catalogue';
import { reward } from '../role';
import { newborn } from './spirits';

test('a spirit comes to the bag as its reward has shown it', () => {
  const { player, hear } = startServer({ isNewcomer: true });
  for (const id of newborn) {
    const { qiling } = hear(() => reward(player, { [id]: 1 })).GC_QILING_BAG_CHANGE!;
    const [{ lv, attrs }] = itemInfo(id, 1).qilingItem!;
    expect([id, qiling.lv, qiling.attrs]).toEqual([id, lv, attrs]);
  }
});
