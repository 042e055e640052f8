/*
 * Checks the order of rewards and plays the goal pages and the premium packs together with the
 * draws that feed them. Each test starts its own game, and rewards are checked by what the player
 * holds afterwards. The pages are tabs of one host, so they are opened by showing a tab there.
 */
import { expect, test } from 'vitest';
import { Panel, startGame } from '../../../../test/game';
import { readyFirst } from '../../../gamekit/events/TasksPage';
import { hostOf } from '../host/hosts';
import { LimitHeroPanel } from '../limitedHero/LimitHeroPanel';
import { PremiumGiftPanel, premiumPictures } from '../premiumGifts/PremiumGiftPanel';
import { AbsHeroUpgradePanel } from './AbsHeroUpgradePanel';
import { ArriveGiftPanel } from './ArriveGiftPanel';

// State 1 comes first, then 0, then 2. The two ready ones keep their order, 3 before 9.
test('what can be taken stands first, what was taken last', () => {
  const targets = [
    [5, 2],
    [4, 0],
    [3, 1],
    [9, 1],
  ].map(([id, state]) => ({ id, state }));
  expect(targets.toSorted(readyFirst).map(({ id }) => id)).toEqual([3, 9, 4, 5]);
});

test('rewards for draws and for growth are taken, and lead to where they are earned', async () => {
  const game = await startGame({ player: { diamonds: 0 } });
  await game.open(LimitHeroPanel, Panel.EVENTS);
  // A single draw reaches the first target, which is then there to be claimed.
  await game.press('one.press');
  await game.step(3000);
  await game.press('btnOK');
  const host = hostOf(Panel.EVENTS);
  await game.open(ArriveGiftPanel, () => host.show(Panel.EVENT_GOALS));
  expect(game.text('tasks[0]')).toContain('招募活动武将1次');
  await game.press('tasks[0].claim.take');
  expect(game.player.diamonds).toBe(60);
  // Closes the gains. The claimed target has moved back, so the next one, ten draws, now stands
  // first.
  await game.press('btnGuide');
  expect(game.text('tasks[0]')).toContain('招募活动武将10次');
  await game.press('tasks[0].claim.take');
  // A target not yet reached leads to the draws instead of paying.
  expect(LimitHeroPanel.instance.inStage()).toBe(true);

  // A hero who joins fulfils the first target for growth.
  await game.join(401001);
  await game.open(AbsHeroUpgradePanel, () => host.show(Panel.HERO_UPGRADES));
  await game.press('tasks[0].claim.take');
  expect(game.player.diamonds).toBe(160);
});

test('packs are bought until they are sold out, and the box of the day is taken once', async () => {
  const game = await startGame({ player: { diamonds: 0, items: { 830: 100 } } });
  await game.open(LimitHeroPanel, Panel.EVENTS);
  await game.open(PremiumGiftPanel, () => hostOf(Panel.EVENTS).show(Panel.PREMIUM_GIFTS));
  await game.press('daily');
  expect(game.player.diamonds).toBe(30);
  // The second press on the daily box brings only the message that it was taken.
  await game.press('btnGuide', 'daily');
  expect(game.text()).toContain('该奖励已领取');
  for (let i = 0; i < 2; i++) {
    await game.press('packs[0].buy.press', 'btnConfirm', 'btnGuide');
  }
  // Two purchases bring 4 of item 174 and take 12 of item 830, after which the first pack is sold
  // out.
  expect([game.player.items[174], game.player.items[830]]).toEqual([4, 88]);
  expect(game.text('packs[0]')).toContain('已售罄');
  expect(game.text('packs[1]')).toContain('超值');
  expect(game.text('packs[3]')).toContain('双倍');
  const pictures = [
    { panelID: 5002, icon: 104012 },
    { panelID: 4303, icon: 1 },
  ].flatMap((event) => Object.values(premiumPictures(event)));
  // Keeps just the file names, without folder and ending. The first event has pictures named after
  // panel and icon; the second falls back to a common ground.
  expect(pictures.map((path) => /\w+(?=\.)/.exec(path)?.[0])).toEqual([
    '5002_104012',
    '5002_104012',
    'shangcheng_bg1',
    '4303',
  ]);
});
