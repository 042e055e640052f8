import { image } from '../../engine/parts';
import { scene } from '../../engine/scene';

export const CsDianItemScene = scene(
  'yuying/caishen/task/CsDianItem',
  image({ skin: 'res/image/com/caishen/dian_normal.png' }),
  image({ name: 'imgBright', skin: 'res/image/com/caishen/dian_down.png', visible: false }),
);
