import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { GeneralsGift } from './GeneralsGift';
import { LongYuExchange } from './LongYuExchange';
import { LongYuExchange2 } from './LongYuExchange2';

const general = (page: Panel) => () => opened(GeneralsGift.instance, () => PanelManager.open(page), 1500);

shots({
  gearExchange: () => opened(LongYuExchange.instance, () => PanelManager.open(Panel.GEAR_EXCHANGE), 300),
  seaShop: () => opened(LongYuExchange2.instance, () => PanelManager.open(Panel.DRAGON_EXCHANGE), 300),
  general: general(Panel.GENERAL_GIFT),
  generalByDay: general(Panel.GENERAL_GIFT_3085),
  generalAtSea: general(Panel.GENERAL_GIFT_4306),
  generalInClouds: general(Panel.GENERAL_GIFT_4406),
});
