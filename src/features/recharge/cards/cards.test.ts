import { expect, test } from 'vitest';
import { day } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import type { MailInfo } from '../../../net/records';
import { hostOf } from '../../events/host/hosts';
import { MailPanel } from '../../mail/MailPanel';
import { dailyDeed, onceDeed } from './cardRules';
import { HappyFishPrivilegePanel, LifeCardPanel } from './lifetimeCards';
import { MonthCard2Panel } from './monthCards';

test('a card is activated for ingots, and brings something every day', async () => {
  const game = await startGame({ player: { diamonds: 600 } });
  await game.open(LifeCardPanel, Panel.LIFE_CARD);
  await game.press('btnDeed');
  expect(game.player.diamonds).toBe(100);
  await game.press('btnDeed');
  expect(game.player.diamonds).toBe(130);
  expect(game.text('btnDeed')).toBe('已领取');
  RewardCommonPanel.instance.close();
  day.next();
  LifeCardPanel.instance.present();
  await game.step(100);
  await game.press('btnDeed');
  expect(game.player.diamonds).toBe(160);
});
test('a privilege is bought once, and its tab is in sight wherever it stands', async () => {
  const game = await startGame({ player: { items: { [ItemConst.ITEM_DJQ]: 18 } } });
  await game.open(HappyFishPrivilegePanel, Panel.FISHING_PRIVILEGE);
  expect(hostOf(Panel.PRIVILEGES).ui.tabs.rowOf(7)).toBeDefined();
  await game.press('btnDeed', 'btnConfirm');
  expect(game.control('done').visible).toBe(true);
  expect(game.faults()).toEqual([]);
});

test('the great cards tell how much cheaper they are, and write every day', async () => {
  const game = await startGame({ player: { diamonds: 0, items: { [ItemConst.ITEM_DJQ]: 98 } } });
  await game.open(MonthCard2Panel, Panel.SUPREME_CARD);
  expect(game.text('place')).toMatch(/￥328.*￥98.*3折/s);
  await game.press('btnDeed', 'btnConfirm');
  expect(game.player.diamonds).toBe(980);
  expect(game.text('place')).not.toContain('￥');
  RewardCommonPanel.instance.close();
  day.next();
  await game.open(MailPanel);
  const letters = MailPanel.instance.ui.listPanel.items as MailInfo[];
  expect(letters.filter(({ senderName }) => senderName === '至尊终身卡')).toHaveLength(2);
});

test.each([
  [2, [], 'buy', 'buy'],
  [1, [], 'taken', 'bought'],
  [0, [], 'claim', 'none'],
  [1, [{}], 'activate', 'bought'],
])('in state %i, with a price of %j, a card offers to %s or %s', (state, cost, daily, once) => {
  expect([dailyDeed(state, cost), onceDeed(state)]).toEqual([daily, once]);
});
