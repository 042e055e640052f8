import { expect, test } from 'vitest';
import { luck } from '../../../practice/draws/wishes';
import { palaceLuck } from '../../../practice/events/draws/palace';
import { treasureLuck } from '../../../practice/events/draws/treasures';
import { cat } from '../../../practice/events/draws/wealthRoll';
import { connection } from '../../../practice/frame/server';
import { LUCKY_HAMMER, PALACE_KEY, ROCKET, SNOWBALL } from '../../../practice/items/money';
import { startGame } from '../../../test/game';
import { ItemConst } from '../../data/ItemConst';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { heldCounts } from '../../gamekit/cells/heldCounts';
import { MoneyItem } from '../../gamekit/widgets/MoneyItem';
import { itemOf } from '../../gamekit/widgets/moneySources';
import { numberFix } from '../../uikit/numbers';
import { Panel, PanelManager } from '../../uikit/panel';

type Game = Awaited<ReturnType<typeof startGame>>;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_DRAGON_BALL, ITEM_DRAGON_BALL2, ITEM_XINGYUNSHI } = ItemConst;
const MONEY: readonly number[] = [ITEM_GOLD, ITEM_ZUANSHI];
const TOKENS = [120, ITEM_DRAGON_BALL, ITEM_DRAGON_BALL2, ITEM_XINGYUNSHI, ROCKET, SNOWBALL, LUCKY_HAMMER, PALACE_KEY];

/** What the purses in sight say, and what is really in them. */
function purses() {
  const seen = [...heldCounts].filter((one) => one instanceof MoneyItem && one.isSeen) as MoneyItem[];
  const all = seen.filter((one) => MONEY.includes(itemOf(one.getType())));
  return {
    told: all.map((one) => one.ui.txtMoney.text),
    truth: all.map((one) => numberFix(ItemBag.getCountByID(itemOf(one.getType())))),
  };
}

interface Play {
  page: Panel;
  /** So that it brings money for sure. */
  rig?: () => void;
  press: string[];
  /** In ingots. */
  stake?: number;
  /** Where everybody reads who has won what. */
  log?: string;
  /** In the midst of it. */
  ms: number;
  back?: string;
}
const firstTreasure = () => Object.assign(treasureLuck, { slot: 1 });
const games: Record<string, Play> = {
  'the carp swims': {
    page: Panel.WISHING_POOL,
    rig: () => Object.assign(luck, { slot: 1 }),
    press: ['btnOne.press'],
    log: 'txtRecords',
    ms: 1000,
    back: 'btnBack',
  },
  'the light runs': {
    page: Panel.DRAGON_TREASURE,
    rig: firstTreasure,
    press: ['btnOnce.press'],
    log: 'txtHtml',
    ms: 1000,
  },
  'the pearl races': {
    page: Panel.DRAGON_TREASURE_307,
    rig: () => Object.assign(treasureLuck, { slot: 5 }),
    press: ['btnTen.press'],
    log: 'txtHtml',
    ms: 1000,
  },
  'the wheel turns': {
    page: Panel.DIVINE_CRAFT_DRAW,
    rig: firstTreasure,
    press: ['btnOne.press'],
    log: 'txtWins',
    ms: 1000,
  },
  'digits roll': {
    page: Panel.WEALTH_ROLL,
    rig: () => Object.assign(cat, { amount: 4321 }),
    press: ['btnPlay.press'],
    stake: 100,
    log: 'wins.lines',
    ms: 2000,
  },
  'rockets climb': { page: Panel.FLOWERS, press: ['btnTen.press'], log: 'wins.lines', ms: 2000 },
  'presents are made': { page: Panel.CHRISTMAS, press: ['btnTen.press'], ms: 1000 },
  'a door opens': {
    page: Panel.EVENTS_289,
    rig: () => Object.assign(palaceLuck, { door: 1 }),
    press: ['btnSelect', 'spBox[1].items[0].cell', 'box.btnSelect', 'doors[0]'],
    ms: 0,
  },
  'eggs burst': { page: Panel.HAPPY_EGG, press: ['btnAll.press', 'btnConfirm'], log: 'wins.lines', ms: 500 },
};

const endings: Record<string, (game: Game, play: Play) => Promise<void>> = {
  'it has come to rest': (game) => game.step(9000),
  async 'the player has left'(game, { back = 'EventHost.btnClose' }) {
    await game.press(back);
  },
  async 'another page covers it'(game) {
    PanelManager.open(Panel.RECHARGE);
    await game.step(500);
  },
  async 'the line was lost'(game) {
    connection.cut();
    await game.step(4000);
  },
};

test.each(Object.entries(games))('while %s, neither purse nor log tells the prize, and no longer', async (_, play) => {
  const { page, rig, press, stake = 0, log, ms } = play;
  for (const [name, end] of Object.entries(endings)) {
    const items = Object.fromEntries(TOKENS.map((id) => [id, 20]));
    const game = await startGame({ player: { gold: 0, diamonds: 5000, items } });
    rig?.();
    PanelManager.open(page);
    await game.step(1500);
    const wins = log && game.text(log);
    await game.press(...press);
    await game.step(ms);
    const { told, truth } = purses();
    expect(told).toContain(String(5000 - stake));
    expect(told).not.toEqual(truth);
    expect(log && game.text(log)).toBe(wins);
    await end(game, play);
    expect([name, purses().told]).toEqual([name, purses().truth]);
  }
});
