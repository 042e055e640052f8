import { HOUR } from '../../../base/durations';
import type { UnionMemberInfo } from '../../../net/records';
import { Post } from '../GuildData';

const LONGEST_ABSENCE = 72 * HOUR;

export const isOnline = ({ lastLogoutTime }: UnionMemberInfo) => lastLogoutTime <= 0;

/** Who is there stands first, by posts; then whoever was there last. */
export const sortList = (a: UnionMemberInfo, b: UnionMemberInfo) =>
  Number(isOnline(b)) - Number(isOnline(a)) || (isOnline(a) ? a.post - b.post : a.lastLogoutTime - b.lastLogoutTime);

/** A leader who has been away for too long can be replaced by anybody. */
export const canImpeach = (members: readonly UnionMemberInfo[], ownUuid: string) =>
  members.some(
    ({ post, lastLogoutTime, roleBase }) =>
      post === Post.LEADER && lastLogoutTime > LONGEST_ABSENCE && roleBase.uuid !== ownUuid,
  );

/** What somebody may do with another member. */
export const rightsOver = (ownPost: number, post: number) => ({
  appoint: ownPost === Post.LEADER && post > Post.LEADER,
  expel: ownPost <= Post.OFFICER && post > ownPost,
});
