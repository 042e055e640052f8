// The dragon lair: players travel over the veins, take seats there, and take them from each other.

import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { roleAt } from '../arena/people';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { isChosen } from '../fight/lineups';
import { guildAt } from '../guild/guild';
import { answer, day, type Goods, give, gives, helps, itemInfo, type Player, state, take } from '../kit';
import { armiesAt } from '../people/armies';
import { serverOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { listOf } from '../role';
import { isMate } from './guilds';
import { cityAt, isThere, isVein, SEATS } from './land';
import { leave, watch } from './life';
import { LogType, log, openScore, record } from './log';
import { tellDots } from './rewards';
import { isOpen } from './season';
import { collect, holderAt, holdersIn, own, type Place, type Seat, seatIn, settle } from './seats';
import { fights, tellAll, tellCity, tellDetail, tellInfo } from './tell';

const { ITEM_ZUANSHI, ITEM_LONGMAI, ITEM_GOLD, ITEM_TILI } = ItemConst;
const back = [Panel.DRAGON_LAIR];

/** The last seat that the player has looked at before a fight, and who held it then. */
const aim = state('lairAim', () => ({ seat: '', holder: '' }));

/**
 * Tells the player why not, so callers just stop. They ask it after their silent checks, lest he
 * reads a message that does not matter.
 */
function mayDig(player: Player) {
  if (!isOpen(player)) player.refuse('活动已结束');
  return isOpen(player);
}

/** Both cities look different now. */
function move(player: Player, to: Place, index = 0) {
  // Read before `settle` changes it, because the city he leaves has to be told as well.
  const { zone, city } = own(player);
  // Index 0 is no seat: he is in the city but holds nothing there.
  settle(player, to, index);
  tellInfo(player);
  tellCity(player, { zone, city });
  // A change of seats within one city is told only once.
  if (zone !== to.zone || city !== to.city) tellCity(player, to);
  tellDots(player);
}

/** Seats are taken by those who are there, and not from each other by people of one guild. */
function canReach(player: Player, seat: Seat) {
  const { zone, city } = own(player);
  // A free seat has no holder and passes. `isMate` counts the player himself, so his own seat is
  // turned down like that of a guild mate.
  const holder = holderAt(player, seat);
  if (zone !== seat.zone || city !== seat.city) player.refuse('此路不通');
  else if (holder && isMate(player, holder)) player.refuse('同公会无法进行抢夺龙脉');
  else return true;
  return false;
}

/** All seats are taken, and nobody there can be challenged. */
function isFull(player: Player, place: Place) {
  const holders = holdersIn(player, place);
  // One free seat or one stranger among the nine is enough to make the journey worthwhile.
  return holders.length === SEATS && holders.every(({ uuid }) => isMate(player, uuid));
}

answer({
  CG_LONGXUE_ENTER(player) {
    // Without a defending line-up he is only told that this is his first time; he does not count
    // as watching until he enters again with one.
    if (!isChosen(player, Combat.DRAGON_LAIR)) {
      player.send.GC_LONGXUE_FIRST();
      return;
    }
    // This plays the raids that he has missed and may cost him his seat, so it must come before
    // the state is told.
    watch(player);
    tellAll(player);
  },
  CG_LONGXUE_LEAVE: leave,
  CG_LONGXUE_MOVE(player, zone, city) {
    const mine = own(player);
    // Going where he already is only refreshes the view. Passed on to `move`, it would settle him
    // with index 0 and give up his seat.
    if (zone === mine.zone && city === mine.city) {
      tellInfo(player);
      tellCity(player, mine);
    } else if (!isThere(zone, city)) player.refuse('此路不通');
    else if (isFull(player, { zone, city })) player.refuse('这条龙脉已被同公会的人占满');
    else if (mayDig(player)) move(player, { zone, city });
  },
  CG_LONGXUE_DETAIL(player, zone, city) {
    // A place that does not exist gets no answer.
    if (isThere(zone, city)) tellDetail(player, { zone, city });
  },
  CG_LONGXUE_TARGET(player, _type, target) {
    const seat = seatIn(target);
    if (!seat || !mayDig(player) || !canReach(player, seat)) return;
    const holder = holderAt(player, seat);
    // Nobody has to be beaten for a free seat: he sits down at once, and the answer is the news of
    // the move instead of an opponent.
    if (!holder) {
      move(player, seat, seat.index);
      record(player, LogType.SETTLED, { id: seat.city });
      return;
    }
    const { name, identity, zhandouli } = roleAt(player, holder);
    // Kept until the fight, where `holderOf` compares it with whoever sits there by then.
    Object.assign(aim(player), { seat: target, holder });
    player.send.GC_LONGXUE_TARGET({
      role: roleAt(player, holder),
      defence: {
        uuid: holder,
        name,
        identity,
        zhandouli,
        unionName: guildAt(player, holder)?.name,
        defenceList: personAt(player, holder)?.defence,
      },
    });
  },
  CG_LONGXUE_GET_REWARD(player) {
    if (!collect(player)) return;
    tellInfo(player);
    tellDots(player);
    // Only veins get their details told again; after collecting in a town the general news is
    // enough.
    if (isVein(cityAt(own(player).city)!)) tellDetail(player, own(player));
  },
  CG_LONGXUE_LOG(player) {
    const mine = log(player);
    // Reading the log settles the news, and this has to happen before the dots are told.
    mine.hasNews = false;
    tellDots(player);
    // Entries such as `LogType.SETTLED` concern nobody else and have no `uuid`, so the lookups of
    // server and name are skipped for them.
    player.send.GC_LONGXUE_LOG({
      logs: mine.entries.map(({ type, time, uuid, id, newId, isAvenged }) => ({
        logTime: time,
        logType: type,
        svrName: uuid && serverOf(uuid),
        name: uuid && roleAt(player, uuid).name,
        uuid: isAvenged ? '' : uuid,
        id,
        newId,
      })),
    });
  },
});

// More fights

const PRICE = 50;
/**
 * A purchase fits as a whole or is refused: with 8 bought today, 3 more would make 11 and none are
 * sold.
 */
const MOST_BOUGHT = 10;
const today = day.state('lairBought', () => ({ count: 0 }));

answer({
  CG_LONGXUE_BUYCNT_QUERY: (player) =>
    player.send.GC_LONGXUE_BUYCNT_QUERY({
      item: itemInfo(ITEM_TILI, 1),
      price: PRICE,
      boughtCnt: today(player).count,
      maxCnt: MOST_BOUGHT,
    }),
  CG_LONGXUE_BUYCNT(player, count) {
    // A negative count would lower both the price and the number bought today.
    if (count < 1) return;
    if (today(player).count + count > MOST_BOUGHT) player.refuse('今日购买次数已用完');
    else if (take(player, { [ITEM_ZUANSHI]: PRICE * count })) {
      // Reached only when the diamonds have been taken, 150 for three fights; a failed payment
      // leaves the count as it was.
      today(player).count += count;
      fights.add(player, count);
      player.send.GC_LONGXUE_BUYCNT();
      tellInfo(player);
    }
  },
});

// Fights for seats

/** Whom the player has chosen, if he still sits there; otherwise the player reads what has happened. */
function holderOf(player: Player, target: string, seat: Seat | undefined) {
  const holder = seat && holderAt(player, seat);
  const { seat: chosen, holder: seen } = aim(player);
  // The target must be the seat he looked at last, with the same holder as then. Others move about
  // in the meantime, and he could otherwise meet an opponent whom he has never seen.
  if (holder && chosen === target && seen === holder && holder !== player.account) return holder;
  player.refuse(holder ? '这个席位已经易主' : '这个席位已经空了');
  return undefined;
}

/**
 * A defeat brings an empty set of goods, so the callers can give and list it without asking who
 * won.
 */
const spoils = (isWon: boolean): Goods => (isWon ? { [ITEM_LONGMAI]: 5, [ITEM_GOLD]: 20_000 } : {});

battles({
  [Combat.DRAGON_LAIR]: { about: () => ({ isAttack: 0, isQuick: -1, combatName: '防守阵容' }) },
  [Combat.DRAGON_LAIR_SEAT]: {
    field: Field.NIGHT,
    about: () => ({ combatName: '争夺龙脉' }),
    // Returns nothing once `holderOf` has told the player why there is no opponent.
    opponent(player, target) {
      const holder = holderOf(player, target, seatIn(target));
      return holder ? armiesAt(player, holder, Combat.DRAGON_LAIR)[0] : undefined;
    },
    begins(player) {
      // `mayDig` gives its own message when the lair is closed, so the one about stamina below is
      // only for an open lair. The fight is paid for here, before its outcome is known.
      const isReady = mayDig(player) && fights(player).count > 0;
      if (isReady) fights.spend(player);
      else if (isOpen(player)) player.refuse('体力不足');
      return isReady;
    },
    fought(player, { isWon }, target) {
      // `opponent` found a holder for this target, so it names a seat.
      const seat = seatIn(target)!;
      // The loser is taken from `aim`, which still names the holder who was challenged.
      const { holder: uuid } = aim(player);
      record(player, isWon ? LogType.TAKEN : LogType.REPELLED, { uuid, id: seat.city });
      // Only a win moves the player; after a defeat he stays where he was.
      if (isWon) settle(player, seat, seat.index);
      const goods = spoils(isWon);
      give(player, goods);
      return { items: listOf(goods), panelIDs: back };
    },
  },
  [Combat.DRAGON_LAIR_OPPONENT]: {
    field: Field.NIGHT,
    about: () => ({ combatName: '复仇' }),
    opponent(player, uuid) {
      // Revenge needs an entry in the log that is still open. It is fought against the first lair
      // team of that person, wherever he sits now.
      if (openScore(player, uuid)) return armiesAt(player, uuid, Combat.DRAGON_LAIR)[0];
      player.refuse('大仇已报');
      return undefined;
    },
    fought(player, { isWon }, uuid) {
      const score = openScore(player, uuid)!;
      // Marks the old entry itself. No seat changes hands here, and after a defeat the mark stays
      // false.
      score.isAvenged = isWon;
      record(player, isWon ? LogType.AVENGED : LogType.BEATEN_AGAIN, { uuid });
      const goods = spoils(isWon);
      give(player, goods);
      return { items: listOf(goods), panelIDs: back };
    },
  },
});

helps({
  [Help.DRAGON_LAIR]: [
    '龙脉争夺',
    '巨龙沉睡，鳞隙间涌出的龙脉光华越盛，产出越丰厚。',
    '点击地图上的龙脉即可前往，占下一个席位便开始挖掘，满两小时后记得收取。',
    '席位被占时，击败守军便可夺下。每次挑战消耗一点体力。',
    '离开或失去席位时，已挖到的收益会通过邮件发放。',
    '同公会的人在同一条龙脉里挖掘，产出会更快。',
    '每日中午结算，按公会的开采量发放奖励。龙珠皇宫只有一座，就在脉区-1。',
  ],
});

gives(Panel.DRAGON_LAIR, () => [ITEM_TILI]);
