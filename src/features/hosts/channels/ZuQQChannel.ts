/*
 * Reports and pays through `wolquatSdk` on QQ, borrowing role, purchase facts and order test from
 * the zu channel but asking a service path of its own for orders.
 */
import type { HostAdapter } from '../../../boot/platform/hooks';
import { plainQuery } from '../../../boot/web';
import { say } from '../answers';
import { cardsWith, warTitles } from '../cards';
import { ANSWER, sdk } from '../sdk';
import { cashierByOrder, made } from './cashier';
import { player } from './facts';
import { isMade, purchase, role } from './ZuChannel';

/**
 * `more` widens the table for one event: the login adds four fields, while a level-up sends the
 * level alone.
 */
const tell = (event: string, more = {}) =>
  sdk('wolquatSdk.gameReport', event, role, { level: player.level, ...more }, ANSWER);

/** The zu family's build for QQ has services and reports of its own. */
export const ZuQQChannel: HostAdapter = {
  reportLogin: tell('enterGame', { vipLevel: player.vip, score: 0, isNew: 0, shareRole: 0 }),
  reportLevelUp: tell('levelUpgrade'),
  pay: cashierByOrder(
    { path: (bought) => `zusq/pay.php?${plainQuery(purchase(bought))}`, isMade },
    ['wolquatSdk.pay', made('data'), '', ANSWER],
    ({ code, message }) => {
      if (code !== 0) say(message);
    },
  ),
  onShareAppMessage: cardsWith(warTitles),
};
