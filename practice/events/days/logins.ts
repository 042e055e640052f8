// A festival that rewards whoever comes each day.
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { filled } from '../../items/template';
import type { Goods } from '../../kit';
import { events, type PracticeEvent } from '../frame';
import { loginDays } from './loginGifts';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_SHOULINGDAN } = ItemConst;

function festivalLogins(family: string, giftOf: (day: number) => Goods): PracticeEvent {
  const { listed, ...logins } = loginDays(family, giftOf);
  return {
    ...logins,
    name: '登录有礼',
    show(player, { leftTime }) {
      const days = listed(player).map((gift) => ({ ...gift, desc: filled('登录第{1}天', gift.day) }));
      player.send.GC_QYLOGIN_QUERY({ leftTime, days });
    },
  };
}

events({
  [Panel.FESTIVAL_LOGINS]: festivalLogins('festivalLogins', (day) => ({
    [ITEM_ZUANSHI]: 50 * day,
    [ITEM_YINGHUN]: 400 * day,
    [ITEM_JINJIEGUO]: 20 + 10 * day,
  })),
  [Panel.FESTIVAL_LOGINS_3771]: festivalLogins('harvestLogins', (day) => ({
    [ITEM_ZUANSHI]: 50 * day,
    [ITEM_GOLD]: 20_000 * day,
  })),
  [Panel.FESTIVAL_LOGINS_3781]: festivalLogins('springLogins', (day) => ({
    [ITEM_ZUANSHI]: 50 * day,
    [ITEM_SHOULINGDAN]: 10 * day,
  })),
});
