/*
 * Serves a publisher whose programs live under `mini_sdk`: role reports, payment, cards and a word
 * check. The role reports share one table, in which an action replaces just the fields that matter
 * to it. The login also asks whether payment may be shown and keeps the answer in
 * `Global.noCharge`.
 */
import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { settings } from '../../../boot/platform/settings';
import { SENSITIVE, wordChecks } from '../../../boot/platform/wordChecks';
import { fieldsOf } from '../answers';
import { callTitles, cardsWith, oneOf } from '../cards';
import { sdk } from '../sdk';
import { wordCheck, written } from '../words';
import { cashier } from './cashier';
import { item, nowText, order, player, server } from './facts';

const NONE = () => '-1';
/**
 * What an action does not pass keeps its default: 'create' sends its own `timeCreate`, while
 * `timeLevelUp` stays '-1' and `extra` stays 'extra'.
 */
const tell = (action: string, { timeLevelUp = NONE, timeCreate = NONE, extra = (): string => 'extra' } = {}) =>
  sdk('mini_sdk.submitRinfo', {
    action,
    roleId: player.id,
    roleLevel: player.level,
    roleName: player.name,
    serverId: server.id,
    serverName: server.name,
    partyName: '无',
    timeLevelUp,
    vip: player.vip,
    extra,
    timeCreate,
    balance: 0,
  });
const enter = tell('enter');
const isShowPay = sdk('mini_sdk.isShowPay', { role_level: player.level });
const standardCard = cardsWith(callTitles);

export const VoChannel = {
  async reportLogin() {
    // Not awaited, so the question about payment does not depend on the report's answer.
    enter();
    const { show } = fieldsOf(fieldsOf(await isShowPay()).data);
    // True gives 0 and false gives 1. Without a clear answer the earlier value stays.
    if (typeof show === 'boolean') Global.noCharge = show ? 0 : 1;
  },
  reportCreate: tell('create', { timeCreate: nowText }),
  reportLevelUp: tell('up_level', { timeLevelUp: nowText }),
  reportChangeName: tell('update', { extra: player.name }),
  pay: cashier('mini_sdk.pay', {
    order_amt: item.price,
    cp_order_no: order.ofPlayer,
    role_id: player.id,
    role_name: player.name,
    role_level: player.level,
    server_id: server.id,
    server_name: server.name,
    product_id: item.id,
    product_name: item.name,
    product_amount: 1,
    // An empty description falls back to the name, so 月卡 without one is described as 月卡.
    product_desc: (bought) => bought.desc || bought.name,
    cp_ext: item.id,
  }),
  /** Its pictures have to be known to the app. */
  onShareAppMessage() {
    const { cardPictures } = settings;
    if (!cardPictures.length) return standardCard();
    // Address and id are taken from the same entry, since they describe one picture.
    const { address, id } = oneOf(cardPictures);
    return { ...standardCard(), imageUrl: address, imageUrlId: id };
  },
} satisfies HostAdapter;

wordChecks.vo = wordCheck(
  ['mini_sdk.contentCheck', { content: written.text, scene: written.scene }],
  ({ data }, text) => {
    const { pass } = fieldsOf(data);
    // Compares with true and false themselves, so an answer without `pass` is not mistaken for a
    // refusal.
    return pass === true ? { text } : pass === false ? SENSITIVE : undefined;
  },
);
