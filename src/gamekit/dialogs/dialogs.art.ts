import { type Pictures, title } from '../../../art/draw';

export const pictures: Pictures = {
  'cn/commonpanel/font_gongxihuode.png': title(['恭喜获得', 'You received']),
};
