import { at, middle, storyTitle } from '../../../gamekit/kit';
import { contestScene } from '../contestScene';

export const QunYingJJPanelScene = contestScene(
  'jingji/qunying/QunYingJJPanel',
  storyTitle({ text: '群英联赛', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
);
