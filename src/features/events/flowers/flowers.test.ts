/*
 * Plays the fireworks event against the practice server: letting off rockets, claiming points, and
 * the ranking with its mail. Rockets in flight are counted as children added to the page, so each
 * check compares with the number at rest. Game time moves only by explicit steps.
 */
import { expect, test } from 'vitest';
import { rockets } from '../../../../practice/events/holidays/rockets';
import { connection } from '../../../../practice/frame/server';
import { ROCKET } from '../../../../practice/items/money';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { MailPanel } from '../../mail/MailPanel';
import { hostOf } from '../host/hosts';
import { YDRankPanel } from '../races/YDRankPanel';
import { NDPresentflowersPanel } from './NDPresentflowersPanel';

/**
 * Starts a game with that many rockets and opens the page. The count is read anew at each call.
 */
const start = async (count: number) => {
  const game = await startGame({ player: { items: { [ROCKET]: count } } });
  const page = await game.open(NDPresentflowersPanel, Panel.FLOWERS);
  const inSky = () => page.ui.children.length;
  return { game, inSky };
};

test('granted rockets fly and bring their prizes, and refused ones stay on the ground', async () => {
  const { game, inSky } = await start(11);
  const quiet = inSky();
  const gains = RewardCommonPanel.instance;
  expect(game.faults()).toEqual([]);
  // A late answer leaves all three presses under way before the server has granted anything.
  connection.late = 300;
  await game.pressAtOnce('btnTen.press', 'btnOnce.press', 'btnTen.press');
  await game.step(1200);
  // One order of ten was granted: 11 - 10 = 1 rocket is left, one firework flies, and the prizes
  // still wait for it to end.
  expect([inSky(), gains.inStage(), game.player.items[ROCKET]]).toEqual([quiet + 1, false, 1]);
  await game.step(4500);
  expect([inSky(), gains.inStage(), gains.ui.panel.items.length]).toEqual([quiet, true, 10]);
  gains.close();
  connection.late = 0;

  // Ten cost more than the one rocket left, so a message appears and nothing flies.
  await game.press('btnTen.press');
  expect([game.text(), inSky()]).toEqual([expect.stringContaining('道具不足'), quiet]);
  // The answer to something else is no fireworks.
  await game.press('boxes.boxes[0]');
  await game.step(500);
  expect([inSky(), gains.inStage(), game.text('boxes.txtPoints')]).toEqual([quiet, true, '100']);
});

// Forty rounds of ten use up all 400 rockets. At 10 points each that makes the 4000 expected in
// the first row.
test('whoever lets off most fireworks stands above the others, and is paid by mail', async () => {
  const { game } = await start(400);
  for (let i = 0; i < 40; i++) {
    await game.press('btnTen.press');
    await game.step(4200);
    RewardCommonPanel.instance.close();
  }
  const { ui } = await game.open(YDRankPanel, Panel.FLOWER_RANKING);
  expect([game.text('race.ranks.list[0]'), ...game.faults()]).toEqual([expect.stringMatching(/test\n.*燃放值：4000/s)]);
  expect(ui.race.ranks.list.items.length).toBe(50);
  await game.press('btnRewards');
  expect(game.faults()).toEqual([]);
  await game.press('btnClose');
  // Ending the event empties the player's own rank, and the reward comes by mail.
  rockets.end();
  await game.step(200);
  expect(game.text('race.ranks.own')).toContain('未上榜');
  hostOf(Panel.EVENTS_410).close();
  await game.open(MailPanel);
  await game.press('listPanel[0]');
  expect(game.text('txtLetterTitle')).toBe('礼花排行奖励');
});
