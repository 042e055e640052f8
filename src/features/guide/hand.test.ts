import { expect, test } from 'vitest';
import { campaign } from '../../../practice/campaign';
import { playerOf } from '../../../practice/frame';
import { heroAt, heroBag } from '../../../practice/heroes';
import { change } from '../../../practice/heroes/heroes';
import { isWithin, meets, onStage } from '../../../test/areas';
import { startGame } from '../../../test/game';
import { pointedAt, touch } from '../../../test/screen';
import { Node } from '../../engine/Node';
import { stage } from '../../engine/stage';
import { TextNode } from '../../engine/text/TextNode';
import { HeroWatch } from '../../gamekit/bags/HeroWatch';
import { keepHand } from '../../uikit/figures/keepHand';
import { MagicEffect } from '../../uikit/figures/MagicEffect';
import { Global, Panel, PanelManager, set } from '../../uikit/panel';
import { goToTask } from '../../uikit/panels/goToTask';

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

/** Those who fight could be better, and are at these levels. */
async function begin(lv: number, levels: readonly number[]) {
  const game = await startGame({ player: { lv, exp: 0 } });
  const player = playerOf('test');
  const fighters = heroBag(player).lineup.flatMap((index) => heroAt(player, index) ?? []);
  for (const [i, hero] of fighters.entries()) {
    // Beginners have nobody's help: they belong to no hall of heroes.
    const weak = { lv: levels[i], star: 3, quality: 0, worn: {}, owner: undefined };
    change(player, hero, () => Object.assign(hero, weak));
  }
  return { game, fighters };
}

async function lose(lv: number, levels: readonly number[]) {
  const { game, fighters } = await begin(lv, levels);
  campaign(playerOf('test')).stage = 15;
  await game.press('btnZhengZhan', 'btnFightBoss', 'btnQuick', 'btnFight');
  await game.step(1000);
  return { game, fighters };
}

test('whoever taps a defeat away is shown the way to his heroes, also when he is no beginner any more', async () => {
  const { game } = await lose(20, [6, 6, 2, 6, 4, 6]);
  expect(pointedAt()?.name).toBe('boxHero');
  await game.press('btnOK');
  await game.step(1000);
  expect(pointedAt()?.name).toBe('btnHero');
});

type Game = Awaited<ReturnType<typeof startGame>>;

/** Does what the hand shows, again and again, and says with which controls. */
async function follow(game: Game, times = 1) {
  const names: string[] = [];
  for (let i = 0; i < times; i++) {
    const control = pointedAt()!;
    touch(control);
    await game.step(2000);
    names.push(control.name);
  }
  return names;
}

test('after a defeat the hand stays with whoever is furthest behind until he is worth the way', async () => {
  const { game, fighters } = await lose(9, [8, 8, 2, 8, 4, 8]);
  expect(await follow(game)).toEqual(['boxHero']);
  for (const [place, levels] of [
    [2, 6],
    [4, 5],
  ]) {
    await follow(game);
    expect(HeroWatch.herIndex).toBe(fighters[place].index);
    expect(await follow(game, levels + 2)).toEqual(['btnPut', ...Array(levels).fill('btnUp'), 'btnBack']);
  }
});

test.each([
  { tasks: Panel.CHAPTER_TASKS, place: Panel.HEROES, way: ['btnPut', 'btnUp'] },
  { tasks: Panel.CHAPTER_TASKS, place: Panel.STRENGTHENING, way: ['btnAutoStrength'] },
  { tasks: Panel.TASKS, place: Panel.HEROES, way: ['btnPut', 'btnUp'] },
])('whoever was sent from $tasks to $place is shown how to do it there', async ({ tasks, place, way }) => {
  const { game } = await begin(5, [8, 8, 2, 8, 4, 8]);
  PanelManager.open(tasks);
  await game.step(1000);
  goToTask(place);
  PanelManager.getPanel(tasks)?.close();
  await game.step(2000);
  // First to one of the heroes.
  if (place === Panel.HEROES) await follow(game);
  expect(await follow(game, way.length)).toEqual(way);
});

/** Palm and cuff, as far from the fingertip as they are drawn. */
const ARM = [
  { x: 66, y: 72 },
  { x: 89, y: 125 },
];

test('a hand is seen whole, above everything, and covers no word of what it points at', async () => {
  const game = await startGame();
  const controls = ['btnCity', 'btnPet', 'btnZhengZhan', 'btnTask', 'imgHang', 'btnFold'];
  for (const name of controls) {
    keepHand(game, game.control(name));
    await game.step(300);
    const { parent, x, y, scaleX, rotation } = Global.broadcastLayer.findOf(MagicEffect)!;
    const words = game.control(name).findOf(TextNode);
    const arm = set(new Node(), { x, y, scaleX, rotation });
    parent!.add(arm);
    for (const part of ARM) {
      const spot = arm.toStage(0.8 * part.x, 0.8 * part.y);
      expect([name, isWithin({ ...spot, width: 0, height: 0 }, onStage(stage), 0)]).toEqual([name, true]);
      if (words)
        expect([name, meets({ ...spot, width: 10, height: 10 }, onStage(words, words.textArea))]).toEqual([
          name,
          false,
        ]);
    }
    arm.destroy();
  }
  // A dialog comes over it, and goes again.
  await game.press('btnMail');
  await game.step(300);
  expect(pointedAt()).toBeUndefined();
  await game.press('btnClose');
  await game.step(500);
  expect(pointedAt()?.name).toBe('btnFold');
});
