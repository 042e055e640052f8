/*
 * Checks the event pages against the practice server: their looks, what they give and charge, the
 * order of packs, and the change of seasons. Many pages share one panel instance, so several tests
 * open one id after another and make sure that nothing of the former remains. Days pass by
 * `day.next()` and shorter times by `game.step`.
 */
import { expect, test } from 'vitest';
import { connection, playerOf } from '../../../practice/frame/server';
import { day } from '../../../practice/kit';
import { Panel, startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { type BasePanel, PanelManager, PremiumGiftInfo, set } from '../../uikit/panel';
import { ActivityIcons } from '../city/main/ActivityIcons';
import { BlessingCardPanel } from './cards/BlessingCardPanel';
import { QMGiftPackPanel } from './ingotPacks/QMGiftPackPanel';
import { QMLoadGiftPanel } from './loginGifts/QMLoadGiftPanel';
import { PremiumGiftPanel, packsInOrder } from './premiumGifts/PremiumGiftPanel';

/**
 * The pages below are listed with an `unknown` instance; this names the two pictures that the test
 * reads from it.
 */
type Page = BasePanel & { ui: { imgTitle: { skin: string }; ground: { skin: string } } };

test('each page of the holidays has a look of its own, also when it comes late', async () => {
  const game = await startGame();
  // Ground and title go into one set, so a picture used twice makes it smaller than expected.
  const looks = new Set<string>();
  const pages: [page: { instance: unknown }, ids: Panel[]][] = [
    [QMLoadGiftPanel, [Panel.EVENT_LOGINS, Panel.EVENT_LOGINS_262, Panel.NATIONAL_DAY_LOGINS]],
    [
      QMGiftPackPanel,
      [
        Panel.INGOT_PACKS,
        Panel.NATIONAL_DAY_PACKS,
        Panel.INGOT_PACKS_3086,
        Panel.INGOT_PACKS_4307,
        Panel.INGOT_PACKS_4407,
      ],
    ],
    [BlessingCardPanel, [Panel.BLESSING_CARD, Panel.MERGE_SEAL, Panel.MERGE_SEAL_3093]],
    [PremiumGiftPanel, [Panel.NATIONAL_DAY_SHOP, Panel.MERGE_GIFTS, Panel.MERGE_GIFTS_3094, Panel.MERGE_GIFTS_3095]],
  ];
  // With answers 300 late, each page opens before its data is there; the 1500 below leave time for
  // it to arrive.
  connection.late = 300;
  for (const [{ instance }, ids] of pages) {
    for (const id of ids) {
      PanelManager.open(id);
      await game.step(1500);
      const { ui } = instance as Page;
      looks.add(ui.ground.skin).add(ui.imgTitle.skin);
      expect(game.faults()).toEqual([]);
    }
  }
  // 15 ids with two pictures each have to give 30 different skins.
  expect(looks.size).toBe(2 * pages.flatMap(([, ids]) => ids).length);
});

test('a gift waits for each day of a carnival, and is taken once', async () => {
  const game = await startGame({ player: { gold: 0 } });
  // The gold adds up over both pages: 10,000 from the first and 8,000 more from the second.
  for (const [page, gold] of [
    [Panel.EVENT_LOGINS, 10_000],
    [Panel.EVENT_LOGINS_262, 18_000],
  ] as const) {
    await game.open(QMLoadGiftPanel, () => PanelManager.open(page));
    await game.press('tasks[0].claim.take');
    RewardCommonPanel.instance.close();
    expect(game.player.gold).toBe(gold);
    // The list now begins with the second day, so the gift just taken no longer stands first.
    expect(game.text('tasks')).toMatch(/^登录第2天/);
    await game.press('EventHost.btnClose');
  }
});

test('a pack for ingots asks first, and is gone when all of it were bought', async () => {
  const game = await startGame({ player: { diamonds: 1000 } });
  await game.open(QMGiftPackPanel, Panel.INGOT_PACKS);
  // Scrolls down first, as the pack to be bought is further down the list.
  QMGiftPackPanel.instance.ui.packs.toBottom();
  await game.press('packs[3].buy.press', 'btnCancel');
  // Cancelling must cost nothing.
  expect(game.player.diamonds).toBe(1000);
  await game.press('packs[3].buy.press', 'btnConfirm');
  // The pack costs 880, which leaves 120 of the 1000.
  expect(game.player.diamonds).toBe(120);
  RewardCommonPanel.instance.close();
  expect(game.text('packs[3]')).toContain('已售罄');
  await game.press('packs[2].buy.press', 'btnConfirm');
  // Confirming another pack with 120 left takes nothing away.
  expect(game.player.diamonds).toBe(120);
});

/**
 * Counts the card's letters in what the practice server has saved for the player, not on the
 * screen.
 */
const letters = () =>
  (playerOf('test').saved.mail as { mails: { title: string }[] }).mails.filter(({ title }) => title === '祝福卡')
    .length;

test('a card gives at once, and then by mail on each of its days', async () => {
  const game = await startGame({ player: { diamonds: 0, items: { [ItemConst.ITEM_DJQ]: 200 } } });
  await game.open(BlessingCardPanel, Panel.BLESSING_CARD);
  expect(game.text('boxCard')).toContain('￥12');
  await game.press('buy.press', 'btnConfirm');
  expect(game.player.diamonds).toBe(360);
  RewardCommonPanel.instance.close();
  expect(game.text('boxCard')).toContain('已购买');
  const mails = [letters()];
  for (let i = 0; i < 7; i++) {
    day.next();
    await game.step(100);
    mails.push(letters());
  }
  // None on the day of the purchase, since the 360 came at once. Then one a day up to five, and
  // the sixth and seventh day add no more.
  expect(mails).toEqual([0, 1, 2, 3, 4, 5, 5, 5]);
});

test('a card is for sale only once the server has told of this very one', async () => {
  const game = await startGame();
  await game.open(BlessingCardPanel, Panel.BLESSING_CARD);
  await game.press('EventHost.btnClose');
  // Slowed down after the first card was shown, so the shared panel still holds that one's data.
  connection.late = 2000;
  PanelManager.open(Panel.MERGE_SEAL);
  await game.step(2500);
  // More than one answer's delay has passed, and the panel still waits instead of showing the
  // former card at ￥12.
  expect(BlessingCardPanel.instance.inStage()).toBe(false);
  await game.step(4000);
  expect(game.text('boxCard')).toContain('￥30');
});

test('what is sold out stands last where servers have merged', () => {
  // `Number(id !== 1)` gives pack 1 a count of 0 and the others 1, so pack 1 is the one sold out.
  const packs = [3, 1, 2].map((id) => set(new PremiumGiftInfo(), { id, cnt: Number(id !== 1) }));
  const order = (page: Panel) => packsInOrder(packs, page).map(({ id }) => id);
  // The merged page moves pack 1 behind 2 and 3; the jubilee shop keeps to the order of ids.
  expect([order(Panel.MERGE_GIFTS_3094), order(Panel.NATIONAL_DAY_SHOP)]).toEqual([
    [2, 3, 1],
    [1, 2, 3],
  ]);
});

test('the free box belongs to the event that the server names', async () => {
  const game = await startGame();
  await game.open(PremiumGiftPanel, Panel.NATIONAL_DAY_SHOP);
  // Sent as if by the server, with an activity id that differs from the panel's, so that the two
  // can't be mixed up unnoticed.
  playerOf('test').send.GC_ABS_ACT_PREMIUM_GIFT_QUERY({
    panelId: Panel.NATIONAL_DAY_SHOP,
    activityId: 777,
    leftTime: 900,
    dailyStatus: 1,
    dailyItems: [{ id: ItemConst.ITEM_ZUANSHI, icon: ItemConst.ITEM_ZUANSHI, cnt: 5 }],
  });
  await game.step(100);
  await game.press('daily');
  // The request has to carry 777, the id from the message.
  expect(game.sent.at(-1)).toEqual(['CG_ABS_ACT_GET', 777, 0, 0, 0]);
});

test('the heroes of four seasons take turns, week by week', async () => {
  const game = await startGame();
  const seasons = [Panel.EVENTS, Panel.EVENTS_3080, Panel.EVENTS_4301, Panel.EVENTS_4401];
  // Yields the seasons that have an icon now; each week must show exactly one.
  const shown = () => seasons.filter((id) => ActivityIcons.getDataByPanel(id));
  const weeks = [shown()];
  for (let i = 1; i <= 21; i++) {
    day.next();
    await game.step(100);
    // Looked at after days 7, 14 and 21, which with the start makes four weeks for four seasons.
    if (i % 7 === 0) weeks.push(shown());
  }
  expect(weeks).toEqual(seasons.map((id) => [id]));
});
