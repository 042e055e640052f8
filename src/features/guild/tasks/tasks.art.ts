import { banner, type Pictures } from '../../../../art/draw';

export const pictures: Pictures = {
  'family/tasks.jpg': banner('camp', { width: 608, height: 210, light: 'dusk' }),
};
