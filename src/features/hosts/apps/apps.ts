import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import type { HostMusic } from '../../../base/SoundManager';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { HostKind } from '../../../boot/platform/codes';
import { priceOf } from '../../../boot/platform/payment';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { meituanShortcut, onApps, onDouyin, onQQ, onQuickGames, onWeChat, zuOnAlipay } from '../channels/channels';
import { inApp } from '../inApp';
import type { App } from './appHost';
import { COINS, payInChat } from './cashier';
import { downloaded, newPlayers, onePlayer } from './music';
import { qqAlone } from './qqAlone';

/** As QQ writes it, letter by letter. */
const isIos = () => String(fieldsOf(inApp('getSystemInfoSync')?.()).system).replace(/[^a-z]/gi, '') === 'ios';

/** Which advertisement has led the player here. */
function takeAdvertiser() {
  const { query } = fieldsOf(inApp('getLaunchOptionsSync')?.());
  if (query) Global.ownerOpenID = String(fieldsOf(query).channel || 'other');
}

/** Most have coins, a customer service, and count who is told of the game. */
const usual = {
  music: onePlayer,
  coins: () => COINS,
  chat: (item) => payInChat(item, priceOf(item)),
  counts: ['sent', 'seen by all'],
  publisher: onApps,
} satisfies App;

/** The apps with mini-games, by their host kinds. */
export const apps: Readonly<Record<string, App>> = {
  [HostKind.WX_MINI_GAME]: {
    ...usual,
    coins: () => (ChannelTests.isWxPdm2() ? 10 * COINS : COINS),
    publisher: onWeChat,
    services: [
      [ChannelTests.isDOMBISDK, 'customers'],
      [ChannelTests.isPELV8, 'contact'],
      [() => !!onWeChat()?.bindPhoneWithYzm, 'phone'],
      [() => ChannelTests.isPELV7() || ChannelTests.isPELV8(), 'club'],
    ],
  },
  [HostKind.QQ_MINI_GAME]: {
    music: newPlayers(isIos),
    coins: () => COINS,
    chat: (item) => payInChat(item, priceOf(item) * COINS, Lang.getLang('充值')),
    counts: ['sent'],
    publisher: () => onQQ() ?? qqAlone,
  },
  [HostKind.BILI_MINI_GAME]: usual,
  [HostKind.TAOBAO_GAME]: usual,
  [HostKind.ALIPAY_GAME]: {
    ...usual,
    onShow: takeAdvertiser,
    publisher: () => (ChannelTests.isDOMBIAlipay() ? zuOnAlipay : onApps()),
    lacks: ['sendShare2Php'],
  },
  [HostKind.KS_MINI_GAME]: {
    music: downloaded,
    coins: () => COINS,
    refuse: () => Toast.show('ios暂不支持支付'),
    publisher: onApps,
  },
  [HostKind.DY_MINI_GAME]: {
    publisher: onDouyin,
    lacks: ['onExitGame', 'share', 'onShareAppMessage', 'onShareTimeline', 'sendShare2Php'],
  },
  [HostKind.MINI_GAME]: { playsOn: true, shortcut: meituanShortcut, publisher: onQuickGames },
  [HostKind.OPPO_QUICK_GAME]: { music: onePlayer, publisher: onQuickGames },
};

/** Quick games are many apps, and some of them play music in ways of their own. */
export const quickGameMusic: Readonly<Record<string, HostMusic>> = {
  miniGame: downloaded,
  miniGame2: newPlayers(() => false),
};
