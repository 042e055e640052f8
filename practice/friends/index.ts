// Friends: who they are, who wants to be one, and the hearts that they give each other.
import { AttrId } from '../../src/data/attributes';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { FriendInfo } from '../../src/net/records';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { awayFor } from '../frame/server';
import {
  after,
  answer,
  countOf,
  Deed,
  day,
  deed,
  eachDay,
  follow,
  type Given,
  give,
  gives,
  greet,
  isNewcomer,
  type Player,
  playersHere,
  state,
  switches,
} from '../kit';
import { dotAt } from '../notices';
import { armyAt, type Neighbour, neighboursOf, personAt } from '../people/neighbours';
import { peopleHere, playerAt } from '../people/players';
import { canSearch, hasBoss, meetBosses } from './boss';

const MOST = 30;
const RECOMMENDED = 6;
const ANSWER_AFTER = 1500;

/** A heart from a friend waits, or was taken. */
const Heart = { NONE: 0, WAITS: 1, TAKEN: 2 } as const;

interface Friend {
  uuid: string;
  got: number;
}
const friend = (uuid: string, got: number = Heart.NONE): Friend => ({ uuid, got });
/** Who has a heart of today from the player, be he still a friend or one again. */
const hearts = day.state('hearts', () => ({ given: [] as string[] }));
const hasGiven = (player: Player, { uuid }: Friend) => hearts(player).given.includes(uuid);
function sendHeart(player: Player, { uuid }: Friend) {
  hearts(player).given.push(uuid);
  deed(player, Deed.GIFT);
  const other = playerAt(player, uuid);
  const mine = other && friendAt(other, player.account);
  if (!mine) return;
  mine.got = Heart.WAITS;
  tell(other, player.account);
}
const uuidAt = (place: number) => `neighbour${place}`;

const someFriends = () => [3, 5, 6, 9, 14].map((place, i) => friend(uuidAt(place), i % 2 ? Heart.NONE : Heart.WAITS));

export const friendsOf = state('friends', (player) => ({
  friends: isNewcomer(player) ? [] : someFriends(),
  /** Who wants to be a friend of the player, and whom the player has asked. */
  requests: [7, 11].map(uuidAt),
  asked: [] as string[],
  /** Where the next recommendations begin. */
  next: 0,
}));

switches('friends', {
  ask: { about: 'Somebody wants to be a friend of everybody', run: () => playersHere().forEach(hearFromSomebody) },
});

/** Some are here, others have been away for a while. */
const absence = (uuid: string) => {
  const place = Number(/\d+/.exec(uuid)?.[0]);
  return place % 3 ? place * 5000 : 0;
};

function infoOf(player: Player, uuid: string): Given<FriendInfo> {
  const { friends, asked } = friendsOf(player);
  const known = friends.find((one) => one.uuid === uuid);
  const other = playerAt(player, uuid);
  const logoutSecond = other ? awayFor(other) : absence(uuid);
  return {
    roleBase: personAt(player, uuid)?.role,
    online: Number(!logoutSecond),
    logoutSecond,
    getStatus: known?.got,
    giveStatus: Number(!!known && hasGiven(player, known)),
    isHaveBoss: Number(hasBoss(player, uuid)),
    request: Number(asked.includes(uuid)),
  };
}
const infosOf = (player: Player, uuids: readonly string[]) => uuids.map((uuid) => infoOf(player, uuid));

const sendFriends = (player: Player) =>
  player.send.GC_FRIEND_LIST({
    friends: infosOf(
      player,
      friendsOf(player).friends.map(({ uuid }) => uuid),
    ),
  });
const sendRequests = (player: Player) =>
  player.send.GC_FRIEND_REQUEST_LIST({ friends: infosOf(player, friendsOf(player).requests) });

greet(sendFriends);
/** Hearts are what the camp of recruits takes for its friendly draws. */
follow(
  (player) => countOf(player, ItemConst.ITEM_FRIEND),
  (player, value) => player.send.GC_ROLE_ATTR({ attrs: [{ key: AttrId.HEART, value }] }),
);
dotAt(
  System.FRIENDS,
  (player) =>
    friendsOf(player).requests.length > 0 ||
    friendsOf(player).friends.some(({ got }) => got === Heart.WAITS) ||
    canSearch(player),
);

const isStranger = (player: Player, uuid: string) =>
  uuid !== player.account && !friendsOf(player).friends.some((one) => one.uuid === uuid);

function hearFromSomebody(player: Player) {
  const { requests } = friendsOf(player);
  const next = neighboursOf(player).find(({ role: { uuid } }) => isStranger(player, uuid) && !requests.includes(uuid));
  if (next) hearFrom(player, next.role.uuid);
}

/** False when there is no room for another one. Both may have asked. */
function befriend(player: Player, uuid: string) {
  const mine = friendsOf(player);
  if (mine.friends.length >= MOST) {
    player.refuse('好友数量已达上限');
    return false;
  }
  mine.friends.push(friend(uuid));
  player.send.GC_FRIEND_ADD({ friend: infoOf(player, uuid) });
  if (mine.requests.includes(uuid)) drop(player, uuid);
  return true;
}

/** Whoever has asked may ask again. */
function drop(player: Player, uuid: string) {
  const mine = friendsOf(player);
  mine.requests = mine.requests.filter((one) => one !== uuid);
  player.send.GC_FRIEND_REQUEST_DEL({ uuid });
  const other = playerAt(player, uuid);
  if (other) friendsOf(other).asked = friendsOf(other).asked.filter((one) => one !== player.account);
}

function unfriend(player: Player, uuid: string) {
  const mine = friendsOf(player);
  mine.friends = mine.friends.filter((one) => one.uuid !== uuid);
  mine.asked = mine.asked.filter((one) => one !== uuid);
  player.send.GC_FRIEND_DEL_NOTIFY({ uuid });
}

function agree(player: Player, uuid: string) {
  if (!friendsOf(player).requests.includes(uuid)) return;
  const other = playerAt(player, uuid);
  const isNew = !!other && isStranger(other, player.account);
  if (isNew && friendsOf(other).friends.length >= MOST) return player.refuse('对方好友数量已达上限');
  // Older files may keep requests of friends.
  if (!isStranger(player, uuid)) drop(player, uuid);
  else if (!befriend(player, uuid)) return;
  if (isNew) befriend(other, player.account);
}

/** Somebody wants to be a friend of the player. */
function hearFrom(player: Player, uuid: string) {
  const { requests } = friendsOf(player);
  if (requests.includes(uuid)) return;
  requests.push(uuid);
  player.send.GC_FRIEND_ADD_NOTIFY({ friend: infoOf(player, uuid) });
  sendRequests(player);
}

/** Whom the player asks agrees after a moment, unless somebody real has to say so. */
function ask(player: Player, key: string) {
  const mine = friendsOf(player);
  // Some cards name players by their public numbers.
  const { uuid } = personAt(player, key)?.role ?? {};
  if (!uuid || !isStranger(player, uuid) || mine.asked.includes(uuid)) return;
  mine.asked.push(uuid);
  player.send.GC_FRIEND_ADD_OK({ uuid });
  const other = playerAt(player, uuid);
  if (other) return hearFrom(other, player.account);
  after(ANSWER_AFTER, () => {
    mine.asked = mine.asked.filter((one) => one !== uuid);
    if (isStranger(player, uuid)) befriend(player, uuid);
  });
}

const recommended = (player: Player) => {
  const strangers = neighboursOf(player)
    .map(({ role }) => role.uuid)
    .filter((uuid) => isStranger(player, uuid));
  const from = friendsOf(player).next % Math.max(1, strangers.length);
  return [...strangers, ...strangers].slice(from, from + Math.min(RECOMMENDED, strangers.length));
};
const sendRecommended = (player: Player) =>
  player.send.GC_FRIEND_RECOMMEND_LIST({ friends: infosOf(player, recommended(player)) });

const matches =
  (text: string) =>
  ({ role }: Neighbour) =>
    role.identity === text || role.name.includes(text);

/** Takes the hearts that friends have sent, and sends one to each who has none of today. */
function exchange(player: Player, friends: readonly Friend[]) {
  const waiting = friends.filter(({ got }) => got === Heart.WAITS);
  for (const one of waiting) one.got = Heart.TAKEN;
  give(player, { [ItemConst.ITEM_FRIEND]: waiting.length });
  for (const one of friends) if (!hasGiven(player, one)) sendHeart(player, one);
}

battles({
  [Combat.FRIEND]: {
    field: Field.GREEN_WOOD,
    opponent(player, uuid) {
      const army = isStranger(player, uuid) ? undefined : armyAt(player, uuid);
      if (!army) player.refuse('你们还不是好友');
      return army;
    },
    /** Friends fight for the fun of it. */
    fought: () => ({ panelIDs: [Panel.FRIENDS] }),
  },
});

/** There is a heart from everybody again, but for those who really play: they send theirs themselves. */
eachDay((player) => {
  const { friends } = friendsOf(player);
  for (const one of friends) {
    if (!playerAt(player, one.uuid)) one.got = Heart.WAITS;
    else if (one.got === Heart.TAKEN) one.got = Heart.NONE;
  }
  meetBosses(
    player,
    friends.map(({ uuid }) => uuid),
  );
});

const friendAt = (player: Player, uuid: string) => friendsOf(player).friends.find((one) => one.uuid === uuid);
const tell = (player: Player, uuid: string) => {
  player.send.GC_FRIEND_UPDATE({ friend: infoOf(player, uuid) });
};

answer({
  CG_FRIEND_LIST: sendFriends,
  CG_FRIEND_REQUEST_LIST: sendRequests,
  CG_FRIEND_RECOMMEND_LIST: sendRecommended,
  CG_FRIEND_RECOMMEND_REFRESH(player) {
    friendsOf(player).next += RECOMMENDED;
    sendRecommended(player);
  },
  CG_FRIEND_FIND: (player, text) =>
    player.send.GC_FRIEND_FIND({
      friends: infosOf(
        player,
        peopleHere(player)
          .filter(matches(text))
          .map(({ role }) => role.uuid),
      ),
    }),
  CG_FRIEND_ADD: ask,
  CG_FRIEND_REQUEST_ALL(player) {
    for (const uuid of recommended(player)) ask(player, uuid);
  },
  CG_FRIEND_AGREE(player, uuid) {
    agree(player, uuid);
  },
  CG_FRIEND_AGREE_ALL(player) {
    for (const uuid of friendsOf(player).requests) agree(player, uuid);
  },
  CG_FRIEND_REFUSE(player, uuid) {
    drop(player, uuid);
  },
  CG_FRIEND_REFUSE_ALL(player) {
    for (const uuid of friendsOf(player).requests) drop(player, uuid);
  },
  CG_FRIEND_DEL(player, uuid) {
    unfriend(player, uuid);
    const other = playerAt(player, uuid);
    if (other) unfriend(other, player.account);
  },
  CG_FRIEND_GETHEART(player, uuid) {
    const one = friendAt(player, uuid);
    if (one?.got !== Heart.WAITS) return player.refuse('没有可领取的爱心');
    one.got = Heart.TAKEN;
    give(player, { [ItemConst.ITEM_FRIEND]: 1 });
    tell(player, uuid);
  },
  CG_FRIEND_SENDHEART(player, uuid) {
    const one = friendAt(player, uuid);
    if (!one || hasGiven(player, one)) return player.refuse('今日已赠送');
    sendHeart(player, one);
    tell(player, uuid);
  },
  CG_FRIEND_HEARTONETOUCH(player) {
    exchange(player, friendsOf(player).friends);
    player.send.GC_FRIEND_GET_ALL_HEART();
  },
});

gives(Panel.FRIENDS, () => [ItemConst.ITEM_FRIEND]);
