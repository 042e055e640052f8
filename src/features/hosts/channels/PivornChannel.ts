/*
 * Reports roles to `pivornsdk` and pays there with the `data` that the game's own service returns
 * for an order.
 */
import type { HostAdapter } from '../../../boot/platform/hooks';
import { ANSWER, type Answer, sdk } from '../sdk';
import { cashierByOrder, made } from './cashier';
import { item, player, server } from './facts';

/**
 * Reports name the role by `player.uuid`, whereas the order below uses `player.id`.
 */
const tell = (what: string) =>
  sdk(
    `pivornsdk.role.${what}`,
    {
      server_id: server.id,
      server_name: server.name,
      role_name: player.name,
      role_level: player.level,
      role_id: player.uuid,
      vip_level: player.vip,
      balance: player.diamonds,
    },
    ANSWER,
  );

const order = {
  // The path needs no query, because an order with a `body` is posted as JSON.
  path: () => 'pivorn/pay.php',
  body: {
    product_id: item.id,
    product_name: item.name,
    product_desc: item.about,
    server_id: server.id,
    server_name: server.name,
    role_id: player.id,
    role_level: player.level,
    role_name: player.name,
    role_vip_level: player.vip,
    amount: item.price,
    user_id: player.account,
  },
  // Strictly the number 0: an answer without a code makes no order.
  isMade: ({ code }: Answer) => code === 0,
};

export const PivornChannel: HostAdapter = {
  reportLogin: tell('enter'),
  reportCreate: tell('create'),
  reportLevelUp: tell('upgrade'),
  pay: cashierByOrder(order, ['pivornsdk.payment', made('data'), ANSWER]),
};
