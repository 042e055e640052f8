// Before the tournament begins, everybody cheers for those of his own server, which makes them stronger.
import { HOUR } from '../../../src/base/durations';
import { AttrId } from '../../../src/data/attributes';
import { ItemConst } from '../../../src/data/ItemConst';
import { quoted } from '../../../src/net/quoted';
import { roleAt } from '../../arena/people';
import { GUESS_COIN } from '../../items/money';
import { filled } from '../../items/template';
import { answer, day, type Goods, inPieces, type Player, reward, seconds, take } from '../../kit';
import { serverOf } from '../../people/crowd';
import { OWN_SERVER } from '../../people/guilds';
import { listOf } from '../../role';
import { contestants } from './field';
import { nowIn, Stage, tournament } from './stages';

const { ITEM_GOLD, ITEM_ZUANSHI } = ItemConst;
/**
 * Caps the level that `cheersOf` gives out. What is stored in `added` isn't cut and may go beyond
 * it.
 */
const MOST = 10;
const PIECE = 20;
const LINES = 20;

/**
 * Clients name a kind by its place here, counted from 1. `bonus` is the number of levels it adds,
 * and it also sets how many coins come back.
 */
const kinds: readonly { cost: Goods; name: string; bonus: number }[] = [
  { cost: { [ITEM_GOLD]: 20_000 }, name: '银两助威', bonus: 1 },
  { cost: { [ITEM_ZUANSHI]: 50 }, name: '元宝助威', bonus: 2 },
  { cost: { [ITEM_ZUANSHI]: 120 }, name: '豪华助威', bonus: 4 },
];

const today = day.state('cheeredToday', () => ({ uuid: '' }));
const cheers = tournament.state('cheers', () => ({
  /** What the player's cheers have added. */
  added: {} as Record<string, { level: number; times: number }>,
  lines: [] as { desc: string; time: number }[],
}));

/** The better somebody stands, the more friends he has. */
function cheersOf(player: Player, uuid: string) {
  // The first has round(128 / 4) = 32 friends, which make floor(32 / 6) = 5 levels; the place with
  // index 40 has 22 friends and 3 levels. The player himself and whoever isn't in the field have
  // none.
  const place = contestants(player).indexOf(uuid);
  const friends = uuid === player.account || place < 0 ? 0 : Math.round((128 - place) / 4);
  const own = cheers(player).added[uuid] ?? { level: 0, times: 0 };
  // With the player's own cheer of 4 levels the first comes to 5 + 4 = 9 and 33 times; another
  // such cheer would make 13, which is cut to 10.
  return { level: Math.min(MOST, Math.floor(friends / 6) + own.level), times: friends + own.times };
}
export const timesCheered = (player: Player, uuid: string) => cheersOf(player, uuid).times;
/** One in a hundred for each level. */
export const cheeredOn = (player: Player, uuid: string) =>
  [AttrId.ATK_RATE, AttrId.HP_RATE].map((key) => ({ key, value: 100 * cheersOf(player, uuid).level }));

/**
 * Takes the player first and gives back a test for `filter`. The player's own account passes
 * without a look at its server.
 */
const isOwn = (player: Player) => (uuid: string) => uuid === player.account || serverOf(uuid) === OWN_SERVER;
export const ofOwnServer = (player: Player, uuids: readonly string[]) => uuids.filter(isOwn(player));

const lineOf = (player: Player, uuid: string, kind: string) =>
  filled('{1}获得了一次{2}', quoted(roleAt(player, uuid).name ?? ''), kind);

/** Others have cheered before the player came. */
function linesOf(player: Player) {
  const friends = ofOwnServer(player, contestants(player)).slice(0, 4);
  // These lines are made up at each request and not stored: one to four hours before now, with the
  // fourth using the first kind again.
  const before = friends.map((uuid, i) => ({
    desc: lineOf(player, uuid, kinds[i % 3].name),
    time: seconds() - (i + 1) * HOUR,
  }));
  return [...cheers(player).lines, ...before];
}

function send(player: Player) {
  const { uuid: cheeredUuid } = today(player);
  const ranked = contestants(player);
  const records = linesOf(player);
  // The list holds the player's own server, but `rank` is the place in the whole field, so the
  // ranks shown can have gaps.
  const players = ofOwnServer(player, ranked).map((uuid) => {
    const { level, times } = cheersOf(player, uuid);
    const role = { svrName: OWN_SERVER, roleBase: roleAt(player, uuid) };
    return { rank: ranked.indexOf(uuid) + 1, role, cnt: level, totalCnt: times };
  });
  // Sent in pieces of 20 players; the records and the uuid cheered today go along with each piece.
  inPieces(
    players,
    (piece, isFirst, isEnd) =>
      player.send.GC_KINGWAR_ZHUWEI_QUERY({ players: piece, isFirst, isEnd, maxCnt: MOST, cheeredUuid, records }),
    PIECE,
  );
}

answer({
  CG_KINGWAR_ZHUWEI_QUERY: send,
  // Costs and bonuses are matched by position. That holds because each kind costs a single item; a
  // second one would shift the costs behind it.
  CG_KINGWAR_ZHUWEI_DO_QUERY: (player) =>
    player.send.GC_KINGWAR_ZHUWEI_DO_QUERY({
      costs: kinds.flatMap(({ cost }) => listOf(cost)),
      bonuses: kinds.map(({ bonus }) => bonus),
    }),
  CG_KINGWAR_ZHUWEI_DO(player, uuid, number) {
    const kind = kinds[number - 1];
    if (nowIn(player).stage !== Stage.CHEERS) player.refuse('助威已经结束');
    else if (!kind || !ofOwnServer(player, contestants(player)).includes(uuid)) player.refuse('不能为该选手助威');
    else if (today(player).uuid) player.refuse('今天已助威');
    else if (take(player, kind.cost)) {
      const { added, lines } = cheers(player);
      const { level, times } = added[uuid] ?? { level: 0, times: 0 };
      added[uuid] = { level: level + kind.bonus, times: times + 1 };
      // Noting the uuid uses up today's cheer, and the next request of the day is refused, for
      // whomever it is.
      today(player).uuid = uuid;
      lines.unshift({ desc: lineOf(player, uuid, kind.name), time: seconds() });
      // New lines go in front, so the cut drops the oldest. `Math.min` matters while there are
      // fewer than 20, as a larger length would leave holes in the array.
      lines.length = Math.min(lines.length, LINES);
      // Brings 100, 200 or 400 coins, by the kind.
      reward(player, { [GUESS_COIN]: 100 * kind.bonus });
    }
    // Follows a refusal too, and after a cheer it already shows the new level and line.
    send(player);
  },
  CG_KINGWAR_ZHUWEI_RECORD: (player) => player.send.GC_KINGWAR_ZHUWEI_RECORD({ records: linesOf(player) }),
});
