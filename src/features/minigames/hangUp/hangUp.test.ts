/*
 * Plays the game through its own buttons on a simulated clock and checks money, stars, heroes and
 * what is stored. The first tests clear fields, with the keys from ways or with short ones written
 * here; others follow the draws, an expedition, the daily gift and the manor. The last two work
 * closer to the data, with a damaged record and with chosen chances. Waiting goes by what can be
 * seen or pressed, since pages come and go behind animations.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { isHeard, tap } from '../../../../test/screen';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { step, until } from '../../../../test/time';
import { clock } from '../../../engine/clock';
import { storage } from '../../../engine/storage';
import { Global } from '../../../uikit/panel';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { Chapter } from './Chapter';
import { monsterAt, starsFor, weaponCosts } from './fights/field';
import { HangUpFight } from './fights/HangUpFight';
import { Result } from './fights/Result';
import { CHAPTERS, HangUpGameData } from './HangUpGameData';
import { addBag, getHero } from './home/draws';
import { Home } from './home/Home';
import { Login } from './Login';
import { chapters, heroOf } from './tables';
import { ways } from './ways';

afterEach(() => {
  // Gives clock.random back, which two of the tests replace; otherwise its fixed luck would leak
  // into the next one.
  vi.restoreAllMocks();
});

const fight = HangUpFight;
const data = HangUpGameData;

async function begin() {
  const game = await enterBy('?smallGame=9&lang=en');
  await pageSeen(Login.instance);
  await game.press('startBtn');
  await until('the home page', () => Home.instance.inStage());
  return game;
}
type Game = Awaited<ReturnType<typeof begin>>;

const buttons: Record<string, string> = { '↑': 'upBtn', '→': 'rightBtn', '↓': 'downBtn', '←': 'leftBtn' };
/** Each as soon as the last step is over, in few frames. */
async function play(keys: string) {
  // An arrow names a direction button, and any other key the weapon of that number: '↑1' goes up
  // once and strikes with wBtn1.
  for (const key of keys) {
    tap(buttons[key] ?? `wBtn${key}`);
    await step(310, 160);
  }
}
const resultSeen = () => until('the result', () => Result.instance.inStage());
/** The wipe has gone. */
const fieldSeen = () => until('the field', () => isHeard('upBtn'));
async function choose(game: Game, chapter: number) {
  // Expects the home page. Chapters count from 1, their list from 0.
  await game.press('chapterBtn');
  await until('the chapters', () => Chapter.instance.inStage());
  await game.press(`chapterList[${chapter - 1}].place`);
  await fieldSeen();
}

test('all fields can be cleared for three stars, and from the seventh on not with the sword alone', async () => {
  const game = await begin();
  await choose(game, 1);
  for (let chapter = 1; chapter <= CHAPTERS; chapter++) {
    // Taken before the field is played, since the cost comes off with the result.
    const before = data.Ingot;
    const { grid } = fight.instance.field;
    // It hits once for each blow.
    const blows = grid.reduce((sum, _, cell) => sum + monsterAt(grid, cell), 0);
    // A sword blow takes one hit, so the hits of all monsters times its price is the least that
    // the sword alone can cost. From the seventh field on, that must be too much for three stars.
    if (chapter > 6) expect(starsFor(blows * weaponCosts[0], chapters.rows[chapter - 1])).toBeLessThan(3);
    expect([game.text('level'), game.faults()]).toEqual([`Stage ${chapter}`, []]);
    await play(ways[chapter - 1]);
    await resultSeen();
    await game.step(400);
    expect([chapter, data.stars[chapter - 1]]).toEqual([chapter, 3]);
    // What is paid is exactly what the fight has counted as its cost.
    expect(data.Ingot).toBe(before - fight.instance.playerCost);
    await game.press('nextBtn');
    await game.step(800);
  }
  // Behind the last one there is only the way back.
  expect([fight.instance.inStage(), Chapter.instance.inStage()]).toEqual([false, true]);
  expect(data.Current).toBe(CHAPTERS);
});

test('whoever leaves during the last blow has won nothing, and pays nothing', async () => {
  const game = await begin();
  await choose(game, 1);
  // play waits 310 after the last key, while an attack is six frames of 200. The blow is therefore
  // still under way when the back button is tapped.
  await play('↑1');
  tap('backBtn');
  await game.step(3000);
  expect([Chapter.instance.inStage(), Result.instance.inStage()]).toEqual([true, false]);
  // 25,000 is what a fresh game starts with. The stored record is checked too, so that a win
  // cannot slip in there unseen.
  expect([data.Ingot, data.stars[0], storage.get('Role')]).toEqual([25_000, 0, expect.stringContaining('"star":0')]);
});

test('the last monster falls once, however often one strikes then, and no page is left out', async () => {
  const game = await begin();
  await choose(game, 1);
  // Three more blows than the field needs.
  await play('↑1111');
  await resultSeen();
  await game.step(2000);
  // Only 50 has gone, and the result was counted once.
  expect([data.Ingot, data.stars[0]]).toEqual([24_950, 3]);
  // Two presses in the same moment must lead to stage 2, not past it.
  await game.pressAtOnce('nextBtn', 'nextBtn');
  await game.step(1000);
  expect(game.text('level')).toBe('Stage 2');
  await game.press('backBtn');
  await game.step(800);
  // However quickly it is pressed, he does it all in that order.
  await game.press('chapterList[5].place');
  await fieldSeen();
  await game.pressAtOnce('upBtn', 'upBtn', 'upBtn', 'upBtn', 'wBtn2');
  await resultSeen();
  await game.step(400);
  // This field costs 70: 24,950 becomes 24,880.
  expect([data.Ingot, data.stars[5]]).toEqual([24_880, 3]);
  // Dearer than one star: nothing is charged, and the old stars are gone.
  await game.press('exitBtn');
  await game.step(800);
  await game.press('chapterList[0].place');
  await game.step(800);
  // Spent in advance, so that the same two keys that earned three stars before now cost too much
  // for even one.
  fight.instance.playerCost = 30;
  await play('↑1');
  await resultSeen();
  expect([data.Ingot, data.stars[0]]).toEqual([24_880, 0]);
});

test('ten heroes are drawn, some go on an expedition, and all come home again', async () => {
  const game = await begin();
  const { run } = data;
  await game.press('tenBtn');
  // Ten draws cost 2,000 of the 25,000.
  expect(game.text('ingotNum')).toBe('23000');
  for (let i = 0; i < 10; i++) await game.press(`heroBox[${i}]`, `heroBox[${i}]`);
  await until('the last star', () => isHeard('tenOkBtn'));
  await game.press('tenOkBtn');
  // Adds up the copies instead of counting entries, because two of the same hero share one.
  expect(run.bagData.reduce((sum, { num }) => sum + num, 0)).toBe(10);
  // Two of one kind, of whom one goes.
  run.bagData[0].num = 2;
  // A deep copy: sending heroes out marks the entries themselves, and a shared reference would
  // change along with them.
  const bag = structuredClone(run.bagData);

  await game.press('expeditionBtn', 'expeditionList[1]');
  expect(game.text()).toContain('Finish the one before first');
  // Chooses two heroes and closes the box again, which must leave the bag as it was.
  await game.press('expeditionList[0]', 'heroList[0].place', 'heroList[0].place', 'closeBtn');
  expect(run.bagData).toEqual(bag);
  await game.press('expeditionList[0]', 'expditionBtn');
  // With nobody chosen the button does nothing: the box stays open and no copper is spent.
  expect([game.control('dispatchBox').visible, data.Copper]).toEqual([true, 50_000]);
  await game.press('heroList[0].place', 'heroList[0].place', 'expditionBtn');
  // The party costs 1,000 copper. The first place is pressed twice, yet the first two entries are
  // away, so a chosen hero makes room for the next. The pair keeps its count of 2 while marked.
  expect([data.Copper, run.bagData.filter(({ isDis }) => isDis)]).toEqual([
    49_000,
    [bag[0], bag[1]].map((one) => ({ ...one, isDis: true })),
  ]);
  expect(game.text('expeditionList[0]')).toContain('10:00');

  // Whoever is away stays away when another party is called off.
  run.missionStatic[0].isPass = true;
  await game.press('expeditionList[1]', 'heroList[0].place', 'closeBtn');
  expect(run.bagData.filter(({ isDis }) => isDis)).toHaveLength(2);

  // The clock decides: the row still shows the last second.
  await step(600_000 - (Global.now - run.missionStatic[0].time) - 300, 200);
  await game.press('expeditionList[0]');
  // A moment too early, so no reward is offered yet.
  expect(isHeard('eOkBtn')).toBe(false);
  // Fixes the reward, which comes out as 200 ingots.
  vi.spyOn(clock, 'random').mockReturnValue(0.68);
  const before = data.Ingot;
  await game.step(200);
  await game.press('expeditionList[0]', 'eOkBtn');
  // The bag equals the copy made before: both are home, and the pair is still a pair.
  expect([data.Ingot - before, data.Copper, run.bagData]).toEqual([200, expect.any(Number), bag]);
  expect(game.text()).toContain('Ingots x200');
  expect(game.faults()).toEqual([]);
});

test('there is a gift a day, and the manor pays what it says, in the game and nowhere else', async () => {
  const game = await begin();
  await game.press('libateBtn', 'startLibateBtn', 'libateBtn', 'startLibateBtn');
  expect(game.text()).toContain("today's gift already");
  // One gift of 50,000 copper and 2,000 ingots on top of the starting sums, although it was asked
  // for twice.
  expect([data.Copper, data.Ingot]).toEqual([100_000, 27_000]);
  await game.press('manorBtn');
  expect(game.text('manorList[0]')).toContain('Copper+1000/min');
  await game.press('manorList[1].clickItem', 'okBtn', 'backBtn');
  await step(60_000, 200);
  // One minute brings 1,000 copper and 20 ingots, and the label on the page keeps up.
  expect([data.Copper, data.Ingot, game.text('ingotNum')]).toEqual([101_000, 27_020, '27020']);
  SmallGameLauncher.enterFromXYX(true);
  await cityReached();
  await step(200_000, 200);
  // More than three minutes in the city add nothing.
  expect([data.Copper, data.Ingot]).toEqual([101_000, 27_020]);
});

// Every value is mended on its own. In the first record the null and the 7 become no stars, while
// the entry between them keeps its 3; 51 falls back to chapter 1 and -1 copper to 50,000, but the
// 7 ingots are valid and stay.
test.each<[string, kept: string, stars: number[], current: number, ingots: number, copper: number]>([
  [
    'what is damaged falls back by itself',
    '{"chapter":[null,{"num":2,"star":3},7],"current":51,"ingot":7,"copper":-1}',
    [0, 3, 0],
    1,
    7,
    50_000,
  ],
  ['a record inside a text counts as well', JSON.stringify('{"current":3,"ingot":12}'), [0, 0, 0], 3, 12, 50_000],
  ['nothing that can be read is a fresh start', '{"cur', [0, 0, 0], 1, 25_000, 50_000],
])('%s', (_, kept, stars, current, ingots, copper) => {
  storage.set('Role', kept);
  expect([data.stars.slice(0, 3), data.Current, data.Ingot, data.Copper]).toEqual([stars, current, ingots, copper]);
  // Takes away 5 more than there is: ingots stop at 0 and do not go negative.
  data.Ingot -= ingots + 5;
  expect(data.Ingot).toBe(0);
});

test('grades come as often as they should, and a second copy joins the first', async () => {
  await begin();
  const random = vi.spyOn(clock, 'random');
  // The numbers are the two ends of each grade, out of 100: 40 for one star, then 27, 18, 10 and
  // 5.
  const drawn = [1, 40, 41, 67, 68, 85, 86, 95, 96, 100].map((chance) => {
    // A draw asks twice, first for the grade, then for the hero within it. Taking off 0.5 aims at
    // the middle of a step: 41 becomes 0.405, clear of the border at 0.4.
    random.mockReturnValueOnce((chance - 0.5) / 100).mockReturnValueOnce(0.99);
    return getHero();
  });
  expect(drawn.map(({ star }) => star)).toEqual([1, 1, 2, 2, 3, 3, 4, 4, 5, 5]);
  // 0.99 picks icon 20 in each grade, so every grade yields the same hero twice.
  expect(drawn.map(({ icon }) => icon)).toEqual(new Array(10).fill(20));
  const { bagData } = data.run;
  addBag(bagData, drawn);
  // Ten heroes make five entries of two.
  expect(bagData.map(({ id, num }) => [heroOf(id)!.star, num])).toEqual([1, 2, 3, 4, 5].map((star) => [star, 2]));
});
