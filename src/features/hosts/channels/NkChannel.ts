/*
 * Fits the game to the host programs under `sdk`: reports, payment, cards and a word check. Facts
 * about player, server and item are handed over as functions, so they are read when a call is made
 * and not when this table is built. Paying asks the game's own service for an order first, whose
 * answer fills `cpOrderSn` and `attach`.
 */
import { Global } from '../../../base/Global';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { SENSITIVE, wordChecks } from '../../../boot/platform/wordChecks';
import { withQuery } from '../../../boot/web';
import { Msg } from '../../../net/Msg';
import { fieldsOf } from '../answers';
import { cardsWith, sendCard, warTitles } from '../cards';
import { ANSWER, sdk, service } from '../sdk';
import { wordCheck, written } from '../words';
import { cashierByOrder, made } from './cashier';
import { item, player, server } from './facts';

const tellLogin = sdk('sdk.setRoleLoginEvent', server.id, server.name, player.id, player.name, player.level);
const ignore = () => {};

export const NkChannel = {
  reportLoading: sdk('sdk.setLoadingCmp'),
  reportCreate: sdk('sdk.setCreateRoleEvent', server.id, server.name, player.id, player.name),
  /** Who has no name yet has not begun. */
  reportLogin() {
    if (player.name()) tellLogin();
  },
  pay: cashierByOrder(
    {
      // An item that costs 6 is asked for with `amount=6` here, while the app is told 600, in
      // cents.
      path: (bought) =>
        withQuery('nekadol/getOrderInfo.php', {
          amount: item.price(bought),
          roleId: Global.getAccount(),
          buyId: bought.buyID,
        }),
      isMade: ({ code }) => code === 200,
    },
    [
      'sdk.payOrder',
      {
        cpOrderSn: made('cpOrderSn'),
        amount: item.cents,
        propName: item.name,
        serverId: server.id,
        roleId: player.id,
        roleLevel: player.level,
        attach: made('attach'),
      },
      ANSWER,
    ],
  ),
  /** Its program chooses title and picture. */
  share() {
    // Both outcomes are ignored: the game server hears of the share as soon as `sendCard` reports
    // success.
    const card = { type: 0, query: Global.getShareQuery(), success: ignore, fail: ignore };
    if (sendCard(card, 'sdk.shareAppMessage')) Msg.CG_SHARE_PLATFORM_FIRST_INVATE();
  },
  onShareAppMessage: cardsWith(warTitles),
  miniGameToH5: service('sdk.toBindAccount'),
} satisfies HostAdapter;

// Code and label must both fit: code 1 with label 200 is refused just like a wrong code.
wordChecks.nk = wordCheck(['sdk.wxCheckWord', { content: written.text }, ANSWER], ({ code, data }, text) =>
  code === 1 && fieldsOf(data).label === 100 ? { text } : SENSITIVE,
);
