// What the players of all servers fight for: one contest at a time, with a board for it and one for those who pay.
import { Combat } from '../../../src/data/Combat';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { roleAt } from '../../arena/people';
import { answer, Deed, eachDay, greet, type Player, rounds, seconds, state, switches } from '../../kit';
import { prizes } from '../../mail/prizes';
import { crowdOf, serverOf } from '../../people/crowd';
import { cityIcons } from '../icons';
import { on, type Runner, race } from './race';

const kinds = {
  arena: { type: 1, panel: Panel.LEAGUE, combat: Combat.LEAGUE },
  fog: { type: 2, panel: Panel.FOG_WAR, combat: Combat.FOG_WAR },
  fantasy: { type: 4, panel: Panel.FANTASY_LAND, combat: Combat.FANTASY_TOWER },
};
type Kind = keyof typeof kinds;
const turns: readonly Kind[] = ['fantasy', 'arena', 'fog'];

const contests = switches('contests', {
  kind: {
    about: 'What the servers fight for, from the next login on; in turns, each day brings another contest',
    value: 'turns',
    choices: ['turns', 'none', ...turns],
  },
  start: { about: 'Seconds until the contest starts', value: 0 },
});

/** Each lasts one day. */
export const contestDay = rounds(1);
function kindNow(player: Player): Kind | undefined {
  const { kind } = contests;
  return kind === 'turns' ? turns[contestDay(player).passed % turns.length] : turns.find((one) => one === kind);
}
export const isFantasyOn = (player: Player) => kindNow(player) === 'fantasy';
const isCrownOn = (player: Player) => !!kindNow(player) && !isFantasyOn(player);

const opening = state('contestStart', () => ({ told: 0, at: 0 }));
/** Seconds until it starts. */
function untilStart(player: Player) {
  const mine = opening(player);
  if (mine.told !== contests.start) Object.assign(mine, { told: contests.start, at: seconds() + contests.start });
  return Math.max(0, mine.at - seconds());
}

const { ITEM_ZUANSHI, ITEM_SHENJIANGLING, ITEM_ZHAOJINLIN } = ItemConst;
const rewards = prizes([1, 2, 3, 10, 50, 100, 200], (share) => ({
  [ITEM_ZUANSHI]: 250 * share,
  [ITEM_SHENJIANGLING]: 2 * share,
  [ITEM_ZHAOJINLIN]: 3 * share,
}));
const POINTS = 100;

const boards = [
  race('crown', {
    round: contestDay,
    others: crowdOf(1),
    best: 4200,
    least: 100,
    own: (player, since) => POINTS * since(Deed.FIGHT, kinds[kindNow(player) ?? 'arena'].combat),
    rewards,
    runs: on(Panel.CROWN),
    title: '跨服大奖赛奖励',
    text: '跨服大奖赛已经结束，您的最终排名是第{1}，这是您的奖励。',
  }),
  race('crownRecharge', {
    round: contestDay,
    others: crowdOf(1),
    best: 18_000,
    least: 30,
    own: (_, since) => since(Deed.PAYMENT),
    rewards,
    needs: [20_000, 10_000, 5000, 1000, 300, 98, 30],
    runs: on(Panel.CROWN, Panel.FANTASY_LAND),
    title: '跨服充值榜奖励',
    text: '跨服充值榜已经结束，您的最终排名是第{1}，这是您的奖励。',
  }),
];
const ownTexts = ['积分：{1}', '充值：{1}'];

/** Where servers meet, names begin with that of the server. */
export const roleAcross = (player: Player, uuid: string) => {
  const role = roleAt(player, uuid);
  return { ...role, name: `[${serverOf(uuid)}]${role.name}` };
};

const line = (player: Player, { rank, uuid, value, need }: Runner) => ({
  rank,
  roleBase: uuid ? [roleAcross(player, uuid)] : [],
  value,
  needValue: need,
});

const tell = (player: Player) => player.send.GC_KFEXTACT_STATE_QUERY({ actType: kinds[kindNow(player)!]?.type ?? 0 });
greet(tell);
eachDay((player) => player.line && tell(player));

cityIcons({
  [Panel.CROWN]: { name: '跨服大奖赛', order: 3, lv: 45, now: (player) => (isCrownOn(player) ? {} : undefined) },
});

/** Over, or of a board that nobody knows. */
function withContest(
  player: Player,
  boardType: number,
  run: (board: (typeof boards)[number], actType: number) => void,
) {
  const kind = kindNow(player);
  const board = boards[boardType];
  if (kind && board) run(board, kinds[kind].type);
  else player.refuse('活动已结束');
}

answer({
  CG_KFEXTACT_QUERY(player) {
    const kind = kindNow(player);
    if (!kind) {
      player.refuse('活动已结束');
      return;
    }
    const left = untilStart(player);
    player.send.GC_KFEXTACT_QUERY({
      actType: kinds[kind].type,
      panelId: kinds[kind].panel,
      state: left > 0 ? 1 : 2,
      openText: '开启时间：每日0:00-24:00',
      leftTime: left || contestDay(player).left,
    });
  },
  CG_KFEXTACT_BOARD_QUERY(player, boardType) {
    withContest(player, boardType, (board, actType) => {
      const all = board.board(player);
      player.send.GC_KFEXTACT_BOARD_QUERY({
        boardType,
        actType,
        ranks: all.slice(0, 3).map((one) => line(player, one)),
        ownRank: line(player, board.ownIn(player, all)),
        leftTime: contestDay(player).left,
        ownText: ownTexts[boardType],
        rewards: board.tiers.map(({ need: value, ...tier }) => ({ ...tier, value })),
      });
    });
  },
  CG_KFEXTACT_BOARD_RANK_QUERY(player, boardType) {
    withContest(player, boardType, (board, actType) =>
      player.send.GC_KFEXTACT_BOARD_RANK_QUERY({
        boardType,
        actType,
        ranks: board.board(player).map((one) => line(player, one)),
      }),
    );
  },
});
