/*
 * Lays a band over a hero's cell, hidden until there is a place to tell. Its two plates share a
 * corner: one 48 high for two lines, one 34 high for one.
 */
import { box, cream, middle, piece, scene, strokeDark, text } from '../../uikit/kit';
import { grid } from '../cells/parts';

export const HeroRankItemScene = scene(
  'grid/HeroRankItem',
  grid({ name: 'grid' }),
  box(
    { name: 'box', x: -10, y: 96, width: 130, height: 48, visible: false },
    piece('common/plate_red.png', { name: 'rankBg', width: 130, height: 48 }),
    piece('common/plate_red.png', { name: 'infoRank', width: 130, height: 34 }),
    text({
      name: 'rankTxt',
      x: 10,
      width: 110,
      height: 34,
      ...middle,
      color: cream,
      stroke: 4,
      strokeColor: strokeDark,
      leading: 0,
    }),
  ),
);
