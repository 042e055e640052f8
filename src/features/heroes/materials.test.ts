import { expect, test } from 'vitest';
import { connection } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { isHeard } from '../../../test/screen';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { CailiaoChoosePanel } from '../../gamekit/growth/CailiaoChoosePanel';
import { HeroTab } from '../../gamekit/heroes/heroWindow';
import { EquipSoulPanel } from './souls/EquipSoulPanel';
import { TouchedSlot } from './tactics/tactics';
import { HeroMainPanel } from './window/HeroMainPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const window = (tab: number) => (hero: DataHero) => HeroMainPanel.instance.show(hero, [], tab);

/** Where heroes are given for another one: how it opens, who is asked for, and what gives them away. */
const deeds: [
  string,
  (hero: DataHero) => unknown,
  slot: string,
  deed: string,
  prepare?: (game: Game, hero: DataHero) => unknown,
][] = [
  ['stars', window(HeroTab.STAR), 'boxPanel.slots[0].cell', 'btnUp'],
  [
    'war souls',
    window(HeroTab.WUHUN),
    'boxPanel.slots[0].cell',
    'btnAwaken',
    async (game) => game.press('btnUnlock', 'btnAwaken'),
  ],
  [
    'tactics',
    ({ index }) => TouchedSlot.ask({ heroIndex: index, pos: 1 }),
    'TacticsUnlockPanel.material.cell',
    'btnUnlock',
  ],
  [
    'souls',
    (hero) => EquipSoulPanel.instance.show(hero),
    'EquipSoulPanel.materials[0].cell',
    'EquipSoulPanel.btnUp',
    async (game) => {
      await game.press('btnUp', 'EquipSoulSuccess.skill', 'btnUp');
    },
  ],
];

test.each(deeds)('for %s nobody is given whom the player does not see there', async (_, show, slot, deed, prepare) => {
  const game = await startGame();
  const [first, second] = [12, 10].map((star) => HeroBag.getActiveHeros().find((hero) => hero.star === star)!);
  for (const { id } of [first, first, second]) await game.join(id, 5);
  for (const hero of [second, first]) {
    await game.open(HeroMainPanel, (panel) => panel.show(hero));
    await game.step(300);
  }
  show(first);
  await game.step(800);
  await prepare?.(game, first);
  await game.press(slot);
  const offered = CailiaoChoosePanel.instance.ui.list.items as DataHero[];
  expect(offered.length).toBeGreaterThan(0);
  expect(offered).not.toContain(first);
  const given = offered[0];
  await game.press('list[0]', 'btnSure');

  // The next hero is on the way, and the finger is quicker.
  connection.late = 400;
  const before = game.sent.length;
  show(second);
  for (let i = 0; i < 12; i++) {
    if (isHeard(deed)) await game.pressAtOnce(deed);
    else await game.step(100);
  }
  const isMixed = (message: readonly unknown[]) =>
    message.includes(second.index) && message.flat().includes(given.index);
  expect(game.sent.slice(before).filter(isMixed)).toEqual([]);
});
