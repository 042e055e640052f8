import { image, note, rows, scene, smallButton, text } from '../gamekit/kit';

export const SampleHeroPageScene = scene(
  'gallery/SampleHeroPage',
  rows(
    'heroes',
    { left: 14, top: 14, width: 612, bottom: 14 },
    image({ name: 'head', skin: 'common/cell_4.png', x: 12, y: 10 }),
    text({ name: 'txtName', x: 140, y: 26, fontSize: 28 }),
    note({ name: 'txtLevel', x: 140, y: 74 }),
    smallButton({ name: 'btnView', label: '查看', tone: 'blue', x: 464, y: 35 }),
  ),
);
