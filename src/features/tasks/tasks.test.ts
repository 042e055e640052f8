import { expect, test } from 'vitest';
import { playerOf, turn } from '../../../practice/frame';
import { startGame } from '../../../test/game';
import { RoleData } from '../../data/RoleData';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { RewardPanel } from '../../gamekit/dialogs/RewardPanel';
import { DailyTaskPanel } from './DailyTaskPanel';

const panel = () => DailyTaskPanel.instance;
const askedFor = (sent: readonly unknown[][], name: string) => sent.filter(([message]) => message === name).length;

test('a task brings its reward and activity, and that opens a box', async () => {
  const game = await startGame({ player: { diamonds: 0 } });
  await game.press('btnTask');
  expect(game.text('txtPoints')).toBe('0');
  // What a box holds, before it can be opened.
  await game.press('boxes[0]');
  expect(RewardPanel.instance.inStage()).toBe(true);
  RewardPanel.instance.close();

  await game.pressAtOnce('list[0].claim.take', 'list[0].claim.take');
  expect(askedFor(game.sent, 'CG_DAILYTASK_GET_REWARD')).toBe(1);
  expect(game.player.diamonds).toBe(10);
  expect(game.text('txtPoints')).toBe('20');
  RewardCommonPanel.instance.close();
  await game.press('boxes[0]');
  expect(game.player.diamonds).toBe(30);
  // The chest opens, and then shows what was in it.
  const { chest } = panel().ui.activity.boxes[0];
  expect([chest.skin, RewardCommonPanel.instance.inStage()]).toEqual(['common/chest_open.png', false]);
  await game.step(600);
  expect(RewardCommonPanel.instance.inStage()).toBe(true);
  RewardCommonPanel.instance.close();
  await game.press('boxes[0]');
  expect(askedFor(game.sent, 'CG_DAILYTASK_GET_HUOYUEBOX')).toBe(1);
  await game.step(10_100);
  expect(game.text()).not.toContain('服务器没有回应');
});

test('what the day asks for counts as it is done, and is asked for anew the next day', async () => {
  const game = await startGame();
  const places = () => panel().ui.list.items.map((task) => (task as { taskID: number }).taskID);
  const gifts = () => `list[${places().indexOf(3)}]`;
  await game.press('btnTask');
  expect(game.text(gifts())).toContain('0/5');
  await game.press(`${gifts()}.claim.take`, 'btnAllSend', 'btnClose', 'btnTask');
  await game.press(`${gifts()}.claim.take`);
  expect(game.text('txtPoints')).toBe('20');
  RewardCommonPanel.instance.close();
  expect(game.text(gifts())).toContain('已领取');
  turn('day.next', '');
  panel().close();
  await game.press('btnTask');
  expect(game.text('txtPoints')).toBe('0');
  expect(game.text(gifts())).toContain('0/5');
});

test('each tab shows its own tasks, and an answer that comes late changes nothing there', async () => {
  const game = await startGame();
  await game.press('btnTask', 'btnSelect.item1');
  expect(game.text('txtTitle')).toBe('每周任务');
  expect(game.text('list')).toMatch(/^累计登录/);
  playerOf('test').send.GC_DAILYTASK_QUERY({ kind: 1, leftTime: 60, huoyue: 99 });
  await game.step(100);
  expect(game.text('list')).toMatch(/^累计登录/);

  await game.press('btnSelect.item2', 'list[0].claim.take');
  expect(game.sent.at(-1)).toEqual(['CG_CHENGJIU_GET', 0]);
  expect(game.text('list')).toMatch(/^拥有武将/);
});

test('the way to a task leads there, or says what is missing', async () => {
  const game = await startGame();
  RoleData.unionIdentity = '';
  const go = async (jump: number) => {
    if (!panel().inStage()) await game.open(DailyTaskPanel, (one) => one.show());
    playerOf('test').send.GC_DAILYTASK_QUERY({ kind: 1, leftTime: 60, tasks: [{ taskID: 1, maxCnt: 1, jump }] });
    await game.step(100);
    await game.press('list[0].claim.take');
    return panel().inStage();
  };
  expect(await go(24)).toBe(true);
  expect(game.text()).toContain('尚未加入公会');
  RoleData.roleBase.lv = 19;
  expect(await go(14)).toBe(true);
  expect(game.text()).toContain('20级解锁');
  expect(await go(30)).toBe(false);
});

test('when the time is up it asks again', async () => {
  const game = await startGame();
  await game.press('btnTask');
  playerOf('test').send.GC_DAILYTASK_QUERY({ kind: 1, leftTime: 2 });
  await game.step(100);
  expect(game.text('txtTime')).toBe('刷新时间: 00:00:02');
  const before = askedFor(game.sent, 'CG_DAILYTASK_QUERY');
  await game.step(9000);
  expect(askedFor(game.sent, 'CG_DAILYTASK_QUERY')).toBe(before + 1);
});

test('it begins with what is open, and what is closed says so', async () => {
  const game = await startGame({ player: { lv: 13 }, url: '?notices.locked=true' });
  await game.press('btnTask', 'btnSelect.item1');
  expect(game.text()).toContain('21级解锁');
  expect(panel().ui.txtTitle.text).toBe('成就');
});
