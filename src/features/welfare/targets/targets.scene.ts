import { at, box, eventTasks, mark, middle, piece, scene } from '../../../gamekit/kit';

const about = (text = '') =>
  box(
    at(0, 246, 520, 44),
    piece('common/toast.png', at(-20, 0, 560, 44)),
    mark({ name: 'txtAbout', text, ...at(30, 4, 460, 36), ...middle, color: '#ffef91' }),
  );
const look = (name: string) => ({
  ground: `res/image/com/center/${name}.jpg`,
  title: `res/image/cn/center/${name}.png`,
});

export const MonthlyTemplateScene = scene(
  'yuying/monthly/MonthlyTemplate',
  eventTasks(
    look('monthly'),
    mark({ text: '（奖励通过邮件发送）', ...at(14, 200, 420, 36), ...middle }),
    about('活动期间达到指定次数可领取奖励'),
  ),
);
export const SumDayGiftPanelScene = scene('yuying/welfare/SumDayGiftPanel', eventTasks(look('days'), about()));
export const WorkGiftPanelScene = scene('yuying/welfare/WorkGiftPanel', eventTasks(look('week')));
export const ChargeActPanelScene = scene('yuying/welfare/ChargeActPanel', eventTasks(look('daily')));
