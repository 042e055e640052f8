import { expect, test } from 'vitest';
import { playerOf } from '../../../practice/frame';
import { FRUITS, soulOf } from '../../../practice/items/beasts';
import { seconds } from '../../../practice/kit';
import { pets } from '../../../practice/pets/kept';
import { startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { BattleRt } from '../battle/BattleRt';
import { LineupPanel } from '../lineup/LineupPanel';
import { PetActivePanel } from './egg/PetActivePanel';
import { PetMainPanel } from './PetMainPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const openPets = (game: Game) => game.open(PetMainPanel, (pets) => pets.show());
const name = (game: Game) => game.text('boxName');

test('a beast is woken, levelled, starred up and fed', async () => {
  const game = await startGame();
  await openPets(game);
  expect(name(game)).toBe('仙鹤\nLv.100');

  await game.press('list[3].bg', 'btnActive');
  expect(name(game)).toBe('青鸾');
  await game.step(800);
  expect(name(game)).toBe('青鸾\nLv.1');
  await game.press('tab.item1', 'btnUpLv');
  expect(name(game)).toBe('青鸾\nLv.2');
  expect(game.text('updataBox')).toContain('+攻击  36');

  // The fox is hungry.
  await game.press('list[1].bg', 'tab.item2', 'btnUpStar');
  expect(game.text('starAttr')).toContain('3.6%');
  await game.press('tab.item3', 'btnTunshi');
  expect(game.text()).toContain('请先选择吞噬材料');
  await game.press('material', 'heroPanel[0].bg', 'numStep.btnAdd', 'heroPanel[1].bg', 'btnSure', 'btnTunshi');
  expect(game.sent).toContainEqual(['CG_PET_SWALLOW_DO', 2, `${FRUITS[0]}|${FRUITS[1]}`, '2|1']);
  expect(game.text('imgTsFull')).toContain('提升神仙等级，可以继续吞噬！');
  expect(game.faults()).toEqual([]);
});

test('whoever has too little is told so, and what is refused changes nothing', async () => {
  const game = await startGame({ player: { gold: 6000 } });
  await game.give({ [soulOf(90000)]: -60 });
  await openPets(game);
  await game.press('list[3].bg', 'btnActive');
  expect(game.text()).toContain('青鸾之魂不足');
  expect(game.sent.map(([message]) => message)).not.toContain('CG_PET_ACTIVE');

  await game.press('list[1].bg', 'tab.item1', 'btnUpLv');
  expect(name(game)).toBe('青龙\nLv.30');
  expect(game.text('updataBox')).toBe('');
});

const answers = ['GC_PET_LV_UP_QUERY', 'GC_PET_STAR_UP_QUERY', 'GC_PET_SWALLOW_QUERY'] as const;

/** What the three tabs say of the beast that is chosen. */
async function page(game: Game) {
  const texts = [name(game)];
  for (const tab of [1, 2, 3]) {
    await game.press(`tab.item${tab}`);
    texts.push(game.text('pages'));
  }
  return texts;
}

test.each([
  [0, 1, 2],
  [0, 2, 1],
  [1, 0, 2],
  [1, 2, 0],
  [2, 0, 1],
  [2, 1, 0],
])('answers that come late in the order %i %i %i belong to the beast that is chosen by then', async (...order) => {
  const game = await startGame();
  await openPets(game);
  await game.press('list[1].bg');
  const expected = await page(game);
  await game.press('list[2].bg');

  const panel = PetMainPanel.instance;
  const held: { place: number; run: () => void }[] = [];
  answers.forEach((answer, i) => {
    const hear = panel[answer].bind(panel) as (told: object) => void;
    panel[answer] = (told: object) => held.push({ place: order[i], run: () => hear(told) });
  });
  await game.press('list[0].bg', 'list[1].bg');
  while (held.length) {
    const now = held.splice(0).sort((a, b) => a.place - b.place);
    for (const { run } of now) {
      run();
      await game.step(50);
    }
  }
  expect(await page(game)).toEqual(expected);
});

test('a page that was covered comes back with the same beast', async () => {
  const game = await startGame();
  await openPets(game);
  await game.press('list[0].bg', 'tab.item1');
  const before = game.text('pages');
  await game.open(LineupPanel, (lineup) => lineup.show(Combat.CAMPAIGN));
  await game.press('btnClose');
  await game.step(500);
  expect(name(game)).toBe('灵狐\nLv.27');
  await game.press('tab.item1');
  expect(game.text('pages')).toBe(before);
});

test('the one who is chosen stands in the next fight, in the shape that the player likes', async () => {
  const game = await startGame();
  const fight = async () => {
    await game.open(LineupPanel, (lineup) => lineup.show(Combat.CAMPAIGN));
    await game.press('btnFight');
    await game.step(500);
  };
  await game.open(LineupPanel, (lineup) => lineup.show(Combat.CAMPAIGN));
  await game.press('btnChangePet', 'list[2].btnFight');
  expect(game.text('list[0]')).toContain('青龙');
  expect(game.faults()).toEqual([]);
  await game.press('list[0].btnFightYet');
  expect(game.text()).toContain('该仙灵已上阵');
  await game.press('PetSelectPanel.btnClose', 'LineupPanel.btnClose');
  await fight();
  expect(BattleRt.instance.petHead).toBe(90002);
});

test('a skin is put on and taken off again, and a time that has run out is asked for', async () => {
  const game = await startGame();
  pets(playerOf('test')).skins[102] = seconds() + 150;
  await openPets(game);
  await game.press('btnSkin', 'btnUse');
  expect(game.text('listPanel[0]')).toContain('幻化中');
  expect(game.text('PetMainPanel.txtHuanhuaImg')).toBe('幻化中...');
  await game.press('btnUse');
  expect(game.sent.at(-1)).toEqual(['CG_PET_HUANHUA_SET', 0]);

  await game.press('listPanel[1].cell');
  expect(game.text('txtDesc')).toMatch('剩余时间：2分');
  await game.step(60_000);
  await game.press('listPanel[0].cell', 'listPanel[1].cell');
  expect(game.text('txtDesc')).toMatch('剩余时间：1分');
  await game.step(115_000);
  expect(game.text('txtDesc')).toBe('巅峰赛第一名奖励');
  expect(game.faults()).toEqual([]);

  // Enough plumes for one more.
  await game.press('listPanel[2].cell', 'btnUse');
  expect(game.text('txtDesc')).toBe('剩余时间：永久');
  // Its figure is there as well.
  await game.press('listPanel[3].cell');
});

test.each([
  ['waits', 1],
  ['can not wait', 2],
])('whoever %s hatches the first beast once', async (_, touches) => {
  const game = await startGame();
  Object.assign(pets(playerOf('test')), { awake: {} });
  await game.open(PetActivePanel, (egg) => egg.show());
  for (let i = 0; i < touches; i++) await game.press('btnGuide');
  await game.step(2000);
  expect(game.sent.filter(([message]) => message === 'CG_PET_ACTIVE')).toEqual([['CG_PET_ACTIVE', 1]]);
  await game.press('PetActivePanel.btnClose');
  await openPets(game);
  expect(name(game)).toBe('青鸾\nLv.1');
});
