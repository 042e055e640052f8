import { expect, test } from 'vitest';
import { heroes as everybody } from '../../../../art/people';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { HeroRecommendPanel } from './HeroRecommendPanel';

test('whoever has all heroes of a recommended line-up is rewarded once', async () => {
  const game = await startGame();
  await game.press('btnHero', 'btnRecommend', 'list[0].btnView');
  expect(game.control('list[0].reward.press').disabled).toBe(true);
  const { diamonds } = game.player;
  HeroRecommendPanel.instance.close();
  for (const name of ['刘备', '关羽']) await game.join(everybody.find((hero) => hero.name === name)!.body);
  await game.press('btnRecommend', 'list[1].btnView', 'list[0].btnView');
  expect(game.text('list[0]')).toContain('3/3');
  expect(game.text('list[1]')).not.toContain('收起');
  await game.pressAtOnce('list[0].reward.press', 'list[0].reward.press');
  expect(game.player.diamonds - diamonds).toBe(100);
  expect(game.text('list[0]')).toContain('已领取');
});

test('a hero can be shown to the world, and to a guild if there is one', async () => {
  const game = await startGame();
  const [{ index }] = HeroBag.getActiveHeros();
  await game.open(HeroMainPanel, (panel) => panel.show(HeroBag.getActiveHeros()[0]));
  await game.press('btnShare', 'btnGuild');
  expect(game.text()).toContain('你还没有加入公会');
  await game.press('btnShare', 'btnWorld');
  expect(game.sent.filter(([name]) => name === 'CG_CHAT_HERO_SHARE')).toEqual([['CG_CHAT_HERO_SHARE', 1, index]]);
});
