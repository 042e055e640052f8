import { expect, test } from 'vitest';
import { league } from '../../../../practice/arena/league';
import { playerOf } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { Combat } from '../../../data/Combat';
import { set, TheStarsThroneInfo } from '../../../uikit/panel';
import { levelsAfter } from './difficulties';
import { KingDetailPanel } from './KingDetailPanel';
import { KingJJPanel } from './KingJJPanel';
import { KingRecordPanel } from './KingRecordPanel';

test('who is among the best of the league takes a throne, and can see again how', async () => {
  const game = await startGame();
  await game.press('house301', 'btnWz', 'seats[5]', 'btnCombat');
  expect(game.text()).toContain('你的群英联赛排名不够');
  Object.assign(league.stateOf(playerOf('test')), { isRanked: true, jifen: 9000 });

  await game.fight('btnClose', 'seats[5]', 'diffs.item0', 'btnCombat', 'btnQuick', 'btnFight');
  expect(game.text('seats[5].txtName')).toBe('test');
  expect(game.faults()).toEqual([]);
  await game.press('seats[5]', 'btnCombat');
  expect(game.text()).toContain('无法继续挑战已经占领的王座');

  // The guard has no card.
  await game.press('btnRecord', 'scroll[0].head2');
  expect(game.text()).toContain('NPC无法查看信息');
  await game.fight('scroll[0].btnRecord');
  expect([KingJJPanel, KingRecordPanel].map(({ instance }) => instance.inStage())).toEqual([true, true]);
  expect(game.text('scroll[0].txtName1')).toBe('test');
});

test('of two thrones that were asked for the last one is shown, with what belongs to it', async () => {
  const game = await startGame({ url: '?connection.late=300' });
  const seat = (id: number) => set(new TheStarsThroneInfo(), { id, vestId: `throne${id}` });
  await game.open(KingDetailPanel, (dialog) => {
    dialog.show(seat(1));
    dialog.show(seat(2));
  });
  await game.step(1000);
  expect(game.text('txtHtml')).toContain('前10名');
  Object.assign(league.stateOf(playerOf('test')), { isRanked: true, jifen: 9000 });
  KingDetailPanel.instance.present();
  await game.step(1000);
  await game.press('btnCombat');
  expect(game.sent.at(-1)).toEqual(['CG_COMBAT_POS_QUERY', '2|5|throne2', Combat.THRONES]);
});

test.each([
  [10, 20, [11, 15, 20]],
  [18, 20, [19, 20, 20]],
  [20, 20, [20, 20, 20]],
])('a throne of level %i, where %i is the highest', (lv, maxLv, expected) => {
  expect(levelsAfter(lv, maxLv)).toEqual(expected);
});
