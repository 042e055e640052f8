import { clock } from '../../engine/clock';
import { store } from '../../engine/store';
import { ReceiveOrder } from '../../net/receive';
import { endIn } from '../../uikit/countdown';
import { Msg, RoleData, receive, type UnionInfo, type UnionMemberInfo } from '../../uikit/panel';
import { askHall } from './guildQuestion';

export const Post = { LEADER: 1, OFFICER: 2, MEMBER: 3 } as const;

const noNews = { millDot: 0, unionWarDot: 0, ectypeDot: 0, taskDot: 0, unionTerrDot: 0, redBagDot: 0 };

/**
 * The player's guild. Read it when a button is pressed: a post can be lost while a dialog is open. Pages that can be opened
 * from elsewhere than the hall ask for it first: `GuildData.fetch()`
 */
export const GuildData = store(
  class {
    /** One of `Post`. */
    userPost: number = Post.MEMBER;
    /** Nothing without a guild, and before the server has told. */
    unionData?: UnionInfo;
    members: readonly UnionMemberInfo[] = [];
    /** When the player can sign in again, by the game's clock; 0 is now. */
    signInAt = 0;
    /** Somebody wants to be let in. */
    hasApply = false;
    /** 1 where there is something new. */
    dots = { ...noNews, unionTerrDot: 1 };

    /** Asks for it, if nothing is known yet: whoever has not been in the hall. */
    fetch() {
      if (!this.unionData) askHall(Msg.CG_UNION_QUERY);
    }

    get isOfficer() {
      return this.userPost <= Post.OFFICER;
    }
    get canSignIn() {
      return clock.now >= this.signInAt;
    }
    get lv() {
      return this.unionData?.lv ?? 0;
    }
  },
);

/** Nothing is left of a guild that the player has lost, be it while he was away. */
function forget() {
  GuildData.unionData = undefined;
  GuildData.members = [];
  GuildData.userPost = Post.MEMBER;
  RoleData.roleBase.unionUuid = '';
}

receive(
  {
    GC_UNION_QUERY({ post, members, union, signIn, hasApply, ...dots }) {
      GuildData.userPost = post;
      GuildData.members = members;
      GuildData.unionData = union;
      GuildData.signInAt = endIn(signIn);
      GuildData.hasApply = hasApply === 1;
      GuildData.dots = dots;
      RoleData.roleBase.unionUuid = union.unionUuid;
    },
    GC_CLOSE_PAGE(dots) {
      GuildData.dots = dots;
    },
    GC_UNION_APPLY_JOIN() {
      GuildData.hasApply = true;
    },
    GC_UNION_APPLY_MSG({ applies }) {
      GuildData.hasApply = applies.length > 0;
    },
    GC_UNION_AGREE_JOIN_UPDATE_MEMBER({ members }) {
      GuildData.members = members;
      const own = members.find(({ roleBase }) => roleBase.uuid === RoleData.uuid);
      if (own) GuildData.userPost = own.post;
    },
    GC_UNION_CHANGE_MSG({ union }) {
      GuildData.unionData = union;
    },
    GC_UNION_SIGN_IN({ union, signIn }) {
      GuildData.unionData = union;
      GuildData.signInAt = endIn(signIn);
    },
    GC_UNION_LEAVE: forget,
    GC_ZZ_HUMAN_INFO({ unionIdentity }) {
      if (!unionIdentity) forget();
    },
  },
  ReceiveOrder.STORES,
);
