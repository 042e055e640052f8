/*
 * Checks the envelope rules on plain values first, then plays the panels against the practice
 * server. The later tests start a game, make the player a guild member and press named controls;
 * what they compare is the player's goods, the messages sent and what the panels show.
 * withEnvelopes() gives most of them the same start, with known amounts of gold and diamonds.
 */
import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { turn } from '../../../../practice/frame/switches';
import { guild } from '../../../../practice/guild';
import { split } from '../../../../practice/guild/envelopes';
import { guildOf } from '../../../../practice/guild/guild';
import { startGame } from '../../../../test/game';
import { set } from '../../../engine/set';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { UnionRedbagInfo } from '../../../net/records';
import { FamilyPanel } from '../hall/FamilyPanel';
import { bestOf, inGrabOrder, offerInFront, sendButton } from './envelopeRules';
import { FRedEnvelopePanel } from './FRedEnvelopePanel';
import { NewRedBagPanel } from './NewRedBagPanel';
import { RedEnvelopeDescPanel } from './RedEnvelopeDescPanel';

const envelope = (id: number, state: number, redBagType = 1) => set(new UnionRedbagInfo(), { id, state, redBagType });

test('envelopes that can be grabbed stand first, then the better ones, each of them once', () => {
  const all = [
    envelope(5, 1),
    envelope(7, 0),
    envelope(8, 0),
    envelope(2, 2, 9),
    envelope(3, 1),
    envelope(4, 1, 2),
    envelope(5, 1),
  ];
  // 7 and 8 have state 0 and drop out. Of those with state 1, type 2 puts 4 ahead, then 3 and 5
  // follow by id. 2 comes last despite its type 9, because state counts before type.
  expect(inGrabOrder(all).map(({ id }) => id)).toEqual([4, 3, 5, 2]);
});

// Of two equal shares the earlier index wins. Shares of nothing but zero count like an empty list.
test.each([
  [[3, 9, 9, 1], 1],
  [[0, 0], -1],
  [[], -1],
])('of the shares %j the best one is number %i', (shares, best) => {
  expect(bestOf(shares.map((getItemCnt) => ({ getItemCnt })))).toBe(best);
});

// State 3 has no case of its own and falls through to the last return. State 5 depends on isFree:
// a free envelope can still be sent, the other kind is grey and reads as sent.
test.each([
  // state, free: label, disabled, grey
  [0, false, '', true, false],
  [1, false, '', false, false],
  [2, false, '已发送', true, false],
  [4, false, '已发送', false, true],
  [5, false, '已发送', false, true],
  [3, false, '已发送', false, false],
  [0, true, '发红包', true, false],
  [1, true, '发红包', false, false],
  [5, true, '发红包', false, false],
  [2, true, '已发送', true, false],
  [4, true, '已发送', false, true],
])('in state %i, free %s, the button reads "%s"', (state, isFree, label, isDisabled, isGrey) => {
  expect(sendButton(state, isFree)).toEqual({ label, isDisabled, isGrey });
});

test('whoever turns the offers three times sees the first one again', () => {
  expect([0, 1, 2].map(offerInFront)).toEqual([1, 2, 0]);
});

test('the shares of an envelope add up to its amount, and each holds something', () => {
  // 10 among 10 and 1 among 1 are the tightest cases, where nobody can get more than 1. The larger
  // amounts show whether rounding loses or adds anything.
  for (const [amount, count] of [
    [10, 10],
    [200, 8],
    [1, 1],
    [300_000, 6],
  ]) {
    // Stands in for the random source at its lowest, in between, and just below 1.
    for (const luck of [0, 0.3, 0.999]) {
      const shares = split(amount, count, () => luck);
      expect([shares.length, shares.reduce((sum, share) => sum + share, 0)]).toEqual([count, amount]);
      expect(Math.min(...shares)).toBeGreaterThan(0);
    }
  }
});

async function withEnvelopes(tab = 0) {
  // Gold starts at 0 and diamonds at 100, so the tests can tell from the amounts alone that an
  // envelope has paid.
  const game = await startGame({ player: { gold: 0, diamonds: 100, items: {} } });
  guild.member();
  await game.step(100);
  await game.open(FRedEnvelopePanel, (panel) => panel.show(tab));
  return game;
}

test('an envelope gives its share once', async () => {
  const game = await withEnvelopes();
  await game.press('grabList[1]');
  // Copies the number as it is after the first grab; the last comparison would show a second
  // payment.
  const { gold } = game.player;
  expect(gold).toBeGreaterThan(0);
  // The total behind the slash is 300,000, shortened to 30万.
  expect(game.text('txtOwn')).toMatch(/\/30万$/);
  expect(game.text('RedEnvelopeDescPanel.list')).toContain('test');
  // A taken envelope has state 2 and is sorted behind the three that can still be grabbed, so it
  // is now at index 3.
  await game.press('RedEnvelopeDescPanel.btnClose', 'grabList[3].btnLook');
  expect(game.player.gold).toBe(gold);
  expect(game.faults()).toEqual([]);
});

test('an envelope that others have emptied meanwhile is not offered again', async () => {
  const game = await withEnvelopes();
  const { all } = guildOf(playerOf('test')).kept.envelopes as { all: { shares: number[] }[] };
  // Setting the length empties the practice server's own arrays in place; a new array here would
  // not reach the server.
  for (const { shares } of all) shares.length = 0;
  await game.press('grabList[0]', 'RedEnvelopeDescPanel.btnClose');
  const states = (FRedEnvelopePanel.instance.ui.grabList.items as UnionRedbagInfo[]).map(({ state }) => state);
  // The emptied envelope has moved to the end with state 2, although the player got nothing from
  // it.
  expect(states).toEqual([1, 1, 1, 2]);
});

test('the hall has no dot any more once all envelopes were taken', async () => {
  const game = await startGame();
  guild.member();
  await game.open(FamilyPanel, (hall) => hall.show());
  const { dot } = FamilyPanel.instance.ui.btnRedBag;
  expect(dot.visible).toBe(true);
  await game.press('btnRedBag');
  const { grabList } = FRedEnvelopePanel.instance.ui;
  const isLeft = () => (grabList.items as readonly UnionRedbagInfo[]).some(({ state }) => state === 1);
  // Taking the front envelope moves another to index 0, so the same press serves until none has
  // state 1. The loop relies on that change of state to end.
  while (isLeft()) await game.press('grabList[0]', 'RedEnvelopeDescPanel.btnClose');
  await game.press('btnClose');
  expect(dot.visible).toBe(false);
});

test('new envelopes shake until they are taken, one after another', async () => {
  const game = await withEnvelopes(2);
  const notice = () => NewRedBagPanel.instance.inStage();
  // Two gifts in a row put two envelopes in the queue of the notice.
  turn('envelopes.gift', '');
  turn('envelopes.gift', '');
  await game.step(500);
  expect(notice()).toBe(true);
  await game.press('icon');
  expect(RedEnvelopeDescPanel.instance.inStage()).toBe(true);
  expect(game.player.diamonds).toBeGreaterThan(100);
  // The press has removed the first envelope, and the second has ten seconds from then on. After
  // 9500 ms it is still there; another 1000 ms take it past 10,000.
  await game.step(9500);
  expect(notice()).toBe(true);
  await game.step(1000);
  expect(notice()).toBe(false);
});

test('a member sends an envelope once a day, and the others hear of it', async () => {
  const game = await withEnvelopes(2);
  // Two presses at once must lead to a single message, which the count below checks.
  await game.pressAtOnce('sendList[0].btnSend', 'sendList[0].btnSend');
  await game.step(300);
  expect(game.sent.filter(([name]) => name === 'CG_UNION_REDBAG_SEND_DO')).toHaveLength(1);
  expect(game.player.items[109]).toBe(20);
  expect(FRedEnvelopePanel.instance.ui.sendList.rowOf(0)?.btnSend.label).toBe('已发送');
  // The sender gets the notice of his own envelope too.
  expect(NewRedBagPanel.instance.inStage()).toBe(true);
});

test('pages of two lists that cross each other show every envelope once', async () => {
  const game = await withEnvelopes();
  // Sends a page of the list straight from the server's side; isEnd is 0 while more pages are to
  // follow.
  const tell = (isEnd: number, ...ids: number[]) =>
    playerOf('test').send.GC_UNION_REDBAG_QUERY({ isEnd, redbags: ids.map((id) => ({ id, state: 1 })) });
  tell(0, 11, 12);
  // The gift arrives between two pages, and then the list begins again with 11 and 12 before 13
  // ends it. Pages simply appended would show 11 and 12 twice.
  turn('envelopes.gift', '');
  tell(0, 11, 12);
  tell(1, 13);
  await game.step(500);
  const ids = (FRedEnvelopePanel.instance.ui.grabList.items as UnionRedbagInfo[]).map(({ id }) => id);
  // A Set keeps the first of equal ids, so the two arrays differ as soon as one id is repeated.
  expect(ids).toEqual([...new Set(ids)]);
});

test('a tycoon pays for the offer in front, and it is sold', async () => {
  const game = await withEnvelopes(1);
  await game.give({ 830: 400 });
  expect(game.text('txtAmount')).toBe('1500');
  await game.press('btnRight');
  await game.step(300);
  // One turn to the right changes the amount from 1500 to 5000, so the purchase below must be for
  // this second offer.
  expect(game.text('txtAmount')).toBe('5000');
  await game.press('buy.press', 'btnConfirm');
  expect(game.sent).toContainEqual(['CG_BUY_CHECK', 7302]);
  RewardCommonPanel.instance.close();
  await game.step(500);
  expect(FRedEnvelopePanel.instance.ui.bought.visible).toBe(true);
  // Back at the first offer the buy control returns, since being sold belongs to the one offer and
  // not to the whole tab.
  await game.press('btnLeft');
  expect(FRedEnvelopePanel.instance.ui.buy.visible).toBe(true);
  expect(game.faults()).toEqual([]);
});
