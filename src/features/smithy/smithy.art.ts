import { type Pictures, view } from '../../../art/draw';

export const pictures: Pictures = {
  'smithy/image_bg.jpg': view('forge', { light: 'dusk' }),
};
