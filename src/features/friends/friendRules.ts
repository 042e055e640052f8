import type { FriendInfo } from '../../net/records';

/** Those who are here first, then those with a boss, then whoever was here last. */
function compare(a: FriendInfo, b: FriendInfo) {
  const isAway = a.online <= 0 && b.online <= 0;
  return (
    Number(b.online > 0) - Number(a.online > 0) ||
    Number(b.isHaveBoss === 1) - Number(a.isHaveBoss === 1) ||
    (isAway ? a.logoutSecond - b.logoutSecond : 0) ||
    b.roleBase.lv - a.roleBase.lv ||
    Number(a.roleBase.identity) - Number(b.roleBase.identity)
  );
}

export const inFriendOrder = (friends: readonly FriendInfo[]) => friends.toSorted(compare);

/** A heart waits to be taken, or to be given. */
export const hasHearts = (friends: readonly FriendInfo[]) =>
  friends.some(({ getStatus, giveStatus }) => getStatus === 1 || giveStatus === 0);
