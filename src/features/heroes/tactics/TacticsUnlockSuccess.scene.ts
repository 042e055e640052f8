import { button, image, mark, middle, scene, triumph } from '../../../gamekit/kit';

export const TacticsUnlockSuccessScene = scene(
  'heroSystem/tactics/TacticsUnlockSuccess',
  triumph(
    '解锁成功',
    470,
    image({ name: 'scroll', skin: 'tactics/scroll.png', x: 262, y: 66, width: 136, height: 202 }),
    mark({
      text: '战法栏已解锁，可以领悟、升级战法了！',
      x: 40,
      y: 286,
      width: 580,
      height: 60,
      ...middle,
      wrap: true,
      fontSize: 24,
    }),
    button({ name: 'btnGrasp', label: '立即领悟', tone: 'jade', x: 230, y: 362 }),
  ),
);
