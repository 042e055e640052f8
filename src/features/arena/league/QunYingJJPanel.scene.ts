import { at, middle, storyTitle } from '../../../gamekit/kit';
import { contestScene } from '../contestScene';

export const QunYingJJPanelScene = contestScene(
  'jingji/qunying/QunYingJJPanel',
  'res/image/com/jingji/bg_jingjichang.jpg',
  storyTitle({ text: '群英联赛', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
);
