// In each stage, everybody can bet on one match: the closest one.

import { Panel } from '../../../src/data/Panel';
import type { Player } from '../../frame/Player';
import { GUESS_COIN } from '../../items/money';
import { after, answer, countOf, give, gives, itemInfo, playersHere, take } from '../../kit';
import { type Match, playersIn, rivalsIn, roleOf, sidesOf, winnerOf } from './matches';
import { isDecided, nowIn, Phase, Stage, toldNow, tournament, whenReached } from './stages';

const GIFT = 1000;
/**
 * Both limits are themselves valid stakes.
 */
const LEAST = 10;
const MOST = 3500;
/** Others bet once in so many milliseconds. */
const PACE = 3000;
/** How far the odds move away from 2 at most, in hundredths. */
const FAR = 15;

/**
 * Adds to the match what was agreed when the bet was placed. The odds are a copy in hundredths, so
 * later moves of `lead` don't touch them.
 */
interface Bet extends Match {
  side: number;
  stake: number;
  odds: number;
  isSettled: boolean;
}

const guesses = tournament.state('guesses', () => ({
  hasGift: false,
  /** How much worse the odds of the left one are, in hundredths. */
  lead: 0,
  /** The pair on offer, stage by stage. */
  offers: {} as Record<number, number>,
  bets: [] as Bet[],
}));

const isOn = (stage: number) => stage >= Stage.FIRST && stage <= Stage.FINAL;

/** Nobody bets on his own match, as long as there are others. */
function offerIn(player: Player, stage: number): Match {
  // The pair is chosen at the first look in a stage and then kept, so that the match on offer
  // doesn't change under a bet if strengths do. `??=` also keeps pair 0, which `||=` would choose
  // anew.
  const { offers } = guesses(player);
  offers[stage] ??= closest(player, stage);
  return { stage, pair: offers[stage] };
}

/**
 * Compares strengths by their ratio, whichever side is stronger: 200 against 100 gives the same
 * gap, about 0.69, as 100 against 200. The player's own match gets an infinite gap and so comes
 * last; it is still chosen where it is the only one, as in a final. Between equal gaps the earlier
 * pair wins.
 */
function closest(player: Player, stage: number) {
  const power = (uuid: string) => Number(roleOf(player, uuid).roleBase?.zhandouli);
  const gaps = Array.from({ length: playersIn(player, stage).length / 2 }, (_, pair) => {
    const [left, right] = rivalsIn(player, { stage, pair });
    const isOwn = [left, right].includes(player.account);
    return { pair, gap: isOwn ? Number.POSITIVE_INFINITY : Math.abs(Math.log(power(left) / power(right))) };
  });
  return gaps.toSorted((a, b) => a.gap - b.gap)[0].pair;
}

const betIn = (player: Player, stage: number) => guesses(player).bets.find((bet) => bet.stage === stage);
/**
 * The two odds add up to 400: a lead of 15 makes them 185 and 215.
 */
function oddsOf(player: Player) {
  const { lead } = guesses(player);
  return [200 - lead, 200 + lead];
}

/**
 * Whoever has a timer running is in here, so that opening the panel again doesn't start a second
 * one and make the odds move faster.
 */
const looking = new WeakSet<Player>();
/** As long as bets are taken, the odds move for whoever has looked at them. */
function othersBet(player: Player) {
  if (looking.has(player)) return;
  looking.add(player);
  after(PACE, () => {
    // Has to go before the call at the end, which would otherwise return at once and stop the odds
    // after one move.
    looking.delete(player);
    if (!playersHere().includes(player) || nowIn(player).phase !== Phase.BETS) return;
    const mine = guesses(player);
    // One move changes the lead by a few hundredths, and the clamp holds it within 15 either way:
    // at a lead of 14, a draw of 0.9 adds round(3.2) = 3, and 17 becomes 15.
    mine.lead = Math.max(-FAR, Math.min(FAR, mine.lead + Math.round(8 * (player.random() - 0.5))));
    player.send.GC_KINGWAR_GOD_JINGCAI_CHECK({ odds: oddsOf(player) });
    othersBet(player);
  });
}

function send(player: Player) {
  const now = toldNow(player);
  const { state, phase } = now;
  const mine = guesses(player);
  // The gift comes once per tournament state, at the first look during a stage with bets. It is
  // given before the coins are counted below, so the message already includes it.
  if (!mine.hasGift && isOn(state)) {
    mine.hasGift = true;
    give(player, { [GUESS_COIN]: GIFT });
  }
  const coins = itemInfo(GUESS_COIN, countOf(player, GUESS_COIN));
  if (!isOn(state)) {
    player.send.GC_KINGWAR_GOD_JINGCAI({ ...now, coins });
    return;
  }
  const match = offerIn(player, state);
  player.send.GC_KINGWAR_GOD_JINGCAI({
    ...now,
    coins,
    teams: sidesOf(player, match),
    odds: oddsOf(player),
    side: betIn(player, state)?.side,
    win: isDecided(player, state) ? winnerOf(player, match) : 0,
    pairIndex: match.pair,
  });
  if (phase === Phase.BETS) othersBet(player);
}

/** What a bet has brought; nothing while its match runs. */
function outcome(player: Player, { stake, odds, side, ...match }: Bet) {
  // Until the match is decided, `win` is 0, and that is how callers tell an open bet from a lost
  // one.
  if (!isDecided(player, match.stage)) return { win: 0, gain: 0, loss: 0 };
  const win = winnerOf(player, match);
  // The gain includes the stake, which was taken when the bet was placed: 300 at 185 bring back
  // 555, which is 255 more than was paid.
  return win === side ? { win, gain: Math.round((stake * odds) / 100), loss: 0 } : { win, gain: 0, loss: stake };
}

whenReached((player) => {
  for (const bet of guesses(player).bets) {
    const { win, gain, loss } = outcome(player, bet);
    // A settled bet is passed over, so reaching further stages doesn't pay it again; an open one
    // waits for a later call.
    if (!win || bet.isSettled) continue;
    bet.isSettled = true;
    if (gain) give(player, { [GUESS_COIN]: gain });
    player.send.GC_KINGWAR_GOD_JINGCAI_WIN({
      state: Phase.BETS,
      item: itemInfo(GUESS_COIN, gain || loss),
      coins: countOf(player, GUESS_COIN),
      result: Number(gain > 0),
    });
  }
});

answer({
  CG_KINGWAR_GOD_JINGCAI: send,
  CG_KINGWAR_GOD_JINGCAI_DO(player, uuid, stake) {
    const { stage, phase } = nowIn(player);
    if (!isOn(stage) || phase !== Phase.BETS) {
      player.refuse('当前不是竞猜时间');
      return;
    }
    const match = offerIn(player, stage);
    // Sides count from 1. A uuid that isn't in this match has index -1 and so gives side 0, which
    // is refused below.
    const side = 1 + rivalsIn(player, match).indexOf(uuid);
    if (betIn(player, stage)) player.refuse('本轮已经下注');
    else if (!side || !Number.isInteger(stake) || stake < LEAST || stake > MOST) player.refuse('不能下注');
    else if (take(player, { [GUESS_COIN]: stake })) {
      const odds = oddsOf(player);
      guesses(player).bets.push({ ...match, side, stake, odds: odds[side - 1], isSettled: false });
      player.send.GC_KINGWAR_GOD_JINGCAI_DO({ odds, side, coins: countOf(player, GUESS_COIN) });
    }
  },
  CG_KINGWAR_GOD_JINGCAI_RECORD: (player) =>
    player.send.GC_KINGWAR_GOD_JINGCAI_RECORD({
      records: guesses(player).bets.map((bet) => {
        // Worked out anew from the stored bet, so a match still open shows zeros and a decided one
        // shows the sums that were settled.
        const { win, gain: yaWinCnt, loss: yaLosCnt } = outcome(player, bet);
        const roles = rivalsIn(player, bet).map((uuid) => roleOf(player, uuid));
        return { state: bet.stage, roles, win, yaCnt: bet.stake, yaWinCnt, yaLosCnt };
      }),
    }),
});

gives(Panel.KING_WAR, () => [GUESS_COIN]);
