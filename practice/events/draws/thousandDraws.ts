// A thousand draws, ten at a time: three groups can be put aside, and the heroes of one of them join the player.
import { Help } from '../../../src/data/Help';
import { Panel } from '../../../src/data/Panel';
import { type Chances, cardsOf, chosen, recruit } from '../../draws/recruits';
import { hasRoomFor } from '../../heroes';
import { piecesFor } from '../../items/fragments';
import { answer, helps, type Player, playersHere, rounds, switches } from '../../kit';
import { sendUnclaimed } from '../../mail';
import { events, nameOf, showAgain, showNews, wasOn, withEventOn } from '../frame';
import { cityIcons } from '../icons';

/**
 * Draws ten heroes at a time for one of three groups, which the player can replace by drawing
 * again or put aside. The latest ten of each group are in drawn, those put aside in groups, and
 * status is 0 until a group is claimed, then its number. A claim ends the drawing for the cycle;
 * without one, the end of the cycle mails pieces for the best group. Requests number the groups
 * from 1, the arrays from 0.
 */
const PAGE = Panel.THOUSAND_DRAWS;
/** The event goes through them twice. */
const cycle = rounds(3);
/**
 * The length is derived from the cycle so that two whole cycles fit into the event.
 */
const round = rounds(2 * cycle.days);
const ALL = 1000;
const TEN = 10;
const chances: Chances = [
  [5, 8],
  [4, 32],
  [3, 60],
];

const draws = cycle.state('thousandDraws', () => ({
  left: ALL,
  status: 0,
  groups: [[], [], []] as number[][],
  /** Who was drawn last, for each group. */
  drawn: [[], [], []] as number[][],
}));

export const thousandDrawsLeft = switches('thousandDrawsLeft', {
  few: {
    about: 'Leaves everybody ten of the thousand draws',
    run() {
      for (const player of playersHere()) {
        draws(player).left = TEN;
        showNews(player, PAGE);
      }
    },
  },
});

/** Nobody has chosen among those who were put aside: the best group sends its pieces. */
cycle.ends((player) => {
  const { status, groups } = draws(player);
  if (status || !wasOn(player, PAGE)) return;
  const worthOf = (bodies: readonly number[]) => bodies.reduce((sum, id) => sum + piecesFor(id), 0);
  // toSorted works on a copy, so the stored groups keep their order. The sort is stable, so of two
  // equal groups the earlier one wins.
  const [best] = groups.toSorted((a, b) => worthOf(b) - worthOf(a));
  sendUnclaimed(
    player,
    nameOf(PAGE),
    best.map((id) => ({ [id]: piecesFor(id) })),
  );
});

const hasKept = (player: Player) => draws(player).groups.some((group) => group.length);

function draw(player: Player, group: number) {
  const mine = draws(player);
  const last = mine.drawn[group - 1];
  // A group number outside 1 to 3 has no entry and ends here without a message.
  if (!last) return undefined;
  if (mine.status) return player.refuse('本轮武将已领取');
  if (mine.groups[group - 1].length) return player.refuse('该队列已存满');
  if (mine.groups.every((one) => one.length)) return player.refuse('三组武将已选定');
  // Whoever has none left and has kept nobody can still think better of the last ones.
  if (mine.left <= 0 && (!last.length || hasKept(player))) return player.refuse('抽取次数已用完');
  // With no draws left nothing new is drawn, and the last ten are sent again so that they can
  // still be put aside.
  if (mine.left > 0) {
    mine.left -= TEN;
    mine.drawn[group - 1] = chosen(player, TEN, chances);
  }
  const results = cardsOf(player, mine.drawn[group - 1]);
  player.send.GC_THOUSAND_DRAWCARD_GET({ results, group, leftCnt: mine.left });
  return undefined;
}

cityIcons({ [PAGE]: { name: '千抽点将', order: 6, hasTime: true } });
events({
  [PAGE]: {
    name: '千抽点将',
    round,
    show(player, { leftTime: endTime }) {
      const { left, status, groups } = draws(player);
      // The round is worked out from the day: in cycles of three days, a today of 0 to 2 gives
      // round 1, and 3 to 5 gives round 2.
      player.send.GC_THOUSAND_QUERY({
        leftCnt: left,
        leftTime: cycle(player).left,
        endTime,
        round: 1 + Math.floor(round(player).today / cycle.days),
        status,
        groups: groups.map((bodies, i) => ({ idx: i + 1, heros: cardsOf(player, bodies) })),
      });
    },
    claim(player, group) {
      const mine = draws(player);
      const bodies = mine.groups[group - 1] ?? [];
      if (mine.status || !bodies.length) return player.refuse('不能领取');
      // Room is checked before anything is marked, so a player without enough of it can claim the
      // same group later.
      if (!hasRoomFor(player, bodies.length)) return;
      mine.status = group;
      mine.left = 0;
      player.send.GC_THOUSAND_DRAWCARD_REWARD({ results: recruit(player, bodies, true).heros });
    },
    isRed: (player) => !draws(player).status && (draws(player).left > 0 || hasKept(player)),
  },
});

const withDraws = withEventOn(PAGE);
answer({
  CG_THOUSAND_DRAWCARD_GET(player, activityId, group) {
    withDraws(player, activityId, (event) => {
      draw(player, group);
      showAgain(player, event);
    });
  },
  CG_THOUSAND_DRAWCARD_SELECTED(player, activityId, group) {
    withDraws(player, activityId, () => {
      const mine = draws(player);
      // An unknown group stops at the middle test, before its missing entry in groups would be
      // read. A group already put aside cannot be replaced.
      if (mine.status || !mine.drawn[group - 1]?.length || mine.groups[group - 1].length)
        return player.refuse('不能暂存');
      mine.groups[group - 1] = mine.drawn[group - 1];
      mine.drawn[group - 1] = [];
      // The third group put aside ends the drawing, however many draws were left. What remains is
      // to claim one of them.
      if (mine.groups.every((one) => one.length)) mine.left = 0;
      player.send.GC_THOUSAND_DRAWCARD_SELECTED();
    });
  },
});

helps({
  [Help.THOUSAND_DRAWS]: [
    '千抽点将',
    '每轮共有1000次抽取机会，每次十连抽。',
    '每个队列可以暂存一组武将，暂存后不能更改。',
    '从三组武将中选定一组领取，本轮便告结束。',
    '到期仍未选定的，最好的一组会化作武将碎片，通过邮件发放。',
  ],
});
