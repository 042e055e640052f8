import { at, BEYOND, box, mark, middle, piece, scene } from '../../uikit/kit';

export const SkipPanelScene = scene(
  'draws/SkipPanel',
  box(
    { name: 'skip', left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, solid: true },
    // Over the buttons that wait as well.
    box(
      { centerX: 0, bottom: BEYOND + 150, width: 480, height: 56 },
      piece('common/toast.png', { width: 480, height: 56 }),
      mark({ text: '点击跳过', ...at(60, 6, 360, 44), ...middle, fontSize: 26 }),
    ),
  ),
);
