import { moneyItem, piece, ranking } from '../../../gamekit/kit';
import { BOARD, contestScene } from '../contestScene';

/** A contest between single players, who pay with tickets. */
export const duelsScene = (path: string, ground: string, title: string) =>
  contestScene(
    path,
    ground,
    title,
    moneyItem({ name: 'daoju', x: 540, y: 14 }),
    piece('common/panel_slim.png', { left: 16, right: 16, ...BOARD }),
    ranking('ranks', 644, { x: 38, top: BOARD.top + 20, bottom: BOARD.bottom + 20 }),
  );
