/*
 * Describes the four festival pages: one of tasks and three of packs, two of which add a daily
 * offer.
 */
import { dailyOffer, eventPacks, eventTasks, scene, signButton } from '../../../gamekit/kit';

/**
 * One name yields both pictures, so festival_day needs fuli/festival_day.jpg as well as
 * cn/fuli/festival_day.png.
 */
const look = (name: string) => ({
  ground: `fuli/${name}.jpg`,
  title: `cn/fuli/${name}.png`,
});
const shop = (name: string, about: string) => eventPacks({ ...look(name), about, isNamed: true }, dailyOffer());

export const FestivalDabiaoPanelScene = scene(
  'fuli/FestivalDabiaoPanel',
  eventTasks(
    { ...look('festival_goals'), about: '活动期间达到指定次数可领取奖励' },
    signButton('help', { name: 'btnHelp', x: 430, y: 176 }),
  ),
);
export const FestivalShopPanelScene = scene(
  'fuli/FestivalShopPanel',
  shop('festival_shop', '每档均可获得对应的VIP经验'),
);
export const FestivalDayShopPanelScene = scene('fuli/FestivalDayShopPanel', shop('festival_day', '每日0点重置'));
/**
 * Has no daily offer, unlike the pages built with shop, so its panel must not look for those
 * parts.
 */
export const FestivalGiftPanelScene = scene(
  'fuli/FestivalGiftPanel',
  eventPacks({ ...look('festival_gifts'), isNamed: true }),
);
