/*
 * Checks the token event from its rules up to the whole panel. The first two tests feed tier
 * states and points to the pass helpers without a game. The others start a game against the
 * practice server, press through the tabs and compare texts, sent messages and what the player
 * owns.
 */
import { expect, test } from 'vitest';
import { connection, playerOf } from '../../../../practice/frame/server';
import { STORM_TOKEN } from '../../../../practice/items/money';
import { Deed, deed } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { Combat } from '../../../data/Combat';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { lookOfLevel } from '../../../gamekit/pass/passRules';
import { GAP, ROW, trackBeside } from '../../../gamekit/pass/track';
import { stagesReached } from '../../../gamekit/widgets/stages';
import { PanelManager } from '../../../uikit/panel';
import { ThemeJHSPanel } from './ThemeJHSPanel';
import { ThemeTokenPanel } from './ThemeTokenPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
/**
 * Entries of game.sent hold the message name first and its arguments after it, so a query reads as
 * name, event id, type. The order of sending is kept.
 */
const asked = (game: Game, name: string) => game.sent.filter(([message]) => message === name);

// The columns are the tier's state, then the deed expected without the pass and with it. State 2
// is where they differ: unlock against claim.
test.each([
  ['ahead', 0, 'wait', 'wait'],
  ['reached', 1, 'claim', 'claim'],
  ['half taken', 2, 'unlock', 'claim'],
  ['taken', 3, undefined, undefined],
])('a tier that is %s: without the pass, and with it', (_, state, without, owned) => {
  // isReady is worked out by the same rule as in the panel's showTrack, so the two must change
  // together.
  const look = (isBought: boolean) =>
    lookOfLevel({ state, isBought, isReady: state === 1 || (state === 2 && isBought), waits: true }).deed;
  expect([look(false), look(true)]).toEqual([without, owned]);
});

// The last column counts steps between tiers, starting at the first one. With 150 points, half of
// the way from 100 to 200 is filled, which gives 0.5; with 200, the second and third tiers are
// both reached, which gives 2.
test.each([
  ['below the first tier', 50, 0],
  ['at the first', 100, 0],
  ['halfway to the second', 150, 0.5],
  ['two tiers that need the same', 200, 2],
  ['above the last', 900, 3],
])('the track is filled %s', (_, points, steps) => {
  const needs = [100, 200, 200, 800];
  const reached = stagesReached(needs, points);
  const filled = needs.map((_need, place) => {
    const { from, filledTo } = trackBeside(place, needs.length, reached);
    return filledTo - from;
  });
  // One step is a row and its gap. Rows draw separate parts of the track, so only their sum must
  // match, and toBeCloseTo allows for rounding.
  expect(filled.reduce((sum, part) => sum + part, 0)).toBeCloseTo(steps * (ROW + GAP));
});

test('tiers are earned by playing, and whoever buys the pass late takes the other half of each, once', async () => {
  const game = await startGame({ player: { items: { [ItemConst.ITEM_DJQ]: 200 } } });
  const player = playerOf('test');
  deed(player, Deed.FIGHT, 3, Combat.CAMPAIGN);
  deed(player, Deed.SWEEP, 2);
  deed(player, Deed.HERO_LEVEL, 5);
  await game.press('btnMore', 'activity208', 'tabs.item1');
  // Row 0 is pressed four times because ready tasks are sorted to the top, so the next one moves
  // up after a claim.
  for (let i = 0; i < 4; i++) {
    await game.press('tasks[0].claim.take');
    RewardCommonPanel.instance.close();
  }
  expect(game.text('txtCount')).toBe('120');
  await game.press('tabs.item0', 'levels[0].claim.take');
  RewardCommonPanel.instance.close();
  // The free half is taken and the pass is not bought, so the button now leads to the offer.
  expect(game.text('levels[0].claim')).toBe('前往');
  await game.press('levels[1].claim.take');
  expect(game.text()).toContain('风云令不足');

  // Read before the purchase, so the sum checked at the end, 1385, covers the purchase and the six
  // tiers together.
  const before = game.player.diamonds;
  await game.press('levels[0].claim.take', 'ThemeJHSPanel.buy.press', 'btnConfirm');
  RewardCommonPanel.instance.close();
  expect(game.text('ThemeJHSPanel')).toContain('已购买');
  ThemeJHSPanel.instance.close();
  // 120 tokens and 500 that come with the pass open six tiers.
  for (let i = 0; i < 6; i++) {
    // The row is scrolled into view and given a moment to settle before it is pressed by its
    // index.
    ThemeTokenPanel.instance.ui.levels.scrollToItem(i);
    await game.step(50);
    await game.press(`levels[${i}].claim.take`);
    RewardCommonPanel.instance.close();
    expect(game.text(`levels[${i}].claim`)).toBe('已领取');
  }
  expect(game.player.diamonds - before).toBe(980 + 55 + 60 + 65 + 70 + 75 + 80);
  // Claiming tiers spends no tokens: 120 earned and 500 from the pass are all still there.
  expect(game.player.items[STORM_TOKEN]).toBe(620);
  expect(game.faults()).toEqual([]);
});

test('after a quick change of tabs only the tasks of the last one are shown and taken', async () => {
  const game = await startGame();
  await game.open(ThemeTokenPanel, Panel.THEME_TOKEN);
  // Answers are held back long enough for the second tab to be pressed while the first is still
  // unanswered.
  connection.late = 600;
  await game.press('tabs.item1', 'tabs.item2');
  await game.step(3000);
  expect(ThemeTokenPanel.instance.ui.tabs.selected).toBe(2);
  expect(game.text('tasks')).toContain('累计登录5天');
  await game.press('tabs.item1');
  await game.step(3000);
  await game.press('tasks[0].claim.take');
  // The third entry of the message is the type. Daily tasks are page 1, so 2 is expected, and
  // exactly one claim may have gone out.
  expect(asked(game, 'CG_THEMETOKEN_TASK_GET').map(([, , type]) => type)).toEqual([2]);
});

test('the offer of the pass asks by itself which event runs, and whether it was bought', async () => {
  const game = await startGame();
  await game.open(ThemeJHSPanel, Panel.THEME_TOKEN_PURCHASE);
  expect(asked(game, 'CG_YUNYING_GROUP_LIST').at(-1)).toEqual(['CG_YUNYING_GROUP_LIST', Panel.THEME_TOKEN]);
  const [first, second] = asked(game, 'CG_THEMETOKEN_QUERY');
  // Two queries go out in this order: type 1 for the rewards, then type 4 for the offer.
  expect([first[2], second[2]]).toEqual([1, 4]);
  expect(game.text('ThemeJHSPanel')).toContain('￥98');
  expect(game.faults()).toEqual([]);
});

// The 209 id has no tab of its own and must land on the rewards, tab 0.
test('its tabs open by their own numbers', async () => {
  const game = await startGame();
  for (const [id, tab] of [
    [Panel.THEME_TOKEN_DAILY, 1],
    [Panel.THEME_TOKEN_WEEKLY, 2],
    [Panel.THEME_TOKEN_209, 0],
  ] as const) {
    await game.open(ThemeTokenPanel, () => PanelManager.open(id));
    await game.step(200);
    expect(ThemeTokenPanel.instance.ui.tabs.selected).toBe(tab);
    expect(game.faults()).toEqual([]);
  }
});
