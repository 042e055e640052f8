/*
 * Lays out the dialog for a full bar: a fixed headline, a text and two buttons in a centred box of
 * 640 by 640.
 */
import { at, box, image, mark, middle, scene } from '../../../gamekit/kit';
import { plank } from './parts';
import { FOLDER } from './tables';

/**
 * The text has a name and no words of its own, as they depend on how many revivals are left.
 */
export const ThreeEliminateResultPanelScene = scene(
  `${FOLDER}/ThreeEliminateResultPanel`,
  box(
    { name: 'box', width: 640, height: 640, centerX: 0, centerY: 0, solid: true },
    image({ skin: `${FOLDER}/Game/loss.png` }),
    mark({ text: '牌槽满了', ...at(60, 312, 520, 70), fontSize: 46, stroke: 0, color: '#a83a58', ...middle }),
    mark({
      name: 'txtAbout',
      ...at(60, 386, 520, 80),
      fontSize: 26,
      stroke: 0,
      color: '#6b3a2c',
      wrap: true,
      ...middle,
    }),
    plank({ name: 'btn_cancel', label: '放弃', x: 64, y: 500 }),
    plank({ name: 'btn_confirm', label: '复活', x: 336, y: 500 }),
  ),
);
