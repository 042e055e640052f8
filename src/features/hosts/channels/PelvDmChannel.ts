/*
 * Reports roles to `mini_sdk` and takes payment there, with one shared table of role facts that
 * are read at the time of the call.
 */
import type { HostAdapter } from '../../../boot/platform/hooks';
import { sdk } from '../sdk';
import { cashier } from './cashier';
import { item, now, order, player, server } from './facts';

/**
 * Spread into reports and orders alike: a key changed here changes both.
 */
const role = {
  server_id: server.id,
  server_name: server.name,
  role_id: player.id,
  role_name: player.name,
  role_level: player.level,
};
const tell = sdk('mini_sdk.role', { ...role, update_time: now });

/** Whatever happens to a role, it is told the same. */
export const PelvDmChannel: HostAdapter = {
  reportLogin: tell,
  reportCreate: tell,
  reportLevelUp: tell,
  pay: cashier('mini_sdk.pay', {
    cp_order_num: order.ofPlayer,
    total_fee: item.cents,
    ...role,
    product_id: item.id,
    ext: item.id,
    vip_level: player.vip,
  }),
};
