/*
 * Takes payment, offers share cards and checks words through the `tofsdk` programs.
 */
import type { HostAdapter } from '../../../boot/platform/hooks';
import { SENSITIVE, wordChecks } from '../../../boot/platform/wordChecks';
import { cardsWith, idleTitles } from '../cards';
import { ANSWER } from '../sdk';
import { wordCheck, written } from '../words';
import { cashier } from './cashier';
import { item, order, player, server } from './facts';

/**
 * The amount goes out in cents, so an item that costs 6 is charged as 600.
 */
export const TfChannel = {
  pay: cashier(
    'tofsdk.charge',
    {
      orderId: order.ofPlayer,
      goodsName: item.name,
      roleId: player.id,
      roleName: player.name,
      serverId: server.id,
      amount: item.cents,
      ratio: 10,
      mark: order.purpose,
    },
    ANSWER,
  ),
  onShareAppMessage: cardsWith(idleTitles),
} satisfies HostAdapter;

// Strictly code 0 passes; an answer with another code, or with none, counts as refused.
wordChecks.tf = wordCheck(['tofsdk.msgSecCheck', written.text, ANSWER], ({ code }, text) =>
  code === 0 ? { text } : SENSITIVE,
);
