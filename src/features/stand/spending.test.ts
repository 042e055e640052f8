import { expect, test } from 'vitest';
import { playerOf } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { heroBag } from '../../../practice/heroes';
import { startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroGear } from '../../gamekit/bags/HeroGear';
import type { DataHero } from '../../gamekit/cells/GridData';
import { CailiaoChoosePanel } from '../../gamekit/growth/CailiaoChoosePanel';
import { HeroResetPanel } from '../../gamekit/growth/reset/HeroResetPanel';
import { Alert, type HechengHeroInfo, type ItemInfo, Msg } from '../../uikit/panel';
import { ShuiJingChange } from '../heroes/crystals/ShuiJingChange';
import { ShuiJingUpPanel } from '../heroes/crystals/ShuiJingUpPanel';
import { DianJiangTaiBackPanel } from './DianJiangTaiBackPanel';
import { DianJiangTaiPanel, StandTab } from './DianJiangTaiPanel';
import { DianJiangTaiUpPanel } from './DianJiangTaiUpPanel';
import { RetireRewardPanel } from './RetireRewardPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
type Goods = Record<number, number>;

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_REBORN, ITEM_SHUIJING_UPLEVEL_ID } = ItemConst;
const SOMEBODY_NEW = 201001;

/** What the server's books say. */
function books({ player }: Game) {
  const { items, gold, diamonds } = player;
  const goods: Goods = { ...items, [ITEM_GOLD]: gold, [ITEM_ZUANSHI]: diamonds };
  return { goods, heroes: new Map(heroBag(playerOf('test')).owned.map((hero) => [hero.index, JSON.stringify(hero)])) };
}
type Books = ReturnType<typeof books>;

/** Heroes who were there and are not the same any more, and all goods that came or went. */
const changes = (before: Books, now: Books) => ({
  heroes: [...before.heroes].filter(([index, hero]) => now.heroes.get(index) !== hero).map(([index]) => index),
  goods: Object.fromEntries(
    [...new Set([...Object.keys(before.goods), ...Object.keys(now.goods)])]
      .map((id) => [id, (now.goods[Number(id)] ?? 0) - (before.goods[Number(id)] ?? 0)] as const)
      .filter(([, difference]) => difference),
  ),
});

const sum = (shown: readonly unknown[], price: Goods) => {
  const goods: Goods = {};
  const all = (shown as readonly ItemInfo[])
    .filter(({ mainType }) => mainType)
    .map(({ id, cnt }) => [id, cnt] as const);
  for (const [id, count] of [...all, ...Object.entries(price).map(([id, count]) => [Number(id), -count] as const)]) {
    goods[id] = (goods[id] ?? 0) + count;
  }
  return Object.fromEntries(Object.entries(goods).filter(([, count]) => count));
};

const withStars = (star: number) => HeroBag.getActiveHeros().filter((hero) => hero.star === star && !hero.isLock);
const crystalOf = (hero: DataHero) => HeroGear.of(hero)!.equips.get(ItemConst.EQUIP_SUBTYPE_SHUIJIN)!;

/** Two heroes with crystals of the third kind. */
async function crystalWearers(game: Game) {
  const heroes = HeroBag.getActiveHeros().slice(1, 3);
  for (const { id, index } of heroes) {
    Msg.CG_SHUIJING_JIHUO(id, index);
    for (let i = 0; i < 2; i++) Msg.CG_SHUIJING_UPLV_DO(2, id, index);
    Msg.CG_HERO_EQUIP_QUERY(id, index);
  }
  await game.step(200);
  return heroes;
}

/** The player changes his mind while the answer for the first choice is on its way. */
interface Chosen {
  /** Who is spent or changed. */
  heroes: readonly DataHero[];
  /** What is shown to come back, when all answers have come. */
  shown(): readonly unknown[];
  price: Goods;
  /** What does it. */
  button: string;
}

const deeds: Record<string, (game: Game) => Promise<Chosen>> = {
  async 'a synthesis'(game) {
    for (let i = 0; i < 2; i++) await game.join(SOMEBODY_NEW, 5);
    await game.open(DianJiangTaiPanel, (stand) => stand.show(StandTab.PROMOTION));
    connection.late = 300;
    await game.press('camps.item2', 'camps.item1');
    await game.step(1000);
    const { ui } = DianJiangTaiUpPanel.instance;
    const targets = ui.list.items as readonly HechengHeroInfo[];
    ui.list.scrollToItem(targets.findIndex(({ heroSimple: { id, star } }) => id === SOMEBODY_NEW && star === 6));
    await game.press(`list[${targets.findIndex(({ heroSimple: { id } }) => id === SOMEBODY_NEW)}].cell`);
    await game.press('slots[2].cell');
    const [other] = CailiaoChoosePanel.instance.ui.list.items as readonly DataHero[];
    await game.press('CailiaoChoosePanel.list[0].bg', 'btnSure');
    const copies = HeroBag.getActiveHerosByID(SOMEBODY_NEW);
    return { heroes: [...copies, other], shown: () => [], price: {}, button: 'boxPanel.btnUp' };
  },
  async 'a rebirth'(game) {
    await game.open(DianJiangTaiPanel, (stand) => stand.show(StandTab.BACK));
    connection.late = 300;
    const [first, second] = withStars(7);
    const page = DianJiangTaiBackPanel.instance;
    page.select(first);
    page.select(second);
    return {
      heroes: [second],
      shown: () => page.ui.list.items,
      price: { [ITEM_REBORN]: 2 },
      button: 'boxPanel.btnBack',
    };
  },
  async 'a farewell'() {
    connection.late = 300;
    const [first, ...others] = withStars(5);
    const dialog = RetireRewardPanel.instance;
    dialog.show([first, others[0]]);
    dialog.show(others.slice(0, 3));
    return { heroes: others.slice(0, 3), shown: () => dialog.ui.items.items, price: {}, button: 'btnSure' };
  },
  async 'a new beginning'() {
    connection.late = 300;
    const [, first, second] = HeroBag.getActiveHeros();
    const dialog = HeroResetPanel.instance;
    dialog.shuijingResetQuery(first);
    dialog.show(second);
    return {
      heroes: [second],
      shown: () => dialog.ui.items.items,
      price: { [ITEM_ZUANSHI]: 100 },
      button: 'HeroResetPanel.btnReset',
    };
  },
  async 'a new crystal'(game) {
    const [first, second] = await crystalWearers(game);
    connection.late = 300;
    const dialog = HeroResetPanel.instance;
    dialog.shuijingResetQuery(first);
    dialog.shuijingResetQuery(second);
    return {
      heroes: [second],
      shown: () => dialog.ui.items.items,
      price: { [ITEM_ZUANSHI]: 50 },
      button: 'HeroResetPanel.btnReset',
    };
  },
  async 'a better crystal'(game) {
    const [first, second] = await crystalWearers(game);
    connection.late = 300;
    const dialog = ShuiJingUpPanel.instance;
    dialog.show(crystalOf(first), first);
    dialog.show(crystalOf(second), second);
    const price = { [ITEM_GOLD]: 30_000, [ITEM_SHUIJING_UPLEVEL_ID]: 60, [ITEM_ZUANSHI]: 90 };
    return { heroes: [second], shown: () => [], price, button: 'ShuiJingUpPanel.btnUp' };
  },
  async 'a roll of a crystal'(game) {
    const [first, second] = await crystalWearers(game);
    connection.late = 300;
    const dialog = ShuiJingChange.instance;
    dialog.show(crystalOf(first), first);
    dialog.show(crystalOf(second), second);
    const price = { [ITEM_GOLD]: 9000, [ITEM_SHUIJING_UPLEVEL_ID]: 15 };
    return { heroes: [], shown: () => [], price, button: 'ShuiJingChange.btnTrans' };
  },
};

test.each(Object.keys(deeds))('%s happens once, to those who are shown, at the price that is shown', async (name) => {
  const game = await startGame({ player: { diamonds: 9000, gold: 9_000_000 } });
  const { heroes, shown, price, button } = await deeds[name](game);
  await game.step(1500);
  const before = books(game);
  const expected = { heroes: heroes.map(({ index }) => index).sort((a, b) => a - b), goods: sum(shown(), price) };
  await game.pressAtOnce(button, button);
  while (Alert.instance.inStage()) {
    await game.step(300);
    await game.pressAtOnce('Alert.btnConfirm', 'Alert.btnConfirm');
  }
  await game.step(3000);
  const now = changes(before, books(game));
  expect({ ...now, heroes: now.heroes.sort((a, b) => a - b) }).toEqual(expected);
  // Nothing waits for an answer any more.
  await game.step(7500);
  expect(game.text()).not.toContain('服务器没有回应');
});
