import { Global } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { offered } from '../../base/offered';
import { settings } from '../../boot/platform/settings';
import { randomInt } from '../../engine/clock';
import { sayNotOpen } from '../../uikit/entry';
import { appObject, inApp, pathInApp } from './inApp';

/** What friends see when the player tells them about the game; who taps it begins where he plays. */
export interface Card {
  title: string;
  imageUrl: string;
  query: string;
}

export const oneOf = <T>(all: readonly T[]): T => all[randomInt(0, all.length - 1)];

/** One of these titles, with one of the three pictures that come with the app's package. */
export const cardsWith = (titles: readonly string[]) => (): Card => ({
  title: Lang.getLang(oneOf(titles)),
  imageUrl: `images/${randomInt(0, 2)}.jpg`,
  query: Global.getShareQuery(),
});

/** Always the same one. */
export const plainCard = (title = TEN_DRAWS): Card => ({
  title: Lang.getLang(title),
  imageUrl: 'images/0.jpg',
  query: Global.getShareQuery(),
});

/** What friends see when the player tells them by the app's own menu. Some apps take it where others are told of it. */
export function offerCard(card: () => object) {
  if (inApp('showSharePanel')) Object.assign(Reflect.get(globalThis, appObject()), { onShareAppMessage: card });
  else inApp('onShareAppMessage')?.(card);
}

/** Lets the player send a card to his friends. Where he can't, he reads that, and nobody has sent anything. */
export function sendCard(card: object, path = pathInApp('shareAppMessage')): boolean {
  const openMenu = inApp('showSharePanel');
  if (openMenu && !offered(path)) {
    offerCard(() => card);
    openMenu();
    return true;
  }
  let isSent = true;
  const miss = () => {
    isSent = false;
    sayNotOpen();
  };
  const { cardTemplate: templateId } = settings;
  offered(path, miss)(templateId ? { ...card, templateId } : card);
  return isSent;
}

const STRATEGY = '正统策略，沙场点兵战三国';
const BATTLES = '万人攻防，三国一统是自立为王还是还政汉室';
const CONQUEST = '攻城略地，血染山河寸土必争';
const GIFT = '有人@我 点击领取648大礼包！';

export const warTitles = [STRATEGY, BATTLES, CONQUEST, GIFT];
export const epicTitles = [
  STRATEGY,
  BATTLES,
  CONQUEST,
  '吾乃受命于天，带甲百万，良将千员。任天下之智力，以道御之，孰敢来犯!',
  '收集名将，完成昔日豪强未竟之事。征战四方，感受四面臣服八方来朝。',
  '联合豪杰，与志同道合之辈终结战乱！加入我，一起来匡扶汉室',
];
const TEN_DRAWS = '乘风破浪的战士们，开局就送十连抽！';
export const newcomerTitles = [TEN_DRAWS, '新主公见面礼：百次招募', '稀有武将等你来领'];
export const pardomelTitles = [
  '一夜连升三十级，快来看看我的城',
  '挂机一晚，醒来满仓元宝',
  '这套阵容无人能挡，不服来战',
  '五百层通天塔，你能爬到第几层',
  '三国大乱斗，就等你上场',
];
export const callTitles = ['三国乱世，就差你一个主公', '兄弟，城门要破了，快来帮忙', '今晚攻城，速来集合'];
export const idleTitles = [
  TEN_DRAWS,
  '登录就送五星武将，快来挑一个',
  '睡一觉起来，武将自己升了十级',
  '不用肝也能变强的三国',
  '离线也有收益，主公快来领',
];
