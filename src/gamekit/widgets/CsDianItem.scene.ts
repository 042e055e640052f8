import { image, scene } from '../../uikit/kit';

export const CsDianItemScene = scene(
  'yuying/caishen/task/CsDianItem',
  image({ skin: 'res/image/com/caishen/dian_normal.png' }),
  image({ name: 'imgBright', skin: 'res/image/com/caishen/dian_down.png', visible: false }),
);
