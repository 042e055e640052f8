/*
 * Plays the tower through the started game, by pressing named parts and reading their text. One
 * test climbs the last floors and takes the floor rewards, one compares the two ranking boards,
 * and one lets the event's time run out. The url options set the starting state, such as how many
 * floors are already won.
 */
import { expect, test } from 'vitest';
import { turn } from '../../../../practice/frame';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { deliver } from '../../../net/receive';
import { FLClimbtowerPanel } from './FLClimbtowerPanel';
import { FLCtRewardPanel } from './FLCtRewardPanel';
import { FLRankChargePanel } from './FLRankChargePanel';
import { FLRankPanel } from './FLRankPanel';

const open = (game: Awaited<ReturnType<typeof startGame>>) => game.open(FLClimbtowerPanel, Panel.FANTASY_LAND);

test('floor by floor to the top, and each height pays once', async () => {
  const game = await startGame({ url: '?fantasy.won=28' });
  await open(game);
  // The floor to fight next is the last item of the list. The index is worked out anew at each
  // call, because the list may change after a victory.
  const { list } = FLClimbtowerPanel.instance.ui;
  const here = () => `list[${list.items.length - 1}]`;
  // Faults are spread into the compared array, so an empty list adds nothing, while any fault
  // makes the arrays differ and shows up in the failure message.
  expect([game.text(`${here()}.txtName`), ...game.faults()]).toEqual(['第29层']);
  // The item before the last is a floor that is not open yet, so pressing it brings a notice
  // instead of a fight.
  await game.press(`list[${list.items.length - 2}]`);
  expect(game.text()).toContain('当前关卡未开启');
  // With 28 floors won, the climb goes on at 29, and winning 30 completes the tower.
  for (const floor of ['第29层', '第30层']) {
    expect(game.text(`${here()}.txtName`)).toBe(floor);
    await game.press(`${here()}.imgRole`);
    await game.fight('btnFight');
  }
  expect([game.text('boxDone'), ...game.faults()]).toEqual(['太平幻境已通关']);

  await game.press('btnReward');
  // The length is read once, before anything is taken. The loop presses the first row each time,
  // which works because a taken row makes way for one that can still be claimed. After the last
  // claim the first row itself reads as taken.
  const { length } = FLCtRewardPanel.instance.ui.list.items;
  for (let taken = 0; taken < length; taken++) {
    await game.press('list[0].claim.take');
    RewardCommonPanel.instance.close();
  }
  expect(game.text('list[0]')).toContain('已领取');
  FLCtRewardPanel.instance.close();
  expect(game.text()).not.toContain('可领取');
});

test('who climbs and who pays: two boards of the same tower', async () => {
  const game = await startGame({ url: '?fantasy.won=12' });
  await open(game);
  await game.press('btnRank');
  expect([FLRankPanel.instance.inStage(), ...game.faults()]).toEqual([true]);
  // The own place brings something.
  expect(game.text('race.ranks.own')).not.toContain('通关12层');
  await game.press('tabs.item1');
  // The same own place reads differently on each tab: the reward tab must not mention the 12
  // floors, the ranking tab must.
  expect([game.text('race.ranks.own'), ...game.faults()]).toEqual([expect.stringContaining('通关12层')]);
  FLRankPanel.instance.close();
  await game.press('btnCharge');
  expect([FLRankChargePanel.instance.inStage(), ...game.faults()]).toEqual([true]);
  await game.press('tabs.item1');
  expect([game.text('race.ranks.list[0]'), ...game.faults()]).toEqual([
    expect.stringMatching(/跨服充值需达到￥\d+上榜/),
  ]);
  FLRankChargePanel.instance.close();

  await game.press('btnReward');
  // The number is copied before the claim, as game.player changes with it.
  const { diamonds } = game.player;
  await game.press('list[0].claim.take');
  expect(game.player.diamonds).toBeGreaterThan(diamonds);
  FLCtRewardPanel.instance.close();
});

test('when its time is up the tower stays for as long as the server has it', async () => {
  const game = await startGame({ url: '?contests.kind=fantasy' });
  const tower = await open(game);
  const outlast = async () => {
    // A leftTime of 2 is over well within the 4000 that are stepped, so the result depends on
    // whether the event is still offered, not on the countdown.
    deliver('GC_TPHUANJING_QUERY', { leftTime: 2, targetLv: 1, maxLv: 9, finishLv: 0, floors: [], roles: [], rank: 0 });
    await game.step(4000);
    return tower.inStage();
  };
  expect(await outlast()).toBe(true);
  // Now the contest itself is switched off, and the same expiry must close the page.
  turn('contests.kind', 'none');
  expect(await outlast()).toBe(false);
});
