import { Global } from '../../../base/Global';
import { offered } from '../../../base/offered';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { sayClosed } from '../../../boot/platform/payment';
import { queryOf } from '../../../boot/web';
import { store } from '../../../engine/store';
import { fieldsOf } from '../answers';
import { plainCard } from '../cards';
import { sdk } from '../sdk';
import { till } from './cashier';
import { item, order, player, server } from './facts';
import { serviceProgram } from './serviceProgram';

const state = store(
  class {
    /** What its cards show, as the publisher has told it last. */
    card?: ReturnType<typeof fieldsOf>;
  },
);

const dataOf = (answer: unknown) => fieldsOf(fieldsOf(answer).data);

const role = {
  'role-server_id': server.id,
  'role-role_id': player.uuid,
  'role-role_level': player.level,
  'role-role_vip': player.vip,
};
const names = { 'role-server_name': server.name, 'role-role_name': player.name };
const tell = (event: number) =>
  sdk('kelzanSdk.updateRole', {
    data: { 'role-event': event, ...role, ...names, 'role-combat_num': player.power },
  });

const mayPay = till('kelzanSdk.userCheckpay', { data: { ...role, 'role-combat_num': player.power } });

export const KelzanChannel: HostAdapter = {
  async onShow() {
    const card = dataOf(await sdk('kelzanSdk.getShareInfo', { data: {} })());
    if (card.title) state.card = card;
  },
  reportLogin: tell(1),
  reportCreate: tell(2),
  reportLevelUp: tell(3),

  /** Each step waits for the one before. */
  async pay(bought) {
    if (!offered('kelzanSdk.checkPay')) {
      sayClosed();
      return;
    }
    const { check } = dataOf(await mayPay());
    if (check !== 1 && check !== 2) return;
    const orderNo = order.dotted(bought);
    await till('kelzanSdk.checkPay', {
      data: {
        'order-currency': 'CNY',
        'order-cp_order_id': orderNo,
        'order-product_price': item.price(bought),
        'order-product_id': bought.buyID,
        'order-product_cnt': 1,
        'order-product_name': bought.name,
        'order-product_desc': bought.desc,
        'order-ext': '',
        'role-event': '5',
        ...role,
        ...names,
      },
    })();
    await sdk('kelzanSdk.mpPayQuery', { data: { 'order-cp_order_id': orderNo } })();
  },

  onShareAppMessage() {
    const { card } = state;
    if (!card) return plainCard();
    const query = `${Global.getShareQuery()}&${queryOf({ state: String(card.state) })}`;
    return { title: card.title, imageUrl: card.images, query };
  },
  platCustomerService: serviceProgram('kelzan'),
};
