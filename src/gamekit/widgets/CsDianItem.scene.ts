/*
 * Lays a lit dot, hidden at first, over an unlit one.
 */
import { image, scene } from '../../uikit/kit';

export const CsDianItemScene = scene(
  'yuying/caishen/task/CsDianItem',
  image({ skin: 'caishen/dian_normal.png' }),
  image({ name: 'imgBright', skin: 'caishen/dian_down.png', visible: false }),
);
