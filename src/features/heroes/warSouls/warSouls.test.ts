import { expect, test } from 'vitest';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { CailiaoChoosePanel } from '../../../gamekit/growth/CailiaoChoosePanel';
import { set, WuhunJuexingInfo } from '../../../uikit/panel';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { HeroWuHunPanel } from './HeroWuHunPanel';
import { WuHunJinJieSuccess } from './WuHunJinJieSuccess';
import { firstOpen, Star, withStar } from './warSouls';

const withStars = (star: number) => HeroBag.getActiveHeros().find((hero) => hero.star === star)!;

test('a war soul awakens star by star, with others like the hero, and is refined as a whole', async () => {
  const game = await startGame();
  const hero = withStars(12);
  await game.join(hero.id, 5);
  await game.join(hero.id, 5);
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('tab.item3', 'btnUnlock');
  const awaken = async (isWithHero: boolean) => {
    if (isWithHero) await game.press('boxPanel.slots[0].cell', 'list[0]', 'btnSure');
    await game.press('btnAwaken');
  };
  for (const isWithHero of [false, true, false, true, false]) await awaken(isWithHero);
  expect(WuHunJinJieSuccess.instance.inStage()).toBe(true);
  await game.press('WuHunJinJieSuccess.skill');
  // The next star's turn has come.
  expect(HeroWuHunPanel.instance.ui.stars.nodes[1].plate.visible).toBe(true);

  await game.press('btnRefine', 'WuHunLvUpPanel.btnUp', 'WuHunLvUpPanel.btnUp');
  expect(game.text('WuHunLvUpPanel')).toContain('Lv.2');
  await game.press('WuHunLvUpPanel.stars.nodes[0]');
  expect(game.text('WuHunTip')).toContain('+5');
});

test('only others like the hero, with exactly the stars, are offered', async () => {
  const game = await startGame();
  const hero = withStars(12);
  await game.join(hero.id, 5);
  await game.join(hero.id, 6);
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('tab.item3', 'btnUnlock', 'btnAwaken', 'boxPanel.slots[0].cell');
  const offered = CailiaoChoosePanel.instance.ui.list.items as (typeof hero)[];
  expect(offered.length).toBeGreaterThan(0);
  expect(offered.every((one) => one.id === hero.id && one.star === 5)).toBe(true);
});

test('when a star is full, the next one is current only if the hero has the stars for it', () => {
  const star = (id: number, status: number) => set(new WuhunJuexingInfo(), { id, status, star: 5 + id });
  const stars = [star(1, Star.CURRENT), star(2, Star.WAITING), star(3, Star.WAITING)];
  const states = (heroStars: number, status: number) =>
    withStar(stars, star(1, status), heroStars).map((one) => one.status);
  expect(states(7, Star.FULL)).toEqual([Star.FULL, Star.CURRENT, Star.WAITING]);
  expect(states(6, Star.FULL)).toEqual([Star.FULL, Star.TOO_FEW_STARS, Star.WAITING]);
  expect(states(9, Star.CURRENT)).toEqual([Star.CURRENT, Star.WAITING, Star.WAITING]);
  const soul = { name: '', look: 1, isUnlocked: true, dots: 0 };
  const full = [star(1, Star.FULL), star(2, Star.FULL)];
  expect([firstOpen({ ...soul, stars })?.id, firstOpen({ ...soul, stars: full })?.id]).toEqual([1, 2]);
});
