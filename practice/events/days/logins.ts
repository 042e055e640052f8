// A festival that rewards whoever comes each day.

import { filled } from '../../items/template';
import { events, type Goods, ItemConst, Panel, type PracticeEvent } from '../kit';
import { loginDays } from './loginGifts';

/**
 * Registers the festival login pages, which differ only in panel and gifts. The goals, claims and
 * red dot come from loginDays, while festivalLogins adds the shared name and its own message, with
 * a text for each day.
 */
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_SHOULINGDAN } = ItemConst;

function festivalLogins(page: Panel, giftOf: (day: number) => Goods) {
  const { listed, ...logins } = loginDays(page, giftOf);
  const about: PracticeEvent = {
    ...logins,
    name: '登录有礼',
    show(player, { leftTime }) {
      // The day goes into the text, so gift 3 reads 登录第3天.
      const days = listed(player).map((gift) => ({ ...gift, desc: filled('登录第{1}天', gift.day) }));
      player.send.GC_QYLOGIN_QUERY({ leftTime, days });
    },
  };
  return { [page]: about };
}

// The amounts grow with the day; ITEM_JINJIEGUO has a base of 20 as well, so day 1 gives 30 and
// day 3 gives 50.
events({
  ...festivalLogins(Panel.FESTIVAL_LOGINS, (day) => ({
    [ITEM_ZUANSHI]: 50 * day,
    [ITEM_YINGHUN]: 400 * day,
    [ITEM_JINJIEGUO]: 20 + 10 * day,
  })),
  ...festivalLogins(Panel.FESTIVAL_LOGINS_3771, (day) => ({
    [ITEM_ZUANSHI]: 50 * day,
    [ITEM_GOLD]: 20_000 * day,
  })),
  ...festivalLogins(Panel.FESTIVAL_LOGINS_3781, (day) => ({
    [ITEM_ZUANSHI]: 50 * day,
    [ITEM_SHOULINGDAN]: 10 * day,
  })),
});
