/*
 * Plays the races through the game's own panels against the practice server. Deeds such as
 * payments change the standings on the server, and a panel sees them when it asks again, which the
 * tests bring about by switching tabs or opening it. They cover passing others, late answers, the
 * hint of the festival race, the mail at its end and a very long board.
 */
import { expect, test } from 'vitest';
import { connection, playerOf } from '../../../../practice/frame/server';
import { Deed, day, deed } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { set } from '../../../engine/set';
import { deliver } from '../../../net/receive';
import { OpenActRankInfo } from '../../../net/records';
import { MailPanel } from '../../mail/MailPanel';
import { OpenActChargeEverydayPanel } from './OpenActChargeEverydayPanel';
import { OpenActRankRewardPanel } from './OpenActRankRewardPanel';
import { OpenActZLBPPanel } from './OpenActZLBPPanel';
import { OpenActZLBPPanel1 } from './OpenActZLBPPanel1';
import { QunXiongRank } from './QunXiongRank';

const me = () => playerOf('test');

test('whoever pays passes others on the daily board, and begins at nothing the next day', async () => {
  const game = await startGame();
  const open = () => game.open(OpenActChargeEverydayPanel, Panel.RECHARGE_RANKING);
  await open();
  // The faults are spread into the compared array, so a single fault makes it longer than the
  // expected one and fails the test.
  expect([game.text('race.ranks.own'), ...game.faults()]).toEqual([expect.stringContaining('未上榜')]);
  deed(me(), Deed.PAYMENT, 648);
  await game.press('tabs.item1');
  expect(game.faults()).toEqual([]);
  const { list } = OpenActChargeEverydayPanel.instance.ui.race.ranks;
  const rankOfOwn = () => Number(game.text('race.ranks.own.place.number'));
  const before = rankOfOwn();
  expect(game.text('race.ranks.own')).toContain('648');
  // Places count from 1 and rows from 0, so the player's own row is before - 1 and the one just
  // ahead is before - 2. For place 5 that is row 3, which holds place 4.
  list.scrollToItem(before - 2);
  await game.step(500);
  const [name] = game.text(`race.ranks.list[${before - 2}].txtName`).split('\n');

  deed(me(), Deed.PAYMENT, 3000);
  // Going to the other tab and back makes the panel ask again; the payment alone does not change
  // what is on screen.
  await game.press('tabs.item0', 'tabs.item1');
  expect(rankOfOwn()).toBeLessThan(before);
  const names = list.items.map((one) => (one as { role?: { name: string } }).role?.name);
  // A higher index is a lower place, so whoever was just ahead has to stand behind the player now.
  expect(names.indexOf(name)).toBeGreaterThan(names.indexOf('test'));

  day.next();
  await game.press('tabs.item0', 'tabs.item1');
  // The own row must say that the player is unranked and end in a separate 0, which a sum such as
  // 3000 would not match.
  expect(game.text('race.ranks.own')).toMatch(/未上榜[\s\S]*\b0$/);
  await game.press('btnClose');
  await game.open(OpenActZLBPPanel1, Panel.POINTS_RANKING);
  expect(game.faults()).toEqual([]);
});

test('an answer for the tab that was left changes nothing on the other', async () => {
  const game = await startGame();
  deed(me(), Deed.PAYMENT, 648);
  await game.open(OpenActChargeEverydayPanel, Panel.RECHARGE_RANKING);
  await game.press('tabs.item1');
  const shown = game.text('race.ranks.own');
  // From here on answers come late, and pressAtOnce does not wait for them, so both questions are
  // under way together.
  connection.late = 300;
  await game.pressAtOnce('tabs.item0');
  await game.pressAtOnce('tabs.item1');
  // Long enough for both late answers to arrive before the text is compared.
  await game.step(2000);
  expect(game.text('race.ranks.own')).toBe(shown);
});

test('a festival race is not taken for the offer that it names, and pays when it ends', async () => {
  const game = await startGame();
  deed(me(), Deed.PAYMENT, 648);
  await game.open(OpenActZLBPPanel, Panel.FESTIVAL_RANKING);
  expect(game.faults()).toEqual([]);
  expect(game.text('race.ranks.own')).toContain('648');
  const hint = '18元特惠礼包助力上榜';
  await game.press('btnRank');
  // The class [^] matches line breaks too, so the hint may stand on a later line of the row.
  expect(game.text('race.ranks.list[0]')).toMatch(new RegExp(`虚位以待[^]*${hint}`));
  OpenActRankRewardPanel.instance.close();
  // Other festivals have no such pack.
  deliver('GC_OPENACT_CHONGBANG_QUERY', {
    ranks: [set(new OpenActRankInfo(), { rank: 1 })],
    rewards: [],
    ownRank: new OpenActRankInfo(),
    leftTime: 100,
    panelId: Panel.FESTIVAL_SHOP_3774,
    groupId: Panel.FESTIVAL_3770,
    valueText: '',
  });
  // The delivered answer belongs to another festival group, so the same dialog must now leave the
  // hint out.
  await game.press('btnRank');
  expect(game.text('race.ranks.list[0]')).not.toContain(hint);
  OpenActRankRewardPanel.instance.close();

  for (let passed = 0; passed < 7; passed++) day.next();
  await game.open(MailPanel);
  const { mails } = me().saved.mail as { mails: { title: string }[] };
  // The row is found by the place of the mail in the saved list, which holds as long as the panel
  // shows mails in that order.
  await game.press(`listPanel[${mails.findIndex(({ title }) => title === '节日排行奖励')}]`);
  expect(game.text('txtLetterTitle')).toBe('节日排行奖励');
});

test('a hundred thousand places open as one does, and the last can be seen', async () => {
  // The address asks the practice server for the long board.
  const game = await startGame({ url: '?races.long=true' });
  await game.open(QunXiongRank, Panel.OPENING_RANKING);
  expect(game.faults()).toEqual([]);
  const { list } = QunXiongRank.instance.ui.race.ranks;
  expect(list.items).toHaveLength(100_000);
  // The list holds 100,000 items but may have fewer than twenty children, so rows must be reused
  // and not made for every place.
  expect(list.content.children.length).toBeLessThan(20);
  list.toBottom();
  await game.step(300);
  expect(game.text('race.ranks.list[99999]')).toContain('虚位以待');
});
