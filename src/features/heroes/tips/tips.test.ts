import { expect, test } from 'vitest';
import { beginner, personOf, powerOf } from '../../../../practice/heroes';
import { startGame } from '../../../../test/game';
import { BillboardType } from '../../../data/billboard';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { TipRouter } from '../../../gamekit/tips/TipRouter';
import { type BillboardHeroInfo, HeroBriefInfo, set } from '../../../uikit/panel';
import { BillboardMainPanel } from '../../rankings/BillboardMainPanel';
import { HeroInfoSimple } from './HeroInfoSimple';
import { HeroShareTipPanel } from './HeroShareTipPanel';

const WHO = 201003;
const own = () => HeroBag.getActiveHeros().find(({ id }) => id === WHO)!.source;
const other = (record: Partial<HeroBriefInfo>) => () =>
  set(new HeroBriefInfo(), { id: WHO, icon: WHO, star: 5, ...record });

test.each([
  ['who is the player’s own, with all that he has become', own, { skills: 4, power: true }],
  [
    'who can be won, with all that he begins with',
    other({ lv: 1, zhandouli: powerOf(beginner(WHO)) }),
    { skills: 4, power: true },
  ],
  [
    'of an opponent as his record has him',
    other({ lv: 60, quality: 4, zhandouli: 18_473 }),
    { skills: 0, power: true },
  ],
  [
    'who has begun with more stars as his record has him',
    other({ lv: 1, star: 9, zhandouli: 4321 }),
    { skills: 0, power: true },
  ],
  ['who guards something without numbers that nobody has told', other({ lv: 79 }), { skills: 0, power: false }],
])('a tip shows a hero %s', async (_, who, expected) => {
  const game = await startGame();
  await game.join(WHO);
  const hero = who();
  const { ui } = await game.open(HeroInfoSimple, () => TipRouter.show(hero));
  await game.step(300);
  const skills = ui.more.visible ? ui.skills.cells.filter(({ visible }) => visible).length : 0;
  expect({ skills, power: ui.txtZdl.visible }).toEqual(expected);
  expect([ui.txtName.text, ui.txtZdl.text]).toEqual([personOf(WHO)!.name, String(hero.zhandouli)]);
  expect(game.faults()).toEqual([]);
});

test('the card of a hero in a ranking says the same as the ranking', async () => {
  const game = await startGame();
  const { ui } = await game.open(BillboardMainPanel, (board) => board.show(BillboardType.ROLE_HERO));
  for (const place of [0, 4]) {
    const { zhandouli, lv } = ui.heroes.list.items[place] as BillboardHeroInfo;
    await game.press(`heroes.list[${place}].hero`);
    expect([game.text('HeroShareTipPanel.txtZdl'), game.text('HeroShareTipPanel.head')]).toEqual([
      String(zhandouli),
      expect.stringContaining(String(lv)),
    ]);
    HeroShareTipPanel.instance.close();
  }
});
