import { banner, type Pictures } from '../../../../art/draw';

export const pictures: Pictures = {
  'wxshare/bg_fenxiang.png': banner('river', { width: 548, height: 220, hero: '孙尚香', light: 'dawn' }),
};
