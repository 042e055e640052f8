import { HALF_HOUR } from '../../../base/durations';
import { Global } from '../../../base/Global';
import { Attr } from '../../../data/Attr';
import { RoleData } from '../../../data/RoleData';

/** Whole half hours, in hours. */
export const hoursOnline = (seconds: number) => Math.floor(seconds / HALF_HOUR) / 2;

/** How the report of what is said calls the places where it is said: world, system, guild, recruitment. */
const channelType: Readonly<Record<number, number>> = { 1: 2, 3: 4, 4: 5, 5: 3 };

const progress = () => ({
  srvid: Global.GLOBAL_SERVER_ID,
  rolelevel: RoleData.roleBase.lv,
  towerlv: RoleData.towerLv,
  rolename: RoleData.roleBase.name,
  power: RoleData.getAttr(Attr.ZHANDOULI) || RoleData.roleBase.zhandouli,
  currency: RoleData.getAttr(Attr.ZUANSHI),
  cproleid: Global.getAccount(),
});
const origin = () => ({ sname: Global.GLOBAL_SERVER_NAME, createroletime: RoleData.createTimeTS });

/** What a publisher's page is told of its player, in the order in which it wants it. */
export const roleReports = {
  enterCreate: () => ({ action: 'enterCreate', createroletime: RoleData.createTimeTS }),
  create: () => ({
    action: 'create_role',
    srvid: Global.GLOBAL_SERVER_ID,
    rolelevel: 1,
    towerlv: 0,
    rolename: RoleData.roleBase.name,
    cproleid: Global.getAccount(),
    ...origin(),
  }),
  enterGame: () => ({ action: 'enterGame', ...progress(), vip: RoleData.vipLv, ...origin() }),
  levelUp: () => ({ action: 'level_up', ...progress(), ...origin() }),
  online: (hours: number) => ({
    action: 'online_time',
    srvid: Global.GLOBAL_SERVER_ID,
    cproleid: Global.getAccount(),
    rolename: RoleData.roleBase.name,
    online: hours,
    createroletime: RoleData.createTimeTS,
  }),

  /** For the publisher's own service, which reads the chat. */
  chat: (text: string, chatType: number) => ({
    channel_type: channelType[chatType] ?? chatType,
    account_id: Global.GLOBAL_OPENID,
    role_id: Global.GLOBAL_ACCOUNT,
    server_id: Global.GLOBAL_SERVER_ID,
    level: RoleData.roleBase.lv,
    power: RoleData.getAttr(Attr.ZHANDOULI),
    time: Global.now,
    body: text,
  }),
  written: (text: string) => ({
    server_id: Global.GLOBAL_SERVER_ID,
    server_name: Global.GLOBAL_SERVER_NAME,
    content: text,
    role_id: Global.getAccount(),
    role_name: RoleData.roleBase.name,
  }),
};
