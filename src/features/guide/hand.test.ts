import { expect, test } from 'vitest';
import { campaign } from '../../../practice/campaign';
import { playerOf } from '../../../practice/frame';
import { heroAt, heroBag } from '../../../practice/heroes';
import { change } from '../../../practice/heroes/heroes';
import { startGame } from '../../../test/game';
import { pointedAt, touch } from '../../../test/screen';
import { HeroWatch } from '../../gamekit/bags/HeroWatch';

test('beginners see what to press in the campaign, wherever they come from', async () => {
  const game = await startGame({ player: { lv: 5, exp: 0 } });
  await game.step(1000);
  expect(pointedAt()?.name).toBe('imgHang');
  await game.press('btnZhengZhan');
  await game.step(2000);
  expect(pointedAt()?.name).toBe('baoxiangTx');
  await game.press('baoxiangTx', 'btnGuide');
  await game.step(2000);
  expect(pointedAt()?.name).toBe('btnFightBoss');
});

test('after a defeat the hand leads to whoever is furthest behind, and rests when he has grown', async () => {
  const game = await startGame({ player: { lv: 9, exp: 0 } });
  const player = playerOf('test');
  campaign(player).stage = 15;
  const fighters = heroBag(player).lineup.flatMap((index) => heroAt(player, index) ?? []);
  for (const [i, hero] of fighters.entries()) {
    // Beginners have nobody's help: they belong to no hall of heroes.
    const weak = { lv: i === 2 ? 2 : 3, star: 3, quality: 0, worn: {}, owner: undefined };
    change(player, hero, () => Object.assign(hero, weak));
  }
  await game.press('btnZhengZhan', 'btnFightBoss', 'btnQuick', 'btnFight');
  await game.step(1000);
  expect(pointedAt()?.name).toBe('boxHero');
  await game.press('boxHero');
  await game.step(2000);
  const row = pointedAt()!;
  touch(row);
  await game.step(2000);
  expect([HeroWatch.herIndex, pointedAt()?.name]).toEqual([fighters[2].index, 'btnUp']);
  await game.press('btnUp');
  await game.step(1000);
  expect(pointedAt()?.name).not.toBe('btnUp');
});
