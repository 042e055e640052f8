import { expect, test } from 'vitest';
import { campaign } from '../../../../practice/campaign/stages';
import { playerOf } from '../../../../practice/frame';
import { startGame } from '../../../../test/game';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { RoleHeadInfo } from '../../../net/records';
import { HeroHeadPanel } from '../HeroHeadPanel';
import { RoleInfoPanel } from '../RoleInfoPanel';
import { ChangeHead } from './ChangeHead';
import { inLookOrder, ofCamp } from './lookRules';

const wardrobe = async () => {
  const game = await startGame({ player: { vipLv: 3 } });
  await game.press('bar.head', 'btnChangeHead');
  return game;
};
const sentOf = (sent: readonly unknown[][], name: string) => sent.filter(([message]) => message === name);

test('a head is seen before it is worn, and then everywhere at once', async () => {
  const game = await wardrobe();
  const { ui } = ChangeHead.instance;
  await game.press('btnChange');
  expect(game.text()).toContain('请选择要更改的头像或装饰');
  const { headID } = ui.headPanel.items[1] as RoleHeadInfo;
  await game.press('headPanel[1]');
  expect(ui.portrait.targetHead.ui.head.skin).toContain(`${headID}.png`);
  expect(HeroHeadPanel.instance.ui.bar.ui.head.ui.head.skin).not.toContain(`${headID}.png`);
  await game.pressAtOnce('btnChange', 'btnChange');
  expect(sentOf(game.sent, 'CG_ROLE_HEAD_SET')).toEqual([['CG_ROLE_HEAD_SET', headID]]);
  for (const { head } of [HeroHeadPanel.instance.ui.bar.ui, RoleInfoPanel.instance.ui]) {
    expect(head.ui.head.skin).toContain(`${headID}.png`);
  }
  // Nothing happens for what is worn already.
  await game.press('btnChange');
  expect(sentOf(game.sent, 'CG_ROLE_HEAD_SET')).toHaveLength(1);
});

test('a title that was won can be put on and taken off', async () => {
  const game = await wardrobe();
  campaign(playerOf('test')).stage = 99;
  await game.press('tab.item2', 'titlePanel[0]', 'btnChange');
  expect(RoleData.roleBase.chenghao).toBe(0);
  await game.press('titlePanel[6]', 'btnChange');
  expect(RoleData.roleBase.chenghao).toBe(8101);
  expect(RoleInfoPanel.instance.ui.title.ui.txtTitle.text).toBe('天公将军');
  await game.press('btnCancel');
  expect(RoleData.roleBase.chenghao).toBe(0);
  expect(ChangeHead.instance.ui.btnChange.visible).toBe(true);
});

test('figures are sorted by camp, and what is locked says how it is won', async () => {
  const game = await wardrobe();
  const { ui } = ChangeHead.instance;
  await game.press('tab.item1', 'camps.tabCamp.item1');
  const shown = ui.headPanel.items as RoleHeadInfo[];
  expect(new Set(shown.map(({ camp }) => camp))).toEqual(new Set([2]));
  const locked = shown.findIndex(({ isActive }) => !isActive);
  await game.press(`headPanel[${locked}]`);
  expect(game.text()).toMatch(/获得武将.+后解锁/);
  await game.press('headPanel[1]', 'btnChange');
  expect(RoleData.roleBase.body).toBe(shown[1].body);
});

test('a list that comes late does not fill another tab', async () => {
  const game = await wardrobe();
  await game.press('tab.item3');
  const { ui } = ChangeHead.instance;
  const frames = ui.headPanel.items;
  playerOf('test').send.GC_ROLE_HEAD_QUERY({ kind: 1, heads: [{ headID: 5, isActive: 1 }] });
  await game.step(100);
  expect(ui.headPanel.items).toEqual(frames);
});

test('what is worn comes first, then what could be, the latest before older ones', () => {
  const look = (headID: number, isActive: number, camp = 1) => set(new RoleHeadInfo(), { headID, isActive, camp });
  const looks = [look(1, 1), look(2, 0, 3), look(3, 1), look(4, 0), look(5, 1)];
  expect(inLookOrder(looks, 1).map(({ headID }) => headID)).toEqual([1, 5, 3, 4, 2]);
  expect(ofCamp(looks, 0).map(({ headID }) => headID)).toEqual([2]);
  expect(ofCamp(looks, -1)).toHaveLength(5);
});
