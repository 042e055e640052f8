import { BEYOND, box, mark, middle, scene } from '../../uikit/kit';

export const SkipPanelScene = scene(
  'draws/SkipPanel',
  box(
    { name: 'skip', left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, solid: true },
    mark({ text: '点击跳过', left: 0, right: 0, top: BEYOND + 204, height: 36, ...middle, fontSize: 24 }),
  ),
);
