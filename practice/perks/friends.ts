// Who brings friends into the game is rewarded: for the first card that he sends, for each friend who has come, and for the
// best places of a week.
import { WEEK } from '../../src/base/durations';
import { HostKind } from '../../src/boot/platform/codes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { roleAt } from '../arena/people';
import { events, listGroup, showNews, withEventOn } from '../events/frame';
import { cityIcons } from '../events/icons';
import { playerOf } from '../frame/server';
import { services } from '../frame/services';
import { answer, type Goods, type Player, playersHere, reward, seasons, state, switches } from '../kit';
import { sendUnclaimed } from '../mail';
import { prizes } from '../mail/prizes';
import { crowdOf } from '../people/crowd';
import { ranked, told } from '../rankings/places';
import { listOf } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN } = ItemConst;
const { SHARING, FIRST_SHARE, INVITATIONS, INVITATION_RANKING, MOMENTS_SHARE } = Panel;

/** In these apps a card can be sent, and in all but one of them all friends can see it. */
const { QQ_MINI_GAME, WX_MINI_GAME, BILI_MINI_GAME, ALIPAY_GAME, TAOBAO_GAME } = HostKind;
const withMoments: readonly string[] = [WX_MINI_GAME, BILI_MINI_GAME, ALIPAY_GAME, TAOBAO_GAME];
const hasMoments = ({ host }: Player) => withMoments.includes(host);
const hasCards = (player: Player) => player.host === QQ_MINI_GAME || hasMoments(player);

export const firstGift: Goods = { [ITEM_ZUANSHI]: 100, [ITEM_YINGHUN]: 300 };
const momentsGift: Goods = { [ITEM_ZUANSHI]: 80, [ITEM_ZHAOJINLIN]: 2, [ITEM_GOLD]: 50_000 };
const gifts = [1, 2, 3, 5, 10, 20].map((friends, i) => ({
  id: i + 1,
  friends,
  goods: { [ITEM_ZUANSHI]: 50 * (i + 2), [ITEM_ZHAOJINLIN]: i + 1, [ITEM_GOLD]: 40_000 * (i + 1) } as Goods,
}));
const places = prizes([1, 2, 3, 10, 50], (share) => ({
  [ITEM_ZUANSHI]: 100 * share,
  [ITEM_ZHAOJINLIN]: 2 * share,
  [ITEM_YINGHUN]: 200 * share,
}));

const week = seasons('invitations', {
  about: 'the week in which the friends of everybody are counted',
  phases: [{ lasts: WEEK, ends: pay, begins: (player) => tell(player, INVITATION_RANKING, MOMENTS_SHARE) }],
});
const inAll = state('invitations', () => ({ hasSent: false, came: [] as string[], taken: [] as number[] }));
const ofWeek = week.state('invitationsOfWeek', () => ({ came: 0, hasShown: false, isTaken: false }));

const tell = (player: Player, ...pages: Panel[]) => {
  for (const page of pages) showNews(player, page);
};
/** Nothing is left on one of the pages. */
const tellLess = (player: Player) => listGroup(player, SHARING);

// Friends who come

function friendHasCome(player: Player, friend: string) {
  const { came } = inAll(player);
  if (came.includes(friend)) return;
  came.push(friend);
  ofWeek(player).came++;
  tell(player, INVITATIONS, INVITATION_RANKING);
}

switches('invitations', {
  comes: {
    about: 'One friend of everybody who is here follows a card into the game',
    run() {
      for (const player of playersHere()) friendHasCome(player, `somebody ${inAll(player).came.length}`);
    },
  },
});
services({
  /** Somebody has followed a friend's card. Nobody is his own friend. */
  '/game/checkWxShare.php'({ body }) {
    const [sender, server, friend] = ['fxID', 'fxSID', 'openidB'].map((name) => new URLSearchParams(body).get(name));
    if (!sender || !friend || sender === friend) return { result: 1 };
    friendHasCome(playerOf(`${server}-${sender}`), friend);
    return { result: 0 };
  },
});

// Who has brought most of them

const MOST = 64;
const SHOWN = 50;
const RIVALS = 60;
/** Few are far ahead. */
const LEAD = 5;
function board(player: Player) {
  const { left, lasts } = week(player);
  const share = 0.25 + 0.75 * (1 - left / lasts);
  const others = crowdOf(0)
    .slice(0, RIVALS)
    .map((uuid, i) => ({ uuid, value: Math.round(MOST * share * (1 - i / RIVALS) ** LEAD) }));
  return ranked(player, others, ofWeek(player).came);
}

function pay(player: Player) {
  places.send(player, board(player).own.rank, '邀请排行奖励', '您上周邀请好友排名第{1}，这是您的奖励。');
}

// What the pages show

function stateOf(player: Player, { id, friends }: (typeof gifts)[number]) {
  const { came, taken } = inAll(player);
  return taken.includes(id) ? 2 : Number(came.length >= friends);
}
const canTakeMoments = (player: Player) => ofWeek(player).hasShown && !ofWeek(player).isTaken;
week.ends((player) => sendUnclaimed(player, '朋友圈', canTakeMoments(player) ? [momentsGift] : []));

events({
  [FIRST_SHARE]: {
    name: '分享有礼',
    isOver: (player) => !hasCards(player) || inAll(player).hasSent,
    show: (player) => player.send.GC_ABS_SHARE_PLATFORM_FIRST_TIP({ items: listOf(firstGift) }),
  },
  [INVITATIONS]: {
    name: '邀请奖励',
    isOver: (player) => !hasCards(player),
    isRed: (player) => gifts.some((gift) => stateOf(player, gift) === 1),
    show(player) {
      player.send.GC_ABS_SHARE_PLATFORM_REWARDS_QUERY({
        invitedCnt: inAll(player).came.length,
        rewards: gifts.map((gift) => ({
          id: gift.id,
          needValue: gift.friends,
          rewards: listOf(gift.goods),
          state: stateOf(player, gift),
        })),
      });
    },
  },
  [INVITATION_RANKING]: {
    name: '邀请排名',
    isOver: (player) => !hasCards(player),
    show(player) {
      player.send.GC_ABS_SHARE_PLATFORM_BOARD_QUERY({
        leftTime: week(player).left,
        ...told(board(player), SHOWN, ({ uuid, ...place }) => ({ ...place, roleBase: roleAt(player, uuid) })),
      });
    },
  },
  [MOMENTS_SHARE]: {
    name: '朋友圈',
    isOver: (player) => !hasMoments(player) || ofWeek(player).isTaken,
    isRed: canTakeMoments,
    show(player) {
      player.send.GC_ABS_SHARE_PLATFORM_GROUP_QUERY({
        items: listOf(momentsGift),
        leftTime: week(player).left,
        canGet: Number(canTakeMoments(player)),
      });
    },
  },
});
cityIcons({ [SHARING]: { name: '邀请有礼', order: 3, lv: 1 } });

const withMomentsGift = withEventOn(MOMENTS_SHARE);
answer({
  /** The first card brings something by itself; friends count when they come. */
  CG_SHARE_PLATFORM_FIRST_INVATE(player) {
    const mine = inAll(player);
    if (mine.hasSent || !hasCards(player)) return;
    mine.hasSent = true;
    reward(player, firstGift);
    tellLess(player);
  },
  CG_SHARE_PLATFORM_GROUP_SHAREOK(player) {
    if (!hasMoments(player)) return;
    ofWeek(player).hasShown = true;
    tell(player, MOMENTS_SHARE);
  },

  CG_SHARE_PLATFORM_REWARDS_GET(player, id) {
    const gift = gifts.find((one) => one.id === id);
    if (!gift || stateOf(player, gift) !== 1) player.refuse('不能领取');
    else {
      inAll(player).taken.push(id);
      reward(player, gift.goods);
    }
    tell(player, INVITATIONS);
  },
  CG_ABS_SHARE_PLATFORM_GROUP_GET(player, activityId) {
    withMomentsGift(player, activityId, () => {
      if (!canTakeMoments(player)) {
        player.refuse('不能领取');
        return;
      }
      ofWeek(player).isTaken = true;
      reward(player, momentsGift);
      tellLess(player);
    });
  },
  CG_ABS_SHARE_PLATFORM_BOARD_REWARD(player) {
    player.send.GC_ABS_SHARE_PLATFORM_BOARD_REWARD({
      rewards: places.tiers.map(({ items, ...tier }) => ({ ...tier, rewards: items })),
    });
  },
});
