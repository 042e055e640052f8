import { expect, test } from 'vitest';
import { day } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { deliver } from '../../../net/receive';
import { LimitDayPanel } from '../../welfare/packs/limitPacks';
import { deedOf } from './firstCharge';
import { SuperFirstChargePanel } from './SuperFirstChargePanel';

test('the first payment brings gifts on three days, and then its tab goes', async () => {
  const game = await startGame({ player: { diamonds: 0, items: { [ItemConst.ITEM_DJQ]: 6 } } });
  const open = () => game.open(SuperFirstChargePanel, Panel.FIRST_RECHARGE);
  await open();
  await game.press('btnCharge');
  expect(LimitDayPanel.instance.inStage()).toBe(true);
  SuperFirstChargePanel.instance.close();
  await game.press('packs[1].buy.press', 'btnConfirm');
  RewardCommonPanel.instance.close();
  expect(game.player.diamonds).toBe(60);

  await open();
  await game.press('btnCharge');
  expect(game.player.diamonds).toBe(360);
  expect(game.text('btnCharge')).toBe('已领取');
  // What another gift has to tell.
  deliver('GC_FIRST_CHARGE_GIFT_QUERY', { activityId: 2, days: [], isOpen: 0 });
  expect(game.text('days')).toContain('第3天');
  for (const _ of [2, 3]) {
    RewardCommonPanel.instance.close();
    day.next();
    SuperFirstChargePanel.instance.present();
    await game.step(200);
    await game.press('btnCharge');
  }
  await game.step(200);
  expect(game.text('tabs')).toBe('100元赠礼');
  expect(game.text('txtOffer')).toContain('充100元');
});

test.each([
  [[0, 0, 0], '前往充值'],
  [[2, 2, 0], '已领取'],
  [[2, 1, 1], '领取'],
])('with days in the states %j the button says %s', (states, label) => {
  const deed = deedOf(states.map((status, i) => ({ status, id: i + 1 })));
  expect([deed.label, deed.giftId]).toEqual([label, label === '领取' ? 2 : undefined]);
});
