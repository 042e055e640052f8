/*
 * Registers a picture shot for each festival page, pairing the panel instance with the action that
 * opens it.
 */
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, shots } from '../../../uikit/shots';
import { hostOf } from '../host/hosts';
import { FestivalDabiaoPanel } from './FestivalDabiaoPanel';
import { FestivalDayShopPanel, FestivalGiftPanel, FestivalShopPanel } from './festivalShops';

/**
 * Returns a function, so the host is looked up when the shot is taken and not while this module
 * loads. The shop shot goes through PanelManager instead.
 */
const page = (id: Panel) => () => hostOf(Panel.FESTIVAL).show(id);

shots({
  festivalGoals: () => opened(FestivalDabiaoPanel.instance, page(Panel.FESTIVAL_GOALS), 300),
  festivalShop: () => opened(FestivalShopPanel.instance, () => PanelManager.open(Panel.FESTIVAL_SHOP), 300),
  festivalDayShop: () => opened(FestivalDayShopPanel.instance, page(Panel.FESTIVAL_SHOP_3767), 300),
  festivalGifts: () => opened(FestivalGiftPanel.instance, page(Panel.FESTIVAL_GIFTS), 300),
});
