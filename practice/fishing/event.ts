// The lake is open from evening to evening, but for an hour in which the fish are counted.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { fish } from '../items/boxes';
import { itemInfo } from '../items/catalogue';
import { type Goods, gives, type Player, seasons, seconds, state } from '../kit';
import { sendGift } from '../mail';
import { prizes } from '../mail/prizes';
import { hasReached } from '../notices';
import { crowdOf } from '../people/crowd';
import { holds } from '../privileges/held';
import { ranked } from '../rankings/places';

/** An hour of the day. */
export const OPENS_AT = 19;
const OPEN = 23 * HOUR;
/** Seconds until the first bite. */
const FIRST = 12;

export const rewards = prizes([1, 2, 3, 10, 30, 100], (share) => ({
  [ItemConst.ITEM_FISH_SHOP]: 40 * share,
  [ItemConst.ITEM_ZUANSHI]: 30 * share,
  [ItemConst.ITEM_GOLD]: 20_000 * share,
}));

export const fishing = seasons('fishing', {
  about: 'the evening at the lake',
  from: OPENS_AT * HOUR,
  phases: [
    { phase: 'fishes', lasts: OPEN, ends: close, begins: invite },
    { phase: 'rests', lasts: HOUR },
  ],
});
export const isOpen = (player: Player) => fishing(player).phase === 'fishes';

/** On which evening the player was here last; below 0 he does not know the lake yet. */
export const known = state('fishingKnown', () => ({ evening: -1 }));

/** Whoever knows the lake has his rod out from the first minute on. */
function beginning(player: Player) {
  const { lasts, left } = fishing(player);
  return fishing.clock(player) - (known(player).evening < 0 ? 0 : lasts - left);
}

export const evening = fishing.state('fishingEvening', (player) => ({
  /** By item. Of what was stolen, the place is left. */
  basket: {} as Record<number, number>,
  points: 0,
  grabs: 0,
  /** When something bites next. */
  biteAt: beginning(player) + FIRST,
  raidAt: seconds() + PEACE,
  log: [] as { text: string; time: number }[],
}));
/** Until somebody comes for the player's fish. */
export const PEACE = 900;

// What bites

const points = [10, 20, 40, 80, 600];
/** In thousandths, the ordinary ones first; the better rod's are what its page promises. */
const chances = { plain: [420, 260, 200, 110, 10], better: [100, 70, 350, 450, 30] };

export const pointsOf = (item: number) => points[fish.indexOf(item)] ?? 0;
export const hasBetterRod = (player: Player) => holds(player, Panel.FISHING_PRIVILEGE);

export function bite(player: Player) {
  let left = player.random() * 1000;
  const place = chances[hasBetterRod(player) ? 'better' : 'plain'].findIndex((chance) => {
    left -= chance;
    return left < 0;
  });
  return fish.at(place)!;
}

export function add(player: Player, item: number, count: number) {
  const mine = evening(player);
  mine.basket[item] = Math.max(0, (mine.basket[item] ?? 0) + count);
  mine.points = Math.max(0, mine.points + pointsOf(item) * count);
}
/** Seconds until the next bite: for whoever sits there, and for a rod that is left alone. */
export const PATIENCE = { least: 12, more: 16 };
const ALONE = 300;

export const waitForNext = (player: Player) => {
  evening(player).biteAt = seconds() + PATIENCE.least + Math.floor(player.random() * PATIENCE.more);
};

/** What has bitten while nobody looked. */
export function pullOut(player: Player) {
  const due = fishing.clock(player) - evening(player).biteAt;
  const missed = due < 0 ? 0 : 1 + Math.floor(due / ALONE);
  for (let i = 0; i < missed; i++) add(player, bite(player), 1);
  if (missed) waitForNext(player);
}

/** The best first. */
export const basketOf = (player: Player) =>
  fish
    .toReversed()
    .flatMap((item) => (item in evening(player).basket ? [itemInfo(item, evening(player).basket[item])] : []));

// Who has caught most

/** What the best of the others have by the end. */
const MOST = 20_000;

export function board(player: Player) {
  const share = 1 - Math.min(OPEN, fishing(player).left) / OPEN;
  const others = crowdOf(0).map((uuid, i) => ({
    uuid,
    value: 10 * Math.floor((MOST * share * (1 - i / 130) * (0.8 + ((i * 7) % 10) / 50)) / 10) + 10 * (12 - (i % 12)),
  }));
  return ranked(player, others, evening(player).points);
}

// Beginning and end

/** Nobody is called to a lake that he does not know yet. */
export function invite(player: Player) {
  if (!hasReached(player, Panel.FISHING)) return;
  const best = fish.slice(2).map((item) => itemInfo(item, 1));
  player.send.GC_HAPPYFISH_OPEN_TIPS({ items: [...best, ...rewards.tiers[0].items] });
}

function close(player: Player) {
  if (known(player).evening < 0) return;
  pullOut(player);
  const { basket, points: point } = evening(player);
  const { rank } = board(player).own;
  const left: Goods = Object.fromEntries(Object.entries(basket).filter(([, count]) => count > 0));
  if (Object.keys(left).length) sendGift(player, '今日渔获', '渔场已经收竿，这是您鱼篓里的全部渔获。', left);
  rewards.send(player, rank, '渔场排行奖励', '您今日在渔场排名第{1}，这是您的奖励。');
  player.send.GC_HAPPYFISH_FINISH_TIPS({ items: basketOf(player), rank, point });
}

gives(Panel.FISHING, () => [...fish, ItemConst.ITEM_FISH_SHOP]);
