/*
 * Fills one row of a member list from a member's record: head, name, post and when he was last
 * seen. The posts' names and plates are kept in a table beside it.
 */
import { SoundManager } from '../../../base/SoundManager';
import type { Button } from '../../../engine/controls/Button';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { Head } from '../../../gamekit/cells/Head';
import { HeroInfoDialog } from '../../../gamekit/dialogs/HeroInfoDialog';
import type { UnionMemberInfo } from '../../../net/records';
import { gain, inkSoft } from '../../../uikit/kit/colours';
import { toClockHMSBefore } from '../../../uikit/times';
import { Post } from '../GuildData';
import { isOnline } from './memberRules';

/**
 * The parts that a row must have by these names; any scene whose rows carry them can be filled
 * here.
 */
type Row = Node & { ground: Node; head: Head; txtName: Label; post: Button; txtSeen: Label };

export const posts: Readonly<Record<number, readonly [name: string, skin: string]>> = {
  [Post.LEADER]: ['会长', 'common/plate_red.png'],
  [Post.OFFICER]: ['官员', 'common/plate_blue.png'],
  [Post.MEMBER]: ['成员', 'common/plate.png'],
};

/** Fills a row of `members`. A tap on the head tells who that is. */
export function showMember(row: Row, member: UnionMemberInfo) {
  const { roleBase, post, lastLogoutTime } = member;
  // A post the table does not know is shown as an ordinary member, so name and skin are never
  // undefined.
  const [name, skin] = posts[post] ?? posts[Post.MEMBER];
  // Set for every member, not just for the leader, so a row that is filled again with somebody
  // else loses the leader's ground.
  row.ground.visible = post === Post.LEADER;
  row.head.setRoleBase(roleBase);
  row.head.setTopLeftLv(roleBase.lv);
  row.head.setHeadGray(!isOnline(member));
  row.head.on('tap', row, () => {
    SoundManager.playOnClickSound();
    HeroInfoDialog.instance.show(roleBase);
  });
  row.txtName.rawText = roleBase.name;
  row.post.label = name;
  row.post.skin = skin;
  row.txtSeen.text = isOnline(member) ? '在线' : toClockHMSBefore(lastLogoutTime);
  row.txtSeen.color = isOnline(member) ? gain : inkSoft;
}
