import { Global } from '../../../base/Global';
import { priceOf } from '../../../boot/platform/payment';
import { Attr } from '../../../data/Attr';
import { RoleData } from '../../../data/RoleData';
import type { BuyItemInfo } from '../../../net/records';

// What the shell and its channels are told, in the order in which they want it.

/** Who has done what. */
export const roleRecord = (action: string) => ({
  action,
  srvid: Global.GLOBAL_SERVER_ID,
  srvidname: Global.GLOBAL_SERVER_NAME,
  roleid: Global.getAccount(),
  rolename: RoleData.roleBase.name,
  createroletime: RoleData.createTimeTS,
  rolelevel: RoleData.roleBase.lv,
  vip: RoleData.vipLv,
  balance: RoleData.getAttr(Attr.ZUANSHI),
});

/** What the shell's cashier is to be paid for. */
export const paymentRecord = (item: BuyItemInfo, order_id: string, subject: string) => ({
  price: priceOf(item),
  order_id,
  srvid: Global.GLOBAL_SERVER_ID,
  srvidname: Global.GLOBAL_SERVER_NAME,
  roleid: Global.getAccount(),
  rolename: RoleData.roleBase.name,
  rolelevel: RoleData.roleBase.lv,
  goods_id: item.buyID,
  subject,
});

const joined = (...parts: (string | number)[]) => parts.join('.');

/** Two orders of one second and one product are the same one. */
export const orderId = ({ buyID, region }: BuyItemInfo) =>
  joined(Global.getAccount(), Math.floor(Global.now / 1000) * 1000, buyID, region);

/** Of a channel that wants to know of each order before it is paid. */
export const orderNo = (item: BuyItemInfo) =>
  joined(Global.getAccount(), Global.now, item.buyID, item.region, priceOf(item));

export const orderQuery = (item: BuyItemInfo, order: string, isIos: boolean) => ({
  account: Global.getAccount(),
  payid: item.buyID,
  role: RoleData.roleBase.name,
  money: priceOf(item),
  cnt: 1,
  name: item.name,
  desc: item.desc,
  sid: Global.GLOBAL_SERVER_ID,
  uuid: RoleData.uuid,
  openid: Global.GLOBAL_OPENID,
  orderNo: order,
  isIos: Number(isIos),
});
