/*
 * Serves a publisher whose programs live under `CSelvaneSDK`: role reports, payment, share cards,
 * customer service and a word check. Showing the app fetches the publisher's card into `state`,
 * and later shares lay it over the standard one. Role reports first ask the publisher for a
 * timestamp and are sent once it has come.
 */
import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { hostTold } from '../../../boot/platform/hostTold';
import { CHECK_FAILED, SENSITIVE, wordChecks } from '../../../boot/platform/wordChecks';
import { store } from '../../../engine/store';
import { fieldsOf } from '../answers';
import { cardsWith, newcomerTitles } from '../cards';
import { sdk, service } from '../sdk';
import { wordCheck, written } from '../words';
import { cashier } from './cashier';
import { item, order, player, server } from './facts';

const state = store(
  class {
    /** What its cards show, as the publisher has told it last. */
    card?: { title: string; imageUrl: string };
  },
);

const timestamp = sdk('CSelvaneSDK.Util.Tools.getTimestamp');
const who = { roleName: player.name, roleLevel: player.level, serverId: server.id, serverName: server.name };

/**
 * The time cannot be a fact like the others, since it has to be awaited; it is handed to `report`
 * as an argument instead.
 */
function tell(reportType: string) {
  const report = sdk<[now: number]>('CSelvaneSDK.SDKReport.reportRole', {
    reportType,
    roleId: player.id,
    ...who,
    roleVip: player.vip,
    rolePower: player.powerText,
    createRoleTime: () => String(Global.now),
    roleFirstMoney: 0,
    roleTotalMoney: 0,
    roleOnlineTime: 0,
    roleTotalOnlineTime: 0,
    // Divides what it was handed by 1000: 1800000000250 becomes 1800000000.25.
    timestamp: (now) => now / 1000,
  });
  // Looks for the report program first, so that no timestamp is fetched in vain. A timestamp that
  // is zero or not a number gives way to the game's clock.
  return async () => {
    if (report.isThere()) report(Number(await timestamp()) || Global.now);
  };
}

/**
 * Here `roleId` is the uuid, while the reports above send `player.id` under that key.
 */
const customer = {
  roleId: player.uuid,
  ...who,
  roleVip: player.vip,
  rolePower: player.power,
  all_login_days: -1,
  role_online_time: -1,
  all_pay_money: -1,
  all_pay_nums: -1,
  open_service_day: -1,
};
const isServed = sdk('CSelvaneSDK.CustomerService.check', customer);
const standardCard = cardsWith(newcomerTitles);

export const SelvaneChannel = {
  async onShow() {
    const { title, imageUrl } = fieldsOf(fieldsOf(await sdk('CSelvaneSDK.SDKGameShare.getShareContent')()).data);
    // Half a card is ignored, so the last complete one stays.
    if (title && imageUrl) state.card = { title: String(title), imageUrl: String(imageUrl) };
  },
  reportLogin: tell('entergame'),
  reportCreate: tell('createrole'),
  reportLevelUp: tell('roleupgrade'),
  pay: cashier('CSelvaneSDK.SDKPay.toPay', {
    productMoney: item.price,
    role_id: player.id,
    productName: item.name,
    productID: item.id,
    roleId: player.uuid,
    roleName: player.name,
    serverId: server.id,
    serverName: server.name,
    role_level: player.level,
    game_order_no: order.ofPlayer,
    extraData: order.purpose,
  }),
  // The publisher's card comes second and wins; while there is none, spreading undefined adds
  // nothing.
  onShareAppMessage: () => ({ ...standardCard(), ...state.card }),
  platCustomerService: service('CSelvaneSDK.CustomerService.contact', customer),
  async isshowService() {
    // A missing answer or a status that is merely truthy does not announce the service.
    if (fieldsOf(await isServed()).status === true) hostTold.offersService.come('customers');
  },
} satisfies HostAdapter;

// Inner data without `status: true` means refused, while no inner data at all means that the check
// itself failed: `{ data: {} }` gives `CHECK_FAILED`.
wordChecks.selvane = wordCheck(['CSelvaneSDK.SDKSensitiveWord.check', written.text, written.scene], (answer, text) => {
  const { data } = fieldsOf(answer.data);
  return fieldsOf(data).status === true ? { text } : data ? SENSITIVE : CHECK_FAILED;
});
