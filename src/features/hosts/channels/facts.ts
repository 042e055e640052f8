import { Global } from '../../../base/Global';
import { priceOf } from '../../../boot/platform/payment';
import { Attr } from '../../../data/Attr';
import { RoleData } from '../../../data/RoleData';
import type { BuyItemInfo } from '../../../net/records';

// What publishers want to know. Each calls it by names of his own.

export const server = {
  id: () => Global.GLOBAL_SERVER_ID,
  name: () => Global.GLOBAL_SERVER_NAME,
};

export const player = {
  /** The account on this server ... */
  id: () => Global.getAccount(),
  /** ... the role that plays there ... */
  uuid: () => RoleData.uuid,
  /** ... and the account without the server. */
  account: () => Global.GLOBAL_ACCOUNT,
  openId: () => Global.GLOBAL_OPENID,
  name: () => RoleData.roleBase.name,
  level: () => RoleData.roleBase.lv,
  vip: () => RoleData.vipLv,
  power: () => RoleData.roleBase.zhandouli,
  powerText: () => String(RoleData.getAttr(Attr.ZHANDOULI)),
  diamonds: () => RoleData.getAttr(Attr.ZUANSHI),
  coins: () => RoleData.getAttr(Attr.JINBI),
  guild: () => RoleData.unionName,
  guildPost: () => RoleData.unionIdentity,
  begun: () => RoleData.createTimeTS,
};

export const build = {
  app: () => Global.GLOBAL_APPID,
  offer: () => String(Global.GLOBAL_MI_OFFER_ID),
  gameKey: () => Global.SDK_CONF.game_key ?? '',
  gid: () => Global.SDK_CONF.gid ?? '',
  subGid: () => Global.SDK_CONF.sub_gid ?? '',
  userId: () => Global.KP_UID,
};

/** What is bought. */
export const item = {
  id: ({ buyID }: BuyItemInfo) => buyID,
  name: ({ name }: BuyItemInfo) => name,
  about: ({ desc }: BuyItemInfo) => desc,
  /** In yuan ... */
  price: priceOf,
  /** ... and in its hundredths. */
  cents: (what: BuyItemInfo) => priceOf(what) * 100,
};

const thisSecond = () => Math.floor(Global.now / 1000) * 1000;

/** Names that orders get before the publisher knows of them. Others may buy in the same second: each has the player in it. */
export const order = {
  ofPlayer: () => `cp_${thisSecond()}${Global.getAccount()}`,
  ofApp: () => `${Global.GLOBAL_APPID}_${thisSecond()}${Global.getAccount()}`,
  dotted: ({ buyID }: BuyItemInfo) =>
    [Global.getAccount(), Math.floor(Global.now), buyID, Global.GLOBAL_REGION].join('.'),
  /** What comes back to the game server with the payment. */
  purpose: ({ buyID }: BuyItemInfo) => `${Global.getAccount()}#${buyID}`,
};

/** In seconds, with their fraction. */
export const now = () => Global.now / 1000;
export const nowText = () => String(now());
