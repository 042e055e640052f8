// The ways to the great holidays, whose groups several events fill.
import { Panel } from '../../../src/data/Panel';
import { cityIcons } from '../icons';

cityIcons({
  [Panel.EVENTS_410]: { name: '国庆盛典', order: 6, hasTime: true },
  [Panel.EVENTS_411]: { name: '全民狂欢', order: 8, hasTime: true },
  [Panel.EVENTS_412]: { name: '合服庆典', order: 11 },
  [Panel.EVENTS_4301]: { name: '群星荟萃', order: 11, hasTime: true },
  [Panel.EVENTS_4401]: { name: '仙缘降世', order: 11, hasTime: true },
});
