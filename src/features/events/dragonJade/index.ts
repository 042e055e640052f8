import { eventDialog, eventPage, Panel } from '../../../gamekit/events/page';
import { GeneralsGift } from './GeneralsGift';
import { LongYuChooseJob } from './LongYuChooseJob';
import { LongYuExchange } from './LongYuExchange';
import { LongYuExchange2 } from './LongYuExchange2';
import { LongYuSelectPanel } from './LongYuSelectPanel';

eventPage(LongYuExchange, { ids: [Panel.GEAR_EXCHANGE], results: ['GC_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE'] });
eventDialog(LongYuSelectPanel);
eventDialog(LongYuChooseJob);
eventPage(LongYuExchange2, { ids: [Panel.DRAGON_EXCHANGE] });
eventPage(GeneralsGift, {
  ids: [Panel.GENERAL_GIFT, Panel.GENERAL_GIFT_3085, Panel.GENERAL_GIFT_4306, Panel.GENERAL_GIFT_4406],
});
