import { box, image, mark, scene } from '../../uikit/kit';

export const ChenghaoScene = scene(
  'component/Chenghao',
  box({ name: 'boxMagic', x: 100 }),
  image({ name: 'imgTitle', width: 200, height: 116 }),
  mark({ name: 'txtTitle', x: 32, width: 136, height: 30, align: 'center', fontSize: 24 }),
);
