import { at, middle, storyTitle } from '../../../gamekit/kit';
import { contestScene } from '../contestScene';

export const JunZhuJJPanelScene = contestScene(
  'jingji/junzhu/JunZhuJJPanel',
  'res/image/com/jingji/bg_junzhu.jpg',
  storyTitle({ text: '君主试炼', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
);
