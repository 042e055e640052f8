/*
 * Plays the draw event against the practice server: putting groups aside and taking one, keeping
 * the last ten, and passing into a new cycle. The tests go through the buttons where they can and
 * check the texts, the stands and the heroes owned. Delayed, cut and hand-delivered answers stand
 * for a poor line or a late server.
 */
import { expect, test } from 'vitest';
import { thousandDrawsLeft } from '../../../../practice/events/draws/thousandDraws';
import { playerOf } from '../../../../practice/frame';
import { connection } from '../../../../practice/frame/server';
import { heroBag, personOf } from '../../../../practice/heroes';
import { day } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { deliver } from '../../../net/receive';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { qianchoupanel } from './qianchoupanel';

test('three groups are put aside, and exactly the ten heroes of the one that is taken join the player', async () => {
  const game = await startGame();
  const owned = () => heroBag(playerOf('test')).owned.map(({ id }) => id);
  const before = owned();
  const cards = RewardSuccessPanel.instance;
  await game.open(qianchoupanel, Panel.THOUSAND_DRAWS);
  expect(game.faults()).toEqual([]);

  // On a slow line, other fingers wait until the ten are there.
  connection.late = 300;
  // Three presses may cost just one draw of ten, so 990 must be left, and the cards belong to the
  // group pressed first.
  await game.pressAtOnce('groups[1].btnDraw', 'groups[1].btnDraw', 'groups[0].btnDraw');
  await game.step(3000);
  expect(game.text('txtCount')).toContain('990/1000');
  connection.late = 0;
  await game.press('btnSave', 'btnConfirm');
  // Only the middle stand has lost its unknown figure, which shows that the ten went to the group
  // they were drawn for.
  expect(qianchoupanel.instance.ui.groups.map(({ nobody }) => nobody.visible)).toEqual([true, false, true]);

  for (const group of [0, 2]) {
    await game.step(1000);
    await game.press(`groups[${group}].btnDraw`);
    await game.step(3000);
    await game.press('btnSave', 'btnConfirm');
  }
  expect(cards.inStage()).toBe(false);
  // Drawing and keeping give the player nothing yet; heroes join when a group is taken.
  expect(owned()).toEqual(before);

  // The dialog opens at the first group, and the press on the third card has to change what will
  // be taken.
  await game.press('btnGet', 'choices[2]');
  expect(game.faults()).toEqual([]);
  await game.press('btnGet');
  expect(game.text('txtContent')).toContain('您确定领取该组武将吗');
  await game.press('btnConfirm');
  await game.step(3000);
  // New heroes are added behind the old ones, so cutting off the former length leaves those who
  // have just joined.
  const joined = owned().slice(before.length);
  const seen = game.text('boxCards').split('\n');
  // Lists the names that the card view does not show, so a failure tells which heroes are missing.
  expect(joined.map((id) => personOf(id)!.name).filter((name) => !seen.includes(name))).toEqual([]);
  expect(joined).toHaveLength(10);
  await game.press('btnDrawOK');
  expect(qianchoupanel.instance.ui.groups.map(({ taken }) => taken.visible)).toEqual([false, false, true]);
  expect(game.text('txtCount')).toContain('0/1000');
  expect(qianchoupanel.instance.ui.btnGet.visible).toBe(false);

  // Three days lead into a fresh cycle with all draws back. It is the last one, so the countdown
  // speaks of the end and no longer of a reset.
  for (let passed = 0; passed < 3; passed++) day.next();
  qianchoupanel.instance.present();
  await game.step(200);
  expect(game.text('txtCount')).toContain('1000/1000');
  expect(game.text('txtTime')).toContain('结束倒计时');
});

test('whoever has no draws left and has kept nobody can still keep the last ten', async () => {
  const game = await startGame();
  // Leaves few draws, but enough for the two made below.
  thousandDrawsLeft.few();
  await game.open(qianchoupanel, Panel.THOUSAND_DRAWS);
  const draw = async () => {
    await game.press('groups[0].btnDraw');
    await game.step(3000);
  };
  await draw();
  // They still lie there when the line was gone for a moment, until the player sends them away.
  const seen = game.text('boxCards');
  connection.cut();
  await game.step(5000);
  expect(RewardSuccessPanel.instance.inStage()).toBe(false);
  await game.open(qianchoupanel, Panel.THOUSAND_DRAWS);
  await game.step(3000);
  expect(game.text('boxCards')).toBe(seen);
  // Closing the cards drops the hand, so opening the panel again must not bring them back. Losing
  // the line above did not count as dropping.
  await game.press('btnclose');
  qianchoupanel.instance.close();
  await game.open(qianchoupanel, Panel.THOUSAND_DRAWS);
  await game.step(1000);
  expect(RewardSuccessPanel.instance.inStage()).toBe(false);
  await draw();
  await game.press('btnAgain1');
  expect(game.text('txtCount')).toContain('0/1000');
  expect(qianchoupanel.instance.ui.groups[0].nobody.visible).toBe(false);
  // The group was kept a moment ago, so another draw for it is refused with a message.
  await game.press('groups[0].btnDraw');
  expect(game.text()).toContain('该队列已存满');
});

test('a server that is a moment behind is asked for the next cycle until it tells of it', async () => {
  const game = await startGame();
  await game.open(qianchoupanel, Panel.THOUSAND_DRAWS);
  // A cycle with no time left while the event still has 60: the two differ, so the countdown asks
  // for the next cycle at once. The state with no draws must then give way to the server's own,
  // with 1000.
  deliver('GC_THOUSAND_QUERY', { leftCnt: 0, leftTime: 0, endTime: 60, round: 1, status: 1, groups: [] });
  await game.step(1500);
  expect(game.text('txtCount')).toContain('1000/1000');
});
