/*
 * Plays the game in simulated hosts and checks the film panel together with its recorders. The
 * tests press the button, let time pass with `game.step`, and then read the button's text and the
 * calls that the host received.
 */
import { expect, test } from 'vitest';
import { douyin, quickGames } from '../../../../practice/hosts/platforms';
import { playInHost } from '../../../../test/inHost';
import { GameMaskPanel } from './GameMaskPanel';

const [, zu] = quickGames;
const panel = () => GameMaskPanel.instance;
const shown = () => panel().ui.btnVideo.txtDesc.text;

type Game = Awaited<ReturnType<typeof playInHost>>;
/**
 * Compares only the end of the name, so a call is found whatever object it was made on.
 */
const calls = (game: Game, name: string) => game.calls.filter((call) => call.name.endsWith(name));

test('Douyin films until the player ends it, and shares the newest film', async () => {
  const game = await playInHost(douyin);
  expect(shown()).toBe('点击录制');
  // Two rounds show that sharing takes the path of the latest film and not that of the first.
  for (const film of ['film 1', 'film 2']) {
    await game.press('btnVideo');
    await game.step(7000);
    expect(shown()).toBe('0:07');
    await game.press('btnVideo');
    // It is not there yet.
    expect(shown()).not.toBe('点击分享');
    await game.step(1000);
    expect(shown()).toBe('点击分享');
    await game.press('btnVideo');
    expect(calls(game, 'shareAppMessage').at(-1)!.given).toMatchObject([{ extra: { videoPath: film } }]);
    expect(shown()).toBe('点击录制');
  }
});

test('Douyin ends films by itself, and tells of those that are too short', async () => {
  const game = await playInHost(douyin);
  await game.press('btnVideo');
  await game.step(1000);
  await game.press('btnVideo');
  // Douyin reports the short film as an error, so the button is back at the start and one dialog
  // has explained why.
  expect([shown(), calls(game, 'showModal').length]).toEqual(['点击录制', 1]);
  await game.press('btnVideo');
  // This is beyond the 180 seconds that Douyin's recorder is asked for. The panel sets no limit of
  // its own there, so the end comes from the host.
  await game.step(182_000);
  expect(shown()).toBe('点击分享');
});

test('the zu family’s films end after twenty seconds, and need five', async () => {
  const game = await playInHost(zu);
  await game.press('btnVideo');
  expect(shown()).toBe('0:00');
  await game.step(3000);
  await game.press('btnVideo');
  expect(game.text()).toContain('超过5秒的视频才能分享');
  expect(shown()).toBe('点击录制');
  // With a late answer the panel remains in its filming state after the stop, which lets the test
  // see the clock held at the limit.
  game.host.moods.set('wolquatSdk.stopRecordVideo', 'is late');
  await game.press('btnVideo');
  await game.step(22_000);
  // The two calls are the tap after three seconds and the automatic stop at twenty. The ticks
  // after that one add no third.
  expect([shown(), calls(game, 'stopRecordVideo').length]).toEqual(['0:20', 2]);
  await game.step(3000);
  expect(shown()).toBe('点击分享');
  await game.press('btnVideo');
  expect(calls(game, 'shareVideo')).toHaveLength(1);

  // He was impatient: the second answer is about a film that he has shared by now.
  await game.press('btnVideo');
  await game.step(6000);
  // Two taps on stop bring two answers. The first makes the film ready to be shared.
  await game.press('btnVideo');
  await game.step(2000);
  await game.press('btnVideo');
  await game.step(1000);
  await game.press('btnVideo');
  await game.press('btnVideo');
  await game.step(3000);
  // The second answer still carries the number of the older film and is dropped, so the new one
  // films on.
  expect(shown()).toBe('0:03');
});

test.each([
  ['too low a level', { isNewcomer: true }],
  ['no recorder', { moods: { 'wolquatSdk.startRecordVideo': 'is missing' } }],
] as const)('with %s there is no button', async (_, options) => {
  // In both cases `recorderHere` returns nothing, and so `showBtnVideo` does not open the panel.
  await playInHost(zu, options);
  expect(panel().inStage()).toBe(false);
});
