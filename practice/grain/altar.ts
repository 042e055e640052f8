// The offerings at both altars.
import { ItemConst } from '../../src/data/ItemConst';
import { answer, type Goods, give, itemInfo, type Player, take } from '../kit';
import { CAP, given, progressOf, steps } from './blessings';
import { GRAIN } from './kinds';
import { tellRivers } from './tell';

const { ITEM_GOLD, ITEM_ZUANSHI } = ItemConst;
/**
 * The keys also decide which altars exist, since isAltar looks them up here. Each list runs
 * parallel to steps, so the third name belongs to the step at 1000.
 */
const names: Readonly<Record<number, readonly string[]>> = {
  1: ['减伤', '丰收', '加航'],
  2: ['增伤', '厚利', '加战'],
};
const OFFERINGS = 6;

interface Offering {
  name: string;
  goods: Goods;
  grain: number;
  counts: number;
}
/**
 * The id in a request is the place in this list, counted from 1. Each offering holds one kind of
 * goods, because sendAltar reads only the first entry.
 */
const offerings: readonly Offering[] = [
  { name: '清酒', goods: { [ITEM_GOLD]: 20_000 }, grain: 2, counts: 20 },
  { name: '三牲', goods: { [ITEM_GOLD]: 120_000 }, grain: 8, counts: 60 },
  { name: '金樽', goods: { [ITEM_ZUANSHI]: 50 }, grain: 20, counts: 200 },
];

function sendAltar(player: Player, altar: number) {
  player.send.GC_CAOYUN_JITAN_QUERY({
    tab: altar,
    altars: offerings.map(({ name, goods, grain }, i) => {
      const [[item, count]] = Object.entries(goods);
      const info = itemInfo(Number(item), count);
      return { id: i + 1, icon: i + 1, name, item: info, back: itemInfo(GRAIN, grain) };
    }),
    buffs: steps.map((cnt, i) => ({ cnt, name: names[altar]?.[i], icon: i + 1 })),
    progress: progressOf(player, altar),
    maxProgress: CAP,
    leftCnt: OFFERINGS - given(player).made,
  });
}

const isAltar = (altar: number) => altar in names;

answer({
  CG_CAOYUN_JITAN_QUERY(player, altar) {
    if (isAltar(altar)) sendAltar(player, altar);
  },
  CG_CAOYUN_JITAN_DO(player, altar, id) {
    const mine = given(player);
    const offering = offerings[id - 1];
    if (!offering || !isAltar(altar)) return;
    // One counter serves both altars: four offerings at one leave two for the other.
    if (mine.made >= OFFERINGS) {
      player.refuse('今日祭祀次数已用完');
      return;
    }
    // Whoever cannot pay leaves here, before anything is counted or given.
    if (!take(player, offering.goods)) return;
    mine.made++;
    // With half the day left the others stand at 300, so two offerings of 200 make 700: past the
    // step at 500, short of 1000.
    mine.counts[altar] = (mine.counts[altar] ?? 0) + offering.counts;
    give(player, { [GRAIN]: offering.grain });
    player.send.GC_CAOYUN_JITAN_DO();
    sendAltar(player, altar);
    tellRivers(player);
  },
});
