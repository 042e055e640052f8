/*
 * Reports roles, takes payment and checks words through the `Rbgame` programs. Role facts are
 * shared by reports and orders and read when a call is made. The word check translates the place
 * of writing into a number and the returned status into a verdict.
 */
import type { HostAdapter } from '../../../boot/platform/hooks';
import { SENSITIVE, wordChecks } from '../../../boot/platform/wordChecks';
import { cardsWith, idleTitles } from '../cards';
import { sdk, service } from '../sdk';
import { wordCheck, written } from '../words';
import { cashier } from './cashier';
import { item, order, player, server } from './facts';

const role = {
  role_id: player.uuid,
  role_name: player.name,
  role_level: player.level,
  server_id: server.id,
  server_name: server.name,
  role_vip: player.vip,
};
/**
 * The program is prepared once for a report type, but the name is looked up at the time of the
 * report; a player without one is not reported.
 */
function tell(report_type: string) {
  const report = sdk('Rbgame.rbReportRoleInfo', { ...role, role_power: player.powerText, report_type });
  return () => {
    if (player.name()) report();
  };
}

export const RbChannel = {
  reportLogin: tell('entergame'),
  reportCreate: tell('createrole'),
  reportLevelUp: tell('roleupgrade'),
  pay: cashier('Rbgame.rbPay', {
    product_name: item.name,
    product_id: item.id,
    order_id: order.ofApp,
    product_price: item.price,
    extends_param1: player.id,
    extends_param2: item.id,
    ...role,
  }),
  onShareAppMessage: cardsWith(idleTitles),
  platCustomerService: service('Rbgame.rbBindMobile'),
} satisfies HostAdapter;

/** How its check calls the places where players write. */
const scenes: Readonly<Record<string, number>> = { chat: 4, mail: 4, createrole: 1, union: 1 };
const PASSED = 1001;
const REFUSED = 4001;

// A place outside `scenes` is sent as 2. A status other than 1001 and 4001 gives undefined, which
// is neither a pass nor a refusal.
wordChecks.rb = wordCheck(
  ['Rbgame.rbMsgSecCheck', { content: written.text, scene: (_text, source) => scenes[source] ?? 2 }],
  ({ status }, text) => (status === PASSED ? { text } : status === REFUSED ? SENSITIVE : undefined),
);
