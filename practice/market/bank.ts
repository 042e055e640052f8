// Vouchers of three countries, whose prices change by the hour.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { answer, give, now, type Player, playersHere, seconds, state, switches, take } from '../kit';
import { holds } from '../privileges/held';

const ROOM = 50;
const ROOM_OF_CARD = 30;
const COUNTRIES = [1, 2, 3];
const SEEN = 6;
const { ITEM_GOLD } = ItemConst;

const bank = state('bank', () => ({
  /** The country that the player looks at. */
  country: 1,
  /** Hours that have passed on purpose. */
  ahead: 0,
  /** What the player has of each, and what one has cost. */
  held: COUNTRIES.map(() => ({ count: 0, price: 0 })),
}));

export const market = switches('bank', {
  closed: { about: 'The bank is closed', value: false },
  prices: {
    about: 'An hour passes: prices of vouchers change',
    run() {
      for (const player of playersHere()) {
        bank(player).ahead++;
        show(player, bank(player).country);
      }
    },
  },
});

/** An hour of the day, until midnight. */
const OPENS_AT = 9;
const isOpen = () => !market.closed && new Date(now()).getHours() >= OPENS_AT;

const hourNow = () => Math.floor(seconds() / HOUR);
const marketHour = (player: Player) => hourNow() + bank(player).ahead;

/** Two waves that never meet in the same way again. */
function priceOf(country: number, hour: number) {
  const tide = Math.sin(hour * 0.93 + country * 2.1) * 9000 + Math.sin(hour * 0.41 + country) * 5000;
  return Math.max(1500, Math.round((15_000 + tide) / 100) * 100);
}
const priceNow = (player: Player, country: number) => priceOf(country, marketHour(player));

const stockOf = (player: Player, country: number) => {
  const { count, price } = bank(player).held[country - 1];
  return { countryID: country, avgPrice: price, nowPrice: priceNow(player, country), myGet: count };
};
const inAll = (player: Player) => bank(player).held.reduce((sum, { count }) => sum + count, 0);
const hasCard = (player: Player) => holds(player, Panel.SUPREME_CARD);
const roomOf = (player: Player) => ROOM + (hasCard(player) ? ROOM_OF_CARD : 0);

function show(player: Player, country: number) {
  bank(player).country = country;
  const hour = marketHour(player);
  player.send.GC_STOCK_QUERY({
    country,
    isOpen: Number(isOpen()),
    refreshTime: (hourNow() + 1) * HOUR,
    news: '听说魏国的丝绸供不应求，蜀国的锦缎大丰收，吴国的商船明日靠岸……',
    maxBuy: roomOf(player),
    hasMonthCard: Number(hasCard(player)),
    stocks: COUNTRIES.map((one) => stockOf(player, one)),
    trend: {
      countryID: country,
      priceList: Array.from({ length: SEEN }, (_, i) => priceOf(country, hour - SEEN + 1 + i)),
    },
    openingHours: '每天9点开始，24点关市',
  });
}

answer({
  CG_STOCK_QUERY: show,
  CG_STOCK_BIGYUEKA_TIP_QUERY(player) {
    player.send.GC_STOCK_BIGYUEKA_TIP_QUERY({ panelId: Panel.SUPREME_CARD });
  },
  CG_STOCK_EXCHANGE(player, country, count) {
    const mine = bank(player).held[country - 1];
    if (!mine || !count) return;
    const price = priceNow(player, country);
    if (!isOpen()) player.refuse('当前时间未开市');
    else if (count < 0 && mine.count < -count) player.refuse('拥有数量不足');
    else if (count > 0 && inAll(player) + count > roomOf(player)) player.refuse('已达到仓储上限');
    else if (count < 0 || take(player, { [ITEM_GOLD]: price * count })) {
      if (count < 0) give(player, { [ITEM_GOLD]: price * -count });
      else mine.price = Math.round((mine.price * mine.count + price * count) / (mine.count + count));
      mine.count += count;
      player.send.GC_STOCK_EXCHANGE({ country, stock: stockOf(player, country), total: inAll(player) });
    }
  },
});
