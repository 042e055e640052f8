import { expect, test } from 'vitest';
import { startGame } from '../../../../test/game';
import { Combat } from '../../../data/Combat';
import { ItemConst } from '../../../data/ItemConst';
import { CXSweepCntDailog } from './CXSweepCntDailog';

test.each([
  ['all that the player has', [5, Combat.FRIEND_BOSS, 'uuid', 0], '5/5', 'uuid|5'],
  ['what is free, first', [13, Combat.XIULUO_DUNGEON, '', 3], '3/13', '3'],
] as const)('a count begins with %s, and goes to the server behind the target', async (_, given, shown, asked) => {
  const game = await startGame();
  const [most, type, target, free] = given;
  await game.open(CXSweepCntDailog, (dialog) => dialog.show(ItemConst.ITEM_TILI, most, type, target, free));
  expect(game.text('txtCount')).toBe(shown);
  await game.press('btnOK');
  expect(game.sent.filter(([name]) => name === 'CG_COMBAT_POS_QUERY')).toEqual([['CG_COMBAT_POS_QUERY', asked, type]]);
});
