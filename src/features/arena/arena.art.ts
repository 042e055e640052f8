import { type Pictures, view } from '../../../art/draw';

export const pictures: Pictures = {
  'jingji/bg_jingjichang.jpg': view('arena', { light: 'day' }),
  'jingji/bg_junzhu.jpg': view('camp', { light: 'dusk' }),
};
