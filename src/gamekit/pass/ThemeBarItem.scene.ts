import { image, mark, middle, piece, scene } from '../../uikit/kit';

export const ThemeBarItemScene = scene(
  'yuying/themeToken/ThemeBarItem',
  piece('common/medal.png', { name: 'medal', width: 76, height: 76 }),
  image({ name: 'imgCircle', skin: 'common/ring.png', x: -10, y: -10, width: 96, height: 96, visible: false }),
  mark({ name: 'txtScore1', x: 6, width: 64, height: 72, ...middle, fontSize: 24 }),
);
