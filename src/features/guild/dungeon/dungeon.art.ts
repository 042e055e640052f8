import { type Pictures, view } from '../../../../art/draw';

export const pictures: Pictures = {
  'family/fuben.jpg': view('cave', { width: 608, height: 470, horizon: 0.5, light: 'fire' }),
};
