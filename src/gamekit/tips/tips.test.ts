import { expect, test } from 'vitest';
import { iconOf } from '../../../art/items';
import { connection } from '../../../practice/frame/server';
import { helpTexts } from '../../../practice/help/texts';
import { startGame } from '../../../test/game';
import { EventBus } from '../../data/EventBus';
import { Help } from '../../data/Help';
import { ItemConst } from '../../data/ItemConst';
import { set } from '../../engine/set';
import { FuwenSkillInfo, ItemInfo, SkillInfo } from '../../net/records';
import { DataItem, DataSkill } from '../cells/GridData';
import { SkillGrid } from '../cells/SkillGrid';
import { CommonGetPanel } from './CommonGetPanel';
import { CommonHelpPanel } from './CommonHelpPanel';
import { helpText, isAnswerTo } from './helpText';
import { empowerments } from './SkillTip';
import { SkillTipPanel } from './SkillTipPanel';
import { explains, TipRouter } from './TipRouter';

/** The help of an item that lists what it can hold. */
const CONTENTS = 150;

test('what an item can hold becomes a numbered list, other help stays as it is', () => {
  expect(helpText('A;2;50|B;100;50|')).toBe('1、Ax2概率---50%<br/>2、Bx100概率---50%<br/>');
  expect(helpText('plain; text')).toBe('plain; text');
});

test.each([
  [8, 8, true],
  [8, 9, false],
  [9, 150, false],
  [151, 150, true],
  [151, 151, false],
])('help %i takes an answer numbered %i: %s', (asked, answered, isTaken) => {
  expect(isAnswerTo(asked, answered)).toBe(isTaken);
});

test('help opens with the answer, and grows with its text up to a limit', async () => {
  const game = await startGame();
  const help = await game.open(CommonHelpPanel, (panel) => panel.show(Help.FIEF));
  expect(game.text('txtTitle')).toBe('封地');
  expect([help.ui.box.height, help.ui.panel.height]).toEqual([406, 206]);
  help.GC_HELP_MISC_QUERY({ helpId: Help.FIEF, title: '', content: 'rule<br/>'.repeat(99) });
  expect([help.ui.box.height, help.ui.panel.height]).toEqual([780, 580]);
});

test('whoever reads English reads all rules in English', async () => {
  const game = await startGame({ url: '?lang=en' });
  const chinese: string[] = [];
  for (const id of Object.keys(helpTexts)) {
    const help = await game.open(CommonHelpPanel, (panel) => panel.show(Number(id)));
    chinese.push(...game.faults().filter((fault) => fault.includes('Chinese')));
    help.close();
  }
  expect(chinese).toEqual([]);
});

test('what an item holds is shown for the item that the player asks about last', async () => {
  const game = await startGame();
  const [chest, gift] = [iconOf('box', 0), iconOf('box', 1)];
  const contentsOf = async (item: number) => {
    const help = await game.open(CommonHelpPanel, (panel) => panel.show(CONTENTS, item));
    const text = game.text('txtHtml');
    help.close();
    return text;
  };
  const expected = await contentsOf(gift);
  expect(await contentsOf(chest)).not.toBe(expected);
  connection.late = 300;
  const help = CommonHelpPanel.instance;
  help.show(CONTENTS, chest);
  help.close();
  await game.step(200);
  help.show(CONTENTS, gift);
  await game.step(200);
  expect(help.inStage()).toBe(false);
  await game.step(500);
  expect(game.text('txtHtml')).toBe(expected);
});

test('an item that asks for its ways opens their list', async () => {
  const game = await startGame();
  await game.open(CommonGetPanel, () => ItemConst.CG_ITEM_PATH(ItemConst.ITEM_GOLD, 1));
  expect(game.text('list[0]')).toBe('挂机掉落\n前往');
});

test('the most special explanation of a thing is taken', () => {
  const seen: string[] = [];
  const say = (what: string) => () => {
    seen.push(what);
    return undefined;
  };
  class Relic extends DataItem {}
  explains(Relic, say('relic'));
  explains(Relic, say('old relic'), ({ id }) => id === 5);
  TipRouter.show(new Relic(set(new ItemInfo(), { id: 4 })));
  TipRouter.show(new Relic(set(new ItemInfo(), { id: 5 })));
  TipRouter.show({});
  expect(seen).toEqual(['relic', 'old relic']);
});

const skill = (fields: Partial<SkillInfo>) =>
  Object.assign(new SkillInfo(), { id: 31, name: 'Storm', need: 5 }, fields);

test('a skill is locked until its hero has the grade; skills of runes never are', () => {
  const cell = new SkillGrid();
  cell.setSource(skill({}));
  const lockedAt = (grade: number) => {
    cell.unLock = grade;
    return cell.isLock;
  };
  expect([lockedAt(4), lockedAt(5)]).toEqual([true, false]);
  cell.setSource(new FuwenSkillInfo());
  expect(lockedAt(0)).toBe(false);
});

test('the tip of a locked skill says what unlocks it', async () => {
  const game = await startGame();
  let steps: { id: number }[] | undefined;
  empowerments.add(() => steps);
  const open = async (data: DataSkill, isLock: boolean) => {
    SkillTipPanel.instance.close();
    await game.open(SkillTipPanel, () => TipRouter.show(data, undefined, isLock));
    return game.text('box');
  };
  expect(await open(new DataSkill(skill({})), true)).toContain('品阶5解锁');
  expect(await open(new DataSkill(skill({})), false)).not.toContain('解锁');
  steps = [{ id: 1 }, { id: 2 }, { id: 31 }];
  expect(await open(new DataSkill(skill({ type: 5 })), true)).toContain('赋能3解锁');
  SkillTipPanel.instance.close();
  EventBus.event('open_tip', new DataSkill(skill({})));
  expect(SkillTipPanel.instance.inStage()).toBe(true);
});
