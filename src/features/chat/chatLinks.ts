import { type Content, contentOf, textIn as text } from '../../gamekit/chatText';
import { type ChatMsgInfo, Msg, PanelManager } from '../../uikit/panel';
import { hasPageFor } from '../../uikit/panels/SystemOpen';

/** What a message leads to, by its `isJson`. */
export const Link = { HERO: 1, PANEL: 2, VIDEO: 3, RECRUITING: 4, GUILD_WAR: 5, TERRITORY_WAR: 6, SUPPORT: 7 } as const;

const ways: Record<number, (content: Content) => unknown> = {
  [Link.HERO]({ uuid, heroIndex }) {
    if (hasPageFor('GC_HERO_SHARE_DATA')) Msg.CG_HERO_SHARE_DATA(0, text(uuid), Number(heroIndex) || 0);
  },
  [Link.PANEL]: ({ panelID }) => PanelManager.open(Number(panelID)),
  [Link.VIDEO]: ({ videoUuid }) => Msg.CG_COMBAT_LOOK_VIDEO(text(videoUuid), 1),
  [Link.RECRUITING]({ unionUuid }) {
    // Only the guild's own pages hear of those who want to join.
    if (hasPageFor('GC_UNION_APPLY_JOIN')) Msg.CG_UNION_APPLY_JOIN(text(unionUuid));
  },
  [Link.GUILD_WAR]() {
    if (hasPageFor('GC_UNION_WAR_GET_INVITE')) Msg.CG_UNION_WAR_GET_INVITE();
  },
  [Link.TERRITORY_WAR]() {
    if (hasPageFor('GC_UNION_TERR_WAR_GET_INVITE')) Msg.CG_UNION_TERR_WAR_GET_INVITE();
  },
};

export const leadsOn = (message: ChatMsgInfo) => message.isJson in ways && contentOf(message) !== undefined;

export function followLink(message: ChatMsgInfo) {
  const content = contentOf(message);
  if (content) ways[message.isJson]?.(content);
}
