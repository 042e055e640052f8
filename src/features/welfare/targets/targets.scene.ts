/*
 * Lays out four pages of tasks with one template.
 */
import { at, eventTasks, mark, middle, scene } from '../../../gamekit/kit';

/**
 * From 'days' come center/days.jpg and cn/center/days.png.
 */
const look = (name: string) => ({
  ground: `center/${name}.jpg`,
  title: `cn/center/${name}.png`,
});

export const MonthlyTemplateScene = scene(
  'yuying/monthly/MonthlyTemplate',
  eventTasks(
    { ...look('monthly'), about: '活动期间达到指定次数可领取奖励' },
    mark({ text: '（奖励通过邮件发送）', ...at(14, 200, 420, 36), ...middle }),
  ),
);
export const SumDayGiftPanelScene = scene('yuying/welfare/SumDayGiftPanel', eventTasks({ ...look('days'), about: '' }));
export const WorkGiftPanelScene = scene('yuying/welfare/WorkGiftPanel', eventTasks(look('week')));
/**
 * Starts without pictures because ChargeActPanel puts in those of the open tab.
 */
export const ChargeActPanelScene = scene('yuying/welfare/ChargeActPanel', eventTasks({}));
