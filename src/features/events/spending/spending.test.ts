/*
 * Spends diamonds on the practice server and reads the page, to see that a claimed target is
 * followed by a higher one.
 */
import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { day } from '../../../../practice/kit';
import { take } from '../../../../practice/role';
import { startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { Panel } from '../../../data/Panel';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { hostOf } from '../host/hosts';
import { KWArriveGiftPanel } from './KWArriveGiftPanel';

test('one target can be reached each day, and the next one is higher', async () => {
  const game = await startGame({ player: { diamonds: 10_000 } });
  // The diamonds are taken on the server, behind the page's back, so present has to ask again
  // before the text is read.
  const spend = async (diamonds: number) => {
    take(playerOf('test'), { [ItemConst.ITEM_ZUANSHI]: diamonds });
    KWArriveGiftPanel.instance.present();
    await game.step(200);
    return game.text('txtSpent');
  };
  await game.open(KWArriveGiftPanel, () => hostOf(Panel.RECHARGE_EVENTS).show(Panel.KING_WAR_TARGETS));
  expect(game.text('txtSpent')).toBe('今日消费元宝：0/200');
  expect(await spend(900)).toBe('今日消费元宝：900/200');
  await game.press('tasks[0].claim.take');
  await game.step(500);
  RewardCommonPanel.instance.close();
  // After the claim the next target is 400 and starts at 0: the 700 spent beyond the first 200 do
  // not count towards it.
  expect(game.text('tasks[0]')).toContain('0/400');

  day.next();
  // A new day counts from nothing, so 150 is shown and not 1050, while the higher target stays.
  expect(await spend(150)).toBe('今日消费元宝：150/400');
  expect(game.text('tasks[0]')).toContain('150/400');
  expect(game.faults()).toEqual([]);
});
