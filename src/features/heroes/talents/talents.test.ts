import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { HeroTalentActive } from './HeroTalentActive';
import { HeroTalentPanel } from './HeroTalentPanel';
import { HerotalentUnlock } from './HerotalentUnlock';

const withStars = (star: number) => HeroBag.getActiveHeros().find((hero) => hero.star === star)!;

test('a slot is unlocked, takes a talent, which grows, gives way to another one, and comes back as books', async () => {
  const game = await startGame();
  const hero = withStars(10);
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('btnTalent', 'slots[0].cover', 'btnUnlock');
  // It is only looked at, until the player has said yes.
  await game.press('slots[0].talents[2].frame');
  expect(game.sent.filter(([name]) => name.startsWith('CG_TIANFU_ON'))).toEqual([]);
  await game.press('slots[0].talents[2].btnDo');
  expect(game.text('txtTitle')).toBe('天赋激活');
  await game.press('btnDo');
  expect(HeroTalentActive.instance.inStage()).toBe(false);

  await game.press('slots[0].talents[2].btnDo');
  for (const level of [2, 3, 4, 5]) {
    await game.press('HeroTalentUp.btnUp');
    expect(game.text('HeroTalentUp.now.skill')).toBe(String(level));
  }
  expect(game.text()).toContain('恭喜！已达到满级！');
  await game.press('HeroTalentUp.btnClose', 'slots[0].talents[0].frame');
  expect(game.text('HeroTalentActive.txtTitle')).toBe('天赋替换');
  await game.press('btnDo', 'HeroTalentPanel.btnReset');
  expect(game.text('HeroResetPanel.txtTitle')).toBe('天赋重置');
  await game.step(200);
  await game.pressAtOnce('HeroResetPanel.btnReset', 'HeroResetPanel.btnReset');
  expect(game.sent.filter(([name]) => name === 'CG_TIANFU_RESET_DO')).toHaveLength(1);
  await game.step(500);
  expect(HeroTalentPanel.instance.ui.slots.items).toMatchObject([{ status: 1, choose: 0 }, {}, {}, {}]);
});

test('changes open no dialog that the player has closed, and late answers none of another hero', async () => {
  const game = await startGame();
  const [first, second] = [withStars(12), withStars(10)];
  const panel = HeroTalentPanel.instance;
  connection.late = 300;
  panel.show(first);
  panel.show(second);
  await game.step(1000);
  await game.press('slots[0].cover');
  await game.step(1000);
  await game.press('btnUnlock');
  expect(game.sent.at(-1)).toEqual(['CG_TIANFU_LOCK_DO', second.index, 1]);
  await game.press('HerotalentUnlock.btnClose', 'HeroTalentPanel.btnClose');
  await game.step(1000);
  expect([panel.inStage(), HerotalentUnlock.instance.inStage()]).toEqual([false, false]);
});
