import { BEYOND, box, plate, scene } from '../../uikit/kit';

export const SkipPanelScene = scene(
  'draws/SkipPanel',
  box(
    { name: 'skip', left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, solid: true },
    plate({ label: '点击跳过', centerX: 0, bottom: BEYOND + 152, width: 240, height: 54, labelSize: 26 }),
  ),
);
