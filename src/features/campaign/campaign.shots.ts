/*
 * Puts the campaign's panels into the states that screenshots are taken of. The entries go through
 * the panels' shared instances: each opens what it needs and gives it a fixed time to settle.
 * Where the ordinary state would not show the case, a message handler is called directly with
 * made-up data, as if the server had spoken.
 */
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { BattleExtraRewardInfo, ItemInfo, Panel, PanelManager, set } from '../../uikit/panel';
import { hold, opened, passed, shots } from '../../uikit/shots';
import { ZZHasRewardPanel } from './income/ZZHasRewardPanel';
import { ZzHangPanel } from './income/ZzHangPanel';
import { ZhengZhanPanel } from './page/ZhengZhanPanel';
import { ZzDropPanel } from './page/ZzDropPanel';
import { ZzSdPanel } from './sweep/ZzSdPanel';
import { ZzSdRewardPanel } from './sweep/ZzSdRewardPanel';

async function campaign() {
  await opened(ZhengZhanPanel.instance, () => PanelManager.open(Panel.CAMPAIGN), 6500);
  hold();
}

/** At the end of a chapter, with a hero who waits to be fetched, and a chest that can hold no more. */
async function chapterDone() {
  const page = ZhengZhanPanel.instance;
  await opened(page, () => PanelManager.open(Panel.CAMPAIGN), 5000);
  const [hero] = HeroBag.getActiveHeros();
  const promise = { state: 0, needBattleID: 25, extraHero: [hero.source], extraItem: [], descID: 0 };
  // The present campaign is spread first, so the fields after it win and the rest stays as it was.
  // The two hang times add up to 43,200, which is also the maxTime of chestFull below.
  page.GC_BATTLE_QUERY({
    ...page.campaign,
    battleId: 20,
    maxBattleId: 21,
    chapter: '2',
    mapId: 2,
    hangTime: 43_000,
    hangLeftTime: 200,
    xushang: 320,
    extraRewards: [set(new BattleExtraRewardInfo(), promise)],
  });
  await passed(4000);
  hold();
}

/**
 * Whatever has no ItemInfo as its source becomes an empty array, which flatMap drops. A bag with
 * fewer items than asked for simply gives a shorter list.
 */
const someItems = (count: number) =>
  [...ItemBag.datas.values()].flatMap(({ source }) => (source instanceof ItemInfo ? source : [])).slice(0, count);

shots({
  campaign,
  chapterDone,
  async idleIncome() {
    await opened(ZhengZhanPanel.instance, (page) => page.open(), 1000);
    await opened(ZzHangPanel.instance, (panel) => panel.show('02:00:07'), 1500);
  },
  sweep: () => opened(ZzSdPanel.instance, (panel) => panel.open(), 800),
  sweepRewards: () => opened(ZzSdRewardPanel.instance, (panel) => panel.show(), 1800),
  async stageDrops() {
    await opened(ZhengZhanPanel.instance, (page) => page.open(), 500);
    await opened(ZzDropPanel.instance, (panel) => panel.show(ZzDropPanel.DROP), 500);
  },
  chestFull: () =>
    opened(
      ZZHasRewardPanel.instance,
      (panel) => panel.GC_BATTLE_HANG_TIME_SPILL({ time: 43_100, maxTime: 43_200, items: someItems(9) }),
      500,
    ),
});
