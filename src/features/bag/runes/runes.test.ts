import { expect, test } from 'vitest';
import { iconOf } from '../../../../art/items';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { AttrId } from '../../../data/attributes';
import { set } from '../../../engine/set';
import { RuneBag } from '../../../gamekit/bags/RuneBag';
import { DataFuwen } from '../../../gamekit/cells/GridData';
import { FuwenInfo, FuwenSkillInfo, ItemInfo } from '../../../net/records';
import { BagPanel } from '../page/BagPanel';
import { BagFuwenPanel } from './BagFuwenPanel';
import { FuwenCustomizePanel } from './FuwenCustomizePanel';
import { FuwenSkillSelect } from './FuwenSkillSelect';

const CUSTOM = iconOf('rune', 900);
const { ATK, BAOJI, POJIA } = AttrId;

const rune = (id: number, ...keys: number[]) =>
  new DataFuwen(
    set(new ItemInfo(), {
      id,
      name: '天龙符',
      fuwen: [set(new FuwenInfo(), { index: 1, attrs: keys.map((key) => ({ key, value: 1500 })) })],
    }),
  );

test('rare attributes are marked, and the one that refining will find stays open', async () => {
  const game = await startGame();
  const panel = await game.open(BagFuwenPanel, (tip) => tip.show(rune(80008, ATK, BAOJI, POJIA)));
  const marks = () => panel.ui.attributes.lines.rows.map(({ imgRare }) => imgRare.visible);
  expect(game.text('lines')).toBe('攻击\n1500\n暴击\n15%\n破甲\n15%');
  expect(marks()).toEqual([false, true, true]);
  panel.show(rune(80008, ATK, BAOJI, POJIA), true);
  expect(game.text('lines')).toBe('攻击\n1500\n暴击\n15%\n随机稀有属性');
  expect(marks()).toEqual([false, true, false]);
});

test('a rune is completed place by place, and joins the others', async () => {
  const game = await startGame({ player: { items: { [CUSTOM]: 1 } } });
  const before = RuneBag.datas.size;
  await game.open(BagPanel, (panel) => panel.show(BagPanel.MAIN_TYPE_2));
  await game.press('scroll[0].bg');
  expect(game.text('slots')).toBe('攻击\n1600\n自选属性2\n自选属性3');
  await game.press('btnSure');
  expect(game.text()).toContain('请先选好所有属性与技能');
  for (const path of ['slots[1].btnOpen', 'slots[2].btnOpen', 'skills[0].btnOpen', 'skills[1].btnOpen']) {
    await game.press(path);
    await game.press('btnSure');
  }
  expect(game.text('slots')).not.toContain('自选');
  await game.press('btnSure');
  expect([RuneBag.datas.size, FuwenCustomizePanel.instance.inStage()]).toEqual([before + 1, false]);
  expect(RuneBag.getGridDataByIndex(before + 1)?.skills.length).toBe(2);
});

test('only a skill that is offered and in sight can be confirmed', async () => {
  const game = await startGame({ player: { items: { [CUSTOM]: 1 } } });
  const panel = await game.open(FuwenSkillSelect, (choice) => choice.show(CUSTOM, 0));
  const { btnSure, tab, list } = panel.ui;
  const skill = (skillID: number, lv: number) => set(new FuwenSkillInfo(), { skillID, lv, skillName: '铁壁' });
  expect(btnSure.disabled).toBe(false);
  panel.close();
  connection.silent = true;
  panel.show(CUSTOM, 1);
  const answer = (slot: number, ...skills: FuwenSkillInfo[]) =>
    panel.GC_FUWEN_SELECT_SKILL_QUERY({ itemId: CUSTOM, slot, skills });
  // What another place was offered is not for this one.
  answer(1, skill(6, 1));
  expect(panel.inStage()).toBe(false);
  answer(2, skill(7, 2), skill(8, 2));
  expect([tab.selected, list.rows[0].rbtnSel.selected, btnSure.disabled]).toEqual([1, true, false]);
  await game.press('tab.item2');
  expect(btnSure.disabled).toBe(true);
  await game.press('tab.item1', 'list[1].rbtnSel');
  expect([list.rows.map(({ rbtnSel }) => rbtnSel.selected), btnSure.disabled]).toEqual([[false, true], false]);
  await game.press('list[1].rbtnSel');
  expect(btnSure.disabled).toBe(true);
});
