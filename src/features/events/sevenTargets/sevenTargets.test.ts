/*
 * Plays the seven day targets against the practice server, from an unfinished target to the end of
 * the event. Days pass through day.next, and sevenTargets.finish completes targets without playing
 * them. The tests follow what a player sees: the lead to another panel, the points, the chosen day
 * and the last chest.
 */
import { expect, test } from 'vitest';
import { sevenTargets } from '../../../../practice/events/opening/sevenTargets';
import { connection } from '../../../../practice/frame/server';
import { day } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { ZhengZhanPanel } from '../../campaign/page/ZhengZhanPanel';
import { SeventargetPanel } from './SeventargetPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const open = (game: Game) => game.open(SeventargetPanel, Panel.SEVEN_DAY_TARGETS);
/**
 * Closes the dialog of rewards after the press, so that the next press reaches the panel again.
 */
const take = async (game: Game, path: string) => {
  await game.press(path);
  RewardCommonPanel.instance.close();
};

test('targets move by what the player does, lead to where it is done, and bring points', async () => {
  const game = await startGame({ player: { lv: 60, diamonds: 1000 } });
  await open(game);
  expect(game.faults()).toEqual([]);
  await game.press('tabs.item1');
  expect(game.text('aims[0]')).toContain('0/1');
  // The target is at 0/1, so its button leads to the campaign and closes this panel instead of
  // claiming.
  await game.press('aims[0].claim.take');
  expect([SeventargetPanel.instance.inStage(), ZhengZhanPanel.instance.inStage()]).toEqual([false, true]);
  await game.press('btnFightBoss', 'btnQuick', 'btnFight', 'btnBack');

  await open(game);
  await game.press('tabs.item1');
  // Takes the first count out of each row: one victory fills the target of 1 and moves the target
  // of 3 to 1/3.
  expect([game.text('aims[0]'), game.text('aims[1]')].map((text) => /\d\/\d/.exec(text)?.[0])).toEqual(['1/1', '1/3']);
  await take(game, 'aims[0].claim.take');
  // The target that was first stands third once it is taken, as taken ones go behind the others.
  expect([game.text('txtPoints'), game.text('aims[2]')]).toEqual(['10', expect.stringContaining('已领取')]);

  await game.press('tabs.item3');
  expect(game.faults()).toEqual([]);
  await take(game, 'packs[0].buy.press');
  // Of 1000 diamonds 810 are left, so 190 have gone.
  expect(game.player.diamonds).toBe(810);
  expect(game.text('packs[0]')).toContain('已购买');
});

test('whoever looks at another day stays there when something is taken, also on a slow line', async () => {
  const game = await startGame();
  day.next();
  sevenTargets.finish();
  await open(game);
  // It is the second day and index 2 is the third, which must still be closed.
  await game.press('days[2]');
  expect(game.text()).toContain('第3天开放');
  connection.late = 300;
  await game.press('days[0]');
  await game.step(2000);
  const list = () => game.text('aims');
  expect(list()).toContain('累计登录1天');
  await game.pressAtOnce('aims[0].claim.take');
  // Looks after every 100 ms and not just at the end, so that even a brief jump to the list of
  // today is caught.
  for (let ms = 0; ms < 2000; ms += 100) {
    await game.step(100);
    expect(list()).toContain('累计登录1天');
  }
  RewardCommonPanel.instance.close();
  expect([game.text('txtPoints'), list()]).toEqual(['10', expect.stringContaining('已领取')]);
  expect(SeventargetPanel.instance.ui.days.map(({ selected }) => selected).indexOf(true)).toBe(0);
});

test('after seven days the fifth chest opens, and then the event is over', async () => {
  const game = await startGame({ player: { diamonds: 0 } });
  // Starts at 1, so six days pass and the seventh is reached.
  for (let passed = 1; passed < 7; passed++) day.next();
  sevenTargets.finish();
  await open(game);
  for (const place of [0, 1, 2, 3, 4, 5, 6]) {
    await game.press(`days[${place}]`);
    for (const tab of [0, 1, 2]) {
      await game.press(`tabs.item${tab}`);
      // The word for a taken reward contains the word for taking one, so both are checked. Claimed
      // targets move back, and the loop can go on with row 0 until nothing there is ready.
      while (game.text('aims[0]').includes('领取') && !game.text('aims[0]').includes('已领取')) {
        await take(game, 'aims[0].claim.take');
      }
    }
  }
  // Read after the targets are claimed, so that the 500 come from the chest alone.
  const before = game.player.diamonds;
  await take(game, 'score.boxes[4]');
  expect(game.player.diamonds).toBe(before + 500);
  SeventargetPanel.instance.close();
  day.next();
  await game.step(100);
  // On the eighth day the button of the event is gone, and looking for it throws.
  expect(() => game.control(`activity${Panel.SEVEN_DAY_TARGETS}`)).toThrow('There is no');
});
