import { Global } from '../../../base/Global';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { HostKind } from '../../../boot/platform/codes';
import { priceOf } from '../../../boot/platform/payment';
import { Panel } from '../../../data/Panel';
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
    publisher: () => onWeChat[Global.GAME_PLATFORM],
    services: [
      [ChannelTests.isDOMBISDK, Panel.CUSTOMER_SERVICE],
      [ChannelTests.isPELV8, Panel.CUSTOMER_SERVICE_146],
      [() => !!onWeChat[Global.GAME_PLATFORM]?.bindPhoneWithYzm, Panel.PHONE_BINDING_291],
    ],
  },
  [HostKind.QQ_MINI_GAME]: {
    music: newPlayers(isIos),
    coins: () => COINS,
    chat: (item) => payInChat(item, priceOf(item) * COINS, ''),
    counts: ['sent'],
    publisher: () => onQQ[Global.GAME_PLATFORM] ?? qqAlone,
  },
};
