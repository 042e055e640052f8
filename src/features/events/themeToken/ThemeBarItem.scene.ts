/*
 * Draws a stage as a medal with its number; the 80 wide ring starts at -12 to centre on the 56
 * wide text.
 */
import { image, scene, text } from '../../../gamekit/kit';

export const ThemeBarItemScene = scene(
  'yuying/themeToken/ThemeBarItem',
  image({ skin: 'common/medal.png' }),
  image({ name: 'imgCircle', skin: 'common/ring.png', x: -12, y: -12, width: 80, height: 80, visible: false }),
  text({ name: 'txtScore1', width: 56, height: 56, align: 'center', valign: 'middle', fontSize: 20, color: '#915944' }),
);
