// Red envelopes: members send them to their guild, and each other member grabs one share.
import { HOUR, MINUTE } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import type { UnionRedbagInfo, UnionRedbagNormalInfo, UnionRedbagTypeInfo } from '../../src/net/records';
import {
  day,
  type Given,
  type Goods,
  give,
  inPieces,
  itemInfo,
  meanwhile,
  type Player,
  playersHere,
  reward,
  seconds,
  state,
  switches,
  take,
} from '../kit';
import { product, sells } from '../purchases';
import { listOf } from '../role';
import { guildDot } from './dots';
import { answerMembers, guildTime, madeUpMates, ofGuild, playersIn } from './guild';
import { personOf } from './membership';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_UNION_COIN } = ItemConst;
const CAN_GRAB = 1;
const GRABBED = 2;
const Sending = { READY: 1, SENT: 2, BOUGHT: 4 } as const;
const MOST_KEPT = 20;
/** One byte holds their numbers. */
const LAST_ID = 120;
const PAGE = 5;

interface Envelope {
  id: number;
  kind: number;
  sender: string;
  item: number;
  amount: number;
  /** Those that nobody has taken yet. */
  shares: number[];
  count: number;
  taken: { uuid: string; share: number; time: number }[];
}

/** Each gets something, and together they are the whole. */
export function split(amount: number, count: number, random: () => number): number[] {
  const cuts = Array.from({ length: count - 1 }, () => Math.floor(random() * (amount - count + 1))).sort(
    (a, b) => a - b,
  );
  return [...cuts, amount - count].map((cut, i) => cut - (cuts[i - 1] ?? 0) + 1);
}

/** Members have sent these before anybody real came. */
const first: readonly (readonly [kind: number, item: number, amount: number, count: number])[] = [
  [1, ITEM_ZUANSHI, 200, 8],
  [2, ITEM_GOLD, 300_000, 6],
  [1, ITEM_GOLD, 100_000, 5],
  [5, ITEM_ZUANSHI, 500, 10],
];
const kept = ofGuild('envelopes', (player) => ({
  next: first.length + 1,
  all: madeUpMates(player)
    .slice(0, first.length)
    .map(({ uuid }, i) => envelopeOf(player, i + 1, uuid, ...first[i])),
}));
const purchases = state('envelopes', () => ({ bought: [] as number[] }));
/** Whoever was away for longer finds an envelope in its place, and nobody calls him to it. */
const NEWS = MINUTE;
/** Somebody else is in the mood for one. */
const others = meanwhile('guildEnvelopes', {
  every: 8 * HOUR,
  most: 4,
  season: guildTime,
  happens(player, at) {
    const sender = player.oneOf(madeUpMates(player));
    const kind = player.oneOf(normal)!;
    if (!sender) return;
    const envelope = put(player, sender.uuid, 1 + normal.indexOf(kind), kind.item, kind.amount, kind.count);
    if (at + NEWS > seconds()) tell(player, envelope);
  },
});
function envelopes(player: Player) {
  others(player);
  return kept(player);
}
/** What the player has sent today, besides what tycoons pay for. */
const sending = day.state('envelopesToday', () => ({ sent: [] as number[] }));

/** Some of the others are faster. */
function envelopeOf(
  player: Player,
  id: number,
  sender: string,
  kind: number,
  item: number,
  amount: number,
  count: number,
): Envelope {
  const random = () => player.random();
  const shares = split(amount, count, random);
  const others = madeUpMates(player).filter(({ uuid }) => uuid !== sender);
  const fast = others.slice(0, Math.min(3, count - 1));
  const taken = fast.map(({ uuid }, i) => ({ uuid, share: shares.pop()!, time: seconds() - 60 + i }));
  return { id, kind, sender, item, amount, shares, count, taken };
}

const hasGrabbed = (player: Player, { taken }: Envelope) => taken.some(({ uuid }) => uuid === player.account);

const infoOf = (player: Player, one: Envelope): Given<UnionRedbagInfo> => ({
  id: one.id,
  redBagType: one.kind,
  roleBase: personOf(player, one.sender),
  redBagItem: itemInfo(one.item, one.amount),
  state: hasGrabbed(player, one) || !one.shares.length ? GRABBED : CAN_GRAB,
});

function put(player: Player, sender: string, kind: number, item: number, amount: number, count: number) {
  const mine = envelopes(player);
  const one = envelopeOf(player, mine.next, sender, kind, item, amount, count);
  mine.next = (mine.next % LAST_ID) + 1;
  mine.all = [...mine.all, one].slice(-MOST_KEPT);
  return one;
}
function tell(player: Player, envelope: Envelope) {
  for (const one of playersIn(player)) one.send.GC_UNION_REDBAG_NEW({ redbag: infoOf(one, envelope) });
}
const post = (...about: Parameters<typeof put>) => tell(about[0], put(...about));

guildDot('redBagDot', (player) => envelopes(player).all.some((one) => infoOf(player, one).state === CAN_GRAB));

switches('envelopes', {
  gift: {
    about: 'A member of the guild sends a red envelope',
    run() {
      for (const player of playersHere()) {
        const [sender] = madeUpMates(player);
        if (sender) post(player, sender.uuid, 1, ITEM_ZUANSHI, 188, 6);
      }
    },
  },
});

// What players can send

interface Kind {
  name: string;
  desc: string;
  item: number;
  amount: number;
  count: number;
  /** What the sender gets. */
  thanks: Goods;
  price?: Goods;
}
const normal: readonly Kind[] = [
  {
    name: '每日红包',
    desc: '每天一份心意',
    item: ITEM_GOLD,
    amount: 100_000,
    count: 5,
    thanks: { [ITEM_UNION_COIN]: 20 },
  },
  {
    name: '银两红包',
    desc: '大家发财',
    item: ITEM_GOLD,
    amount: 1_000_000,
    count: 10,
    thanks: { [ITEM_UNION_COIN]: 50 },
    price: { [ITEM_ZUANSHI]: 100 },
  },
  {
    name: '聚宝红包',
    desc: '有福同享',
    item: ITEM_ZUANSHI,
    amount: 300,
    count: 10,
    thanks: { [ITEM_UNION_COIN]: 100 },
    price: { [ITEM_ZUANSHI]: 300 },
  },
  {
    name: '豪华红包',
    desc: '见者有份',
    item: ITEM_ZUANSHI,
    amount: 800,
    count: 15,
    thanks: { [ITEM_UNION_COIN]: 300 },
    price: { [ITEM_ZUANSHI]: 800 },
  },
];
const tycoon: readonly (Kind & { cost: number; vipExp: number })[] = [
  {
    name: '土豪福利红包',
    desc: '日行一善',
    item: ITEM_ZUANSHI,
    amount: 500,
    count: 10,
    thanks: { [ITEM_UNION_COIN]: 500 },
    cost: 30,
    vipExp: 300,
  },
  {
    name: '土豪高级红包',
    desc: '乐善好施',
    item: ITEM_ZUANSHI,
    amount: 1500,
    count: 15,
    thanks: { [ITEM_UNION_COIN]: 1500, [ITEM_GOLD]: 500_000 },
    cost: 98,
    vipExp: 980,
  },
  {
    name: '土豪至尊红包',
    desc: '财大气粗',
    item: ITEM_ZUANSHI,
    amount: 5000,
    count: 20,
    thanks: { [ITEM_UNION_COIN]: 5000, [ITEM_GOLD]: 2_000_000 },
    cost: 328,
    vipExp: 3280,
  },
];
const FIRST_PRODUCT = 7300;

const typeOf = (kind: Kind, id: number, sending: number): Given<UnionRedbagTypeInfo> => ({
  sendRedID: id,
  name: kind.name,
  desc: kind.desc,
  sendItem: listOf(kind.thanks),
  redItem: itemInfo(kind.item, kind.amount),
  totalRedCnt: kind.count,
  state: sending,
});

const normalOf = (player: Player, kind: Kind, i: number): Given<UnionRedbagNormalInfo> => ({
  redBag: typeOf(kind, i + 1, sending(player).sent.includes(i + 1) ? Sending.SENT : Sending.READY),
  needItem: listOf(kind.price ?? {}),
});

const offersOf = (player: Player) =>
  tycoon.map((kind, i) => ({
    redBag: {
      ...typeOf(kind, i + 1, purchases(player).bought.includes(i) ? Sending.BOUGHT : Sending.READY),
      vipExp: kind.vipExp,
    },
    buyItem: product(FIRST_PRODUCT + i, kind.cost, kind.name),
  }));
const sendOffers = (player: Player) => player.send.GC_UNION_REDBAG_SEND_QUERY({ redbags: offersOf(player) });

sells((player) =>
  tycoon.map((kind, i) => ({
    item: product(FIRST_PRODUCT + i, kind.cost, kind.name),
    bought() {
      purchases(player).bought.push(i);
      reward(player, kind.thanks);
      post(player, player.account, 5 + i, kind.item, kind.amount, kind.count);
      sendOffers(player);
    },
  })),
);

answerMembers({
  CG_UNION_REDBAG_QUERY(player) {
    const all = envelopes(player).all.map((one) => infoOf(player, one));
    inPieces(all, (redbags, _isFirst, isEnd) => player.send.GC_UNION_REDBAG_QUERY({ redbags, isEnd }), PAGE);
  },
  /** Whoever looks into an envelope for the first time grabs a share. */
  CG_UNION_REDBAG_CHECK(player, id) {
    const one = envelopes(player).all.find((envelope) => envelope.id === id);
    if (!one) {
      player.refuse('红包已过期');
      return;
    }
    if (!hasGrabbed(player, one) && one.shares.length) {
      const share = one.shares.pop()!;
      one.taken.push({ uuid: player.account, share, time: seconds() });
      give(player, { [one.item]: share });
      player.send.GC_UNION_REDBAG_GET({ redbagId: id });
    }
    player.send.GC_UNION_REDBAG_CHECK({
      redbag: infoOf(player, one),
      counts: {
        getItemCnt: one.taken.find(({ uuid }) => uuid === player.account)?.share ?? 0,
        totalRedCnt: one.count,
        isGetRedCnt: one.taken.length,
        totalItemCnt: one.amount,
        isGetItemCnt: one.taken.reduce((sum, { share }) => sum + share, 0),
      },
      getters: one.taken.map(({ uuid, share, time }) => ({
        roleBase: personOf(player, uuid),
        getItemCnt: share,
        time,
      })),
    });
  },
  CG_UNION_REDBAG_SEND_TUHAO_QUERY: sendOffers,
  CG_UNION_REDBAG_SEND_NORMAL_QUERY: (player) =>
    player.send.GC_UNION_REDBAG_SEND_NORMAL_QUERY({ redbags: normal.map((kind, i) => normalOf(player, kind, i)) }),
  CG_UNION_REDBAG_SEND_DO(player, id) {
    const kind = normal[id - 1];
    const { sent } = sending(player);
    if (!kind || sent.includes(id)) {
      player.refuse('今日已发送');
      return;
    }
    if (!take(player, kind.price ?? {})) return;
    sent.push(id);
    reward(player, kind.thanks);
    player.send.GC_UNION_REDBAG_SEND_DO({ sendRedId: id, state: Sending.SENT });
    post(player, player.account, id, kind.item, kind.amount, kind.count);
  },
});
