/*
 * Checks the idle fight at two levels: the rules for hit times and looks directly, and the running
 * skirmish through the open campaign page. For the latter, watched() fixes the random numbers,
 * hands the page a line-up as the server would and records who strikes. The final test runs an
 * hour of simulated time to see that nodes and pooled effects do not pile up.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { startGame } from '../../../../test/game';
import { ActionName } from '../../../data/ActionName';
import { clock } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import { sounds } from '../../../engine/sound';
import { stage } from '../../../engine/stage';
import { BattleRole } from '../../../gamekit/fighters/BattleRole';
import { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { HangFightUnitInfo, set } from '../../../uikit/panel';
import { ZhengZhanPanel } from '../page/ZhengZhanPanel';
import { hitLook, hitTimes } from './blows';

// The spies sit on shared objects, the prototype of BattleRole and the clock, and would otherwise
// reach into the next test.
afterEach(() => {
  vi.restoreAllMocks();
});

const event = (name: string, time: number) => ({ name, time });

test('every blow lands, at the marks of its animation or at once', () => {
  const marks = [event('Fly_Start', 100), event('Hit1', 380), event('attack1Hit2', 530)];
  // Times count from the first hit: 380 becomes 0 and 530 becomes 150, while the mark at 100 is no
  // hit.
  expect(hitTimes(marks)).toEqual([0, 150]);
  expect([hitTimes([]), hitTimes([event('Fly_Start', 100)])]).toEqual([[0], [0]]);
});

// A row gives the effect text and the looks expected for hit 0, 1 and so on. Any place that starts
// with "bottom" counts as low, so "bottom2" does too.
test.each([
  ['a look for each hit', 'slash;burst,bottom', ['slash', 'burst low']],
  ['an empty one takes the one before', 'slash;;burst,bottom2;', ['slash', 'slash', 'burst low', 'burst low']],
  ['more hits than looks', 'slash,middle', ['slash', 'slash']],
  ['what stands in for none', '', ['ready', 'ready']],
])('hits look as the server says: %s', (_, hitEffect, shown) => {
  const looks = shown.map((_, hit) => hitLook({ hitEffect, readyEffect: 'ready' }, hit));
  expect(looks.map(({ effect, isLow }) => (isLow ? `${effect} low` : effect))).toEqual(shown);
});

const unit = (body: number, fireType = 1) =>
  set(new HangFightUnitInfo(), {
    body: String(body),
    fireType,
    hitEffect: 'slash_fire',
    flyEffect: 'ball_fire',
    height: 300,
    weight: 150,
  });

/** Frames of a slow page. */
function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) stage.tick(50, clock.now + 50);
}

async function watched(attackers: HangFightUnitInfo[], monsters: HangFightUnitInfo[], chance: number) {
  const game = await startGame();
  const page = await game.open(ZhengZhanPanel);
  const struck: string[] = [];
  // Kept before the spy replaces it, so that the figures still play their animations while the
  // strikes are recorded.
  const play = BattleRole.prototype.play;
  vi.spyOn(BattleRole.prototype, 'play').mockImplementation(function (this: BattleRole, action, ...how) {
    if (action === ActionName.ATTACT1) struck.push(this.bodyID);
    play.call(this, action, ...how);
  });
  // The chance decides about falls: 0.5 is above the limit of 0.3 and nobody falls, whereas 0.1
  // makes the next blow of a hero fell its target.
  vi.spyOn(clock, 'random').mockReturnValue(chance);
  page.GC_BATTLE_HANG_FIGHT({ attackers, monsters });
  await game.step(2500);
  return { game, page, struck };
}

const [first, second, far, foe] = [201001, 201002, 202001, 301002];

test('everybody strikes in turn, and whoever has fallen leaves something and rises again', async () => {
  const { game, page, struck } = await watched([unit(first), unit(far, 8)], [unit(foe)], 0.5);
  await game.step(11_000);
  // Slots go round as 0, 1, 3, since the empty ones are skipped.
  expect(struck.slice(0, 6)).toEqual([first, far, foe, first, far, foe].map(String));

  struck.length = 0;
  vi.spyOn(clock, 'random').mockReturnValue(0.1);
  // Monsters face left, so the one figure with a negative scaleX is the foe.
  const fallen = page.ui.boxRole.children.find(({ scaleX }) => scaleX < 0) as BattleRole;
  for (let i = 0; i < 100 && !fallen.isDead; i++) await game.step(100);
  expect(fallen.isDead).toBe(true);
  struck.length = 0;
  // He lies for 3000 ms and the next blow comes 600 ms after he has risen. Even with the 100 ms
  // steps above, 3300 falls between the two: he is up, and nobody has struck yet.
  await game.step(3300);
  expect([fallen.isDead, struck]).toEqual([false, []]);
  // After a fall it begins anew.
  await game.step(1000);
  expect(struck).toEqual([String(first)]);
});

test('blows are heard until something lies over them', async () => {
  const { game } = await watched([set(unit(first), { hitSound: [100] })], [unit(foe)], 0.5);
  // Reading empties the list of played sounds, so each call counts what has come since the last
  // one.
  const blows = () => sounds.played.splice(0).filter(({ url }) => url.includes('skill/100')).length;
  await game.step(6000);
  expect(blows()).toBeGreaterThan(0);
  await game.press('btnMap');
  // Throws away what was heard before the map lay over the fight.
  blows();
  await game.step(6000);
  expect(blows()).toBe(0);
});

// The last column counts the figures in the field: heroes without a foe still stand there, but
// foes without heroes are not shown at all.
test.each([
  ['nobody to fight with', [unit(first), unit(second)], [], 2],
  ['nobody at all', [], [unit(foe)], 0],
])('with %s the page goes on', async (_, attackers, monsters, seen) => {
  const { game, page, struck } = await watched(attackers, monsters, 0.5);
  await game.step(5000);
  expect([page.ui.boxRole.children.length, struck]).toEqual([seen, []]);
});

/**
 * The node itself counts as one, on top of all that is below it.
 */
const countNodes = (node: Node): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);
const pooled = () => [...MagicEffect.pool.values()].reduce((sum, free) => sum + free.length, 0);

test('an hour of fighting leaves nothing behind, and it ends when another page covers it', async () => {
  const game = await startGame();
  const page = await game.open(ZhengZhanPanel);
  await game.step(5000);
  // Takes the highest count within the span, sampled once a second, because the number of nodes
  // goes up and down with the effects. Effects waiting in the pool are added at the end, so a
  // growing pool is noticed as well.
  const most = (ms: number) => {
    let nodes = 0;
    for (let passed = 0; passed < ms; passed += 1000) {
      pass(1000);
      nodes = Math.max(nodes, countNodes(stage));
    }
    return nodes + pooled();
  };
  const before = most(300_000);
  // Fifty minutes between two samples of five; only the passing of time matters here.
  most(3_000_000);
  expect(most(300_000)).toBeLessThanOrEqual(before + 2);
  await game.press('btnBag');
  expect(page.ui.boxRole.children).toEqual([]);
});
