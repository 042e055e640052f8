import { expect, test } from 'vitest';
import { events, type PracticeEvent, turns } from '../../../../practice/events/frame';
import { connection } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { box, label } from '../../../engine/parts';
import { scene } from '../../../engine/scene';
import { EventPage, eventPage, only, PanelManager, panels, type ReceivedFields } from '../../../gamekit/events/page';
import { deliver } from '../../../net/receive';
import { BagPanel } from '../../bag/page/BagPanel';
import { MainScreen } from '../../city/main/MainScreen';
import { HappyFishPrivilegePanel, LifeCardPanel } from '../../recharge/cards/lifetimeCards';
import { GodFundPanel } from '../../recharge/funds/levelFunds';
import { Superfund1Panel } from '../../recharge/funds/superFunds';
import { hostOf } from './hosts';

/** A group in which nothing runs but for these tests. */
const {
  EVENTS_4401: EVENTS,
  LIMITED_HERO_4402: FIRST,
  EVENT_GOALS_4405: SECOND,
  HERO_UPGRADES_4404: THIRD,
  PRIVILEGES,
} = Panel;
const GoalsScene = scene('test/Goals', box({ width: 700, height: 900 }, label({ name: 'txtShown' })));

/** One panel for several events. */
class Goals extends EventPage<typeof GoalsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GoalsScene;
  private page = 0;
  GC_ABS_ACT_CONSUME_TARGET_QUERY({ panelId }: ReceivedFields['GC_ABS_ACT_CONSUME_TARGET_QUERY']) {
    this.page = panelId;
    this.answered();
  }
  override onShow() {
    this.ui.txtShown.rawText = `页${this.page}`;
  }
}
const goals = (name: string): PracticeEvent => ({
  name,
  show: (player, { panelId }) => player.send.GC_ABS_ACT_CONSUME_TARGET_QUERY({ panelId }),
});

/** What is entered before a game begins is forgotten by then. */
async function begin() {
  const game = await startGame();
  eventPage(Goals, { ids: [FIRST, SECOND], takesOthers: true });
  // Still to come.
  panels({ [THIRD]: () => undefined });
  events({
    [FIRST]: goals('目标'),
    [SECOND]: goals('新目标'),
    [THIRD]: { name: '礼包', show() {} },
  });
  return game;
}

test('tabs lead to their pages, which may be one panel, and a page that is still to come hides no other', async () => {
  const game = await begin();
  await game.open(Goals, () => PanelManager.open(EVENTS));
  expect(game.text('place')).toBe('页4402');
  await game.press('tabs[1]');
  expect(game.text('place')).toBe('页4405');
  // About the page that was left.
  deliver('GC_ABS_ACT_CONSUME_TARGET_QUERY', { panelId: FIRST });
  expect(game.text('place')).toBe('页4405');
  // No page has this number.
  deliver('GC_ABS_ACT_CONSUME_TARGET_QUERY', { panelId: 999 });
  expect(game.text('place')).toBe('页999');

  await game.press('tabs[2]');
  expect(Goals.instance.inStage()).toBe(false);
  expect(game.text()).toContain('功能尚未开放');
  await game.press('tabs[0]');
  expect(game.text('place')).toBe('页4402');
});

test('a page leads to its group, which begins anew after it was closed, and goes on after it was covered', async () => {
  const game = await begin();
  await game.open(Goals, () => PanelManager.open(EVENTS));
  await game.press('btnClose');
  await game.open(Goals, () => PanelManager.open(SECOND));
  expect(game.text('place')).toBe('页4405');
  await game.open(BagPanel);
  await game.press('btnClose');
  expect(game.text('place')).toBe('页4405');
  await game.press('btnClose');
  await game.open(Goals, () => PanelManager.open(EVENTS));
  expect(game.text('place')).toBe('页4402');
});

test('the tab of a page to which a link leads within its group comes into sight', async () => {
  const game = await startGame();
  PanelManager.open(Panel.WELFARE);
  await game.step(500);
  const { tabs } = hostOf(Panel.WELFARE).ui;
  expect(tabs.scrollX).toBe(0);
  PanelManager.open(Panel.WORK_GIFTS);
  await game.step(500);
  expect([tabs.selected, tabs.scrollX > 0]).toEqual([tabs.items.length - 1, true]);
});

test('of several tabs the last one counts, however slowly their pages come', async () => {
  const game = await startGame();
  await game.open(Superfund1Panel, Panel.FUNDS);
  connection.late = 300;
  for (const tab of ['tabs[2]', 'tabs[1]', 'tabs[3]']) await game.press(tab);
  await game.step(2000);
  const { tabs } = hostOf(Panel.FUNDS).ui;
  expect([tabs.selected, game.text('txtTitle'), GodFundPanel.instance.inStage()]).toEqual([3, '大神基金', true]);
});

test('a group without events does not open, and one that loses them closes', async () => {
  const game = await begin();
  await game.open(Goals, () => PanelManager.open(EVENTS));
  deliver('GC_YUNYING_GROUP_LIST', { panelId: EVENTS, tabs: [] });
  expect(MainScreen.instance.inStage()).toBe(true);
  turns.none = true;
  PanelManager.open(EVENTS);
  await game.step(500);
  expect(game.text()).toContain('活动已结束');
  expect(hostOf(EVENTS).inStage()).toBe(false);
  await game.press('btnBag');
});

test('what nobody has asked for opens nothing', async () => {
  const game = await begin();
  await game.open(Goals, () => PanelManager.open(EVENTS));
  await game.press('btnClose');
  deliver('GC_YUNYING_GROUP_LIST', { panelId: EVENTS, tabs: [] });
  deliver('GC_ABS_ACT_CONSUME_TARGET_QUERY', { panelId: FIRST });
  await game.step(500);
  expect(Goals.instance.inStage() || hostOf(EVENTS).inStage()).toBe(false);
  expect(game.text()).not.toContain('活动已结束');
});

test('privileges open over what the player does, under the name of their tab', async () => {
  const game = await startGame();
  const hub = hostOf(PRIVILEGES);
  await game.open(LifeCardPanel, () => hub.show(Panel.LIFE_CARD));
  expect([MainScreen.instance.inStage(), game.text('txtTitle')]).toEqual([true, '众生卡']);
  hub.show(Panel.FISHING_PRIVILEGE);
  await game.step(500);
  expect([game.text('txtTitle'), HappyFishPrivilegePanel.instance.inStage()]).toEqual(['钓鱼特权', true]);
});
