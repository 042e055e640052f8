import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { guild } from '../../../../practice/guild';
import { startGame } from '../../../../test/game';
import { set } from '../../../engine/set';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { UnionDailyTaskInfo } from '../../../net/records';
import { DailyTaskPanel } from '../../tasks/DailyTaskPanel';
import { UnionWorkshop } from '../workshop/UnionWorkshop';
import { FamilyTaskPanel, inTaskOrder } from './FamilyTaskPanel';

test('what can be claimed stands first, what was taken last', () => {
  const task = (id: number, state: number) => set(new UnionDailyTaskInfo(), { id, state });
  const all = [task(1, 2), task(2, 0), task(5, 1), task(4, 0), task(3, 1)];
  expect(inTaskOrder(all).map(({ id }) => id)).toEqual([3, 5, 2, 4, 1]);
});

test('the daily tasks lead to those of the guild, and these to where they are done', async () => {
  const game = await startGame({ player: { items: {}, diamonds: 0 } });
  guild.member();
  await game.open(DailyTaskPanel, (tasks) => tasks.show());
  const { list } = DailyTaskPanel.instance.ui;
  const way = list.items.findIndex((task) => (task as { jump: number }).jump === 129);
  await game.press(`list[${way}].claim.take`);
  expect(FamilyTaskPanel.instance.inStage()).toBe(true);

  // The first thing to do there is to say that one is here.
  await game.press('list[0].claim.take', 'btnSign', 'btnClose');
  RewardCommonPanel.instance.close();
  await game.open(FamilyTaskPanel);
  await game.pressAtOnce('list[0].claim.take', 'list[0].claim.take');
  expect(game.player.items[109]).toBe(50 + 30);
  RewardCommonPanel.instance.close();
  expect(game.text('FamilyTaskPanel.claim')).toBe('未达成');
  expect(game.faults()).toEqual([]);

  const tell = async (lv: number) => {
    playerOf('test').send.GC_UNION_CHANGE_MSG({ union: { lv, bannerID: 1 } });
    await game.step(100);
  };
  const { items } = FamilyTaskPanel.instance.ui.list;
  const order = `list[${items.findIndex((task) => (task as UnionDailyTaskInfo).panelID === 132)}].claim.take`;
  await tell(1);
  await game.press(order);
  expect(game.text()).toContain('工坊需要公会等级达到2级才开启');
  await tell(2);
  await game.press(order);
  await game.step(300);
  expect([FamilyTaskPanel.instance.inStage(), UnionWorkshop.instance.inStage()]).toEqual([false, true]);
});
