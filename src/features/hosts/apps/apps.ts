import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { HostKind } from '../../../boot/platform/codes';
import { priceOf } from '../../../boot/platform/payment';
import { fieldsOf } from '../answers';
import { onQQ, onWeChat } from '../channels/channels';
import type { App } from './appHost';
import { COINS, payInChat } from './cashier';
import { inApp } from './inApp';
import { newPlayers, onePlayer } from './music';
import { qqAlone } from './qqAlone';

/** As QQ writes it, letter by letter. */
const isIos = () => String(fieldsOf(inApp('getSystemInfoSync')?.()).system).replace(/[^a-z]/gi, '') === 'ios';

/** The apps with mini-games, by their host kinds. */
export const apps: Readonly<Record<string, App>> = {
  [HostKind.WX_MINI_GAME]: {
    music: onePlayer,
    coins: () => (ChannelTests.isWxPdm2() ? 10 * COINS : COINS),
    chat: (item) => payInChat(item, priceOf(item)),
    counts: ['sent', 'seen by all'],
    publisher: onWeChat,
    services: [
      [ChannelTests.isDOMBISDK, 'customers'],
      [ChannelTests.isPELV8, 'contact'],
      [() => !!onWeChat()?.bindPhoneWithYzm, 'phone'],
    ],
  },
  [HostKind.QQ_MINI_GAME]: {
    music: newPlayers(isIos),
    coins: () => COINS,
    chat: (item) => payInChat(item, priceOf(item) * COINS, ''),
    counts: ['sent'],
    publisher: () => onQQ() ?? qqAlone,
  },
};
