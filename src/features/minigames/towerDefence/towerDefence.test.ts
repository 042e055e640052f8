/*
 * Plays the tower defence through its page, with buttons and a finger, and checks the siege, the
 * stored fields, the texts and the music. open enters the game with the given fields in storage;
 * defend then recruits, carries heroes to the field and lets time pass until isWon is set. Where
 * only the end of a level matters, a test sets isWon itself and gives the page time to notice. The
 * siege is read anew from the page after each change of level.
 */
import { expect, test } from 'vitest';
import { isHeard, tap } from '../../../../test/screen';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { sounds } from '../../../engine/sound';
import { stage } from '../../../engine/stage';
import { storage } from '../../../engine/storage';
import { Global } from '../../../uikit/panel';
import { bestPlaces } from './rules/defendWell';
import { POOL, PRICE } from './rules/siege';
import { TowerDefencePanel } from './TowerDefencePanel';

type Game = Awaited<ReturnType<typeof enterBy>>;
const page = () => TowerDefencePanel.instance;
const stored = (field: string) => Number(storage.get(`Grid____${field}`));

async function open(kept: Record<string, number> = {}, lang = 'cn') {
  const game = await enterBy(`?smallGame=5&lang=${lang}`, () => {
    for (const [field, value] of Object.entries(kept)) storage.set(`Grid____${field}`, String(value));
  });
  await pageSeen(page());
  return game;
}

/** A finger carries whoever stands in one place to another one. */
function carry(from: number, to: number) {
  // Both numbers are indices into places: the pool comes first, then the field. placeOf answers in
  // lengths of the map, and the pointer needs those of the stage.
  const { levelControl } = page().game;
  const [start, goal] = [from, to].map((place) => {
    const { x, y } = levelControl!.placeOf(place);
    return page().ui.box_map.toStage(x, y);
  });
  // Pressed 40 above the feet, on the body, but let go exactly at the goal, because a drop looks
  // for the nearest free place around that point.
  stage.pointer.press(start.x, start.y - 40);
  stage.pointer.move(goal.x, goal.y);
  stage.pointer.release(goal.x, goal.y);
}

/** Recruits and places until the level is over. */
async function defend(game: Game) {
  const { siege } = page().game;
  while (siege!.isWon === undefined) {
    if (siege!.copper >= PRICE && isHeard('btn_recruit')) await game.press('btn_recruit');
    // slice makes a copy, so carrying somebody away does not disturb the round, and i is still his
    // place in the pool.
    siege!.places.slice(0, POOL).forEach((hero, i) => {
      // Looked up again for each hero, since the one before may just have taken a place.
      // bestPlaces counts the places of the field from 0, so its 2 is place 6 of the siege.
      const free = bestPlaces(siege!.level.map).find((place) => !siege!.places[POOL + place]);
      if (hero && free !== undefined) carry(i, POOL + free);
    });
    await game.step(500);
  }
  // The page needs a while after the end before its buttons can be pressed.
  await game.step(1500);
  return siege!.isWon;
}

test('a finger wins three levels, loses one without heroes and wins it the next time, also after the page was left', async () => {
  const game = await open();
  expect(game.text()).toContain('花15铜币');
  // Nobody comes before the first hero stands on the field.
  await game.step(30_000);
  // The siege returns before it counts a step as long as it waits, so 0 shows that nothing moved
  // at all.
  expect(page().game.siege!.step).toBe(0);
  for (const level of [1, 2, 3]) {
    expect(stored('CurLevelVal')).toBe(level);
    expect(await defend(game)).toBe(true);
    await game.press('btn_next_level');
  }
  expect([stored('CurLevelVal'), stored('Guide_1'), stored('Guide_2')]).toEqual([4, 1, 1]);
  // Everybody recruited stays in the pool, where nobody fights. The level can still be lost,
  // because this one does not wait for a hero on the field: a siege that waits would stand still
  // for good.
  while (page().game.siege!.copper >= PRICE) await game.press('btn_recruit');
  await until('the loss', () => page().game.siege!.isWon === false, 200_000);
  await game.step(1500);
  // A loss offers no way on and leaves the stored level as it was.
  expect([isHeard('btn_next_level'), stored('CurLevelVal')]).toEqual([false, 4]);
  await game.press('btn_home');
  expect(game.text()).toContain('第4关');

  // Read before the game is opened again; these five fields are all that is handed to the second
  // visit.
  const kept = Object.fromEntries(
    ['VERSION', 'CurLevelVal', 'MoneyVal', 'Guide_1', 'Guide_2'].map((f) => [f, stored(f)]),
  );
  const later = await open(kept);
  expect(page().game.siege!.level.id).toBe(4);
  expect(await defend(later)).toBe(true);
});

test('all texts have room in English, and its music ends with it', async () => {
  // 19 is the last level but one: the first win below still leads on, and the second one is the
  // win of everything.
  const game = await open({ VERSION: 1, CurLevelVal: 19, Guide_1: 1, Guide_2: 1 }, 'en');
  // The looping sound that began last, or undefined if there was none.
  const music = () => sounds.played.filter(({ loop }) => loop).at(-1)?.url;
  expect(music()).toContain('miniGame/bg2');
  for (const button of ['btn_info', 'btn_info_close', 'btn_buff', 'btn_buff_close', 'btn_recruit']) {
    await game.press(button);
    expect(game.faults()).toEqual([]);
  }
  for (const isAll of [false, true]) {
    page().game.siege!.isWon = true;
    await game.step(1500);
    expect([game.text().includes('Every stage is won!'), game.faults()]).toEqual([isAll, []]);
    // After the last level there is no next one to press for.
    if (isAll) break;
    await game.press('btn_next_level');
  }
  await game.press('btn_home');
  expect([game.faults(), music()]).toEqual([[], expect.stringContaining('miniGame/bg1')]);
  Global.XYX_DELAYTIME = 1;
  await until('the way out', () => isHeard('btnSkip'));
  await game.press('btnSkip');
  await cityReached();
  expect(music()).not.toContain('miniGame');
});

test('nobody stays on the finger: neither when it lets go anywhere, nor when the level ends', async () => {
  const game = await open();
  await game.press('btn_recruit');
  const { siege, levelControl } = page().game;
  // The pool was empty, so the first recruit has place 0.
  const [hero] = siege!.places;
  const place = levelControl!.placeOf(0);
  // Only presses and moves. toBe asks for the very same hero object, and letting go is left to the
  // caller.
  const lift = (x: number, y: number) => {
    const start = page().ui.box_map.toStage(place.x, place.y - 40);
    stage.pointer.press(start.x, start.y);
    expect(siege!.held).toBe(hero);
    stage.pointer.move(x, y);
  };
  lift(20, 90);
  stage.pointer.cancel();
  // He kept his place while he was carried, so going back means only that held is empty again.
  expect([siege!.held, siege!.places[0]]).toEqual([undefined, hero]);
  lift(20, 90);
  // The finger is still down here, so the end of the level has to free him by itself.
  siege!.isWon = false;
  await game.step(1500);
  expect([siege!.held, siege!.places[0]]).toEqual([undefined, hero]);
});

test('two presses on the way to the next level begin it once', async () => {
  const game = await open();
  page().game.siege!.isWon = true;
  await game.step(1500);
  // Both presses come before any time passes. Were each of them to count, the level would be 3.
  tap('btn_next_level', 'btn_next_level');
  await game.step(1000);
  expect([page().game.siege!.level.id, stored('CurLevelVal')]).toEqual([2, 2]);
});
