// A festival that rewards whoever comes each day.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { filled } from '../items/template';
import { events } from './frame';
import { cityIcons } from './icons';
import { loginDays } from './loginGifts';

const { listed, ...logins } = loginDays('festivalLogins', (day) => ({
  [ItemConst.ITEM_ZUANSHI]: 50 * day,
  [ItemConst.ITEM_YINGHUN]: 400 * day,
  [ItemConst.ITEM_JINJIEGUO]: 20 + 10 * day,
}));

cityIcons({ [Panel.FESTIVAL]: { name: '节日庆典', order: 5 } });
events({
  [Panel.FESTIVAL_LOGINS]: {
    ...logins,
    name: '登录有礼',
    show(player, { leftTime }) {
      const days = listed(player).map((gift) => ({ ...gift, desc: filled('登录第{1}天', gift.day) }));
      player.send.GC_QYLOGIN_QUERY({ leftTime, days });
    },
  },
});
