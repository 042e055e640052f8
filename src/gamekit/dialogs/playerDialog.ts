import { box, dialog, gold, ink, middle, note, type Part, piece, scene, text } from '../../uikit/kit';
import { head } from '../cells/headPart';
import { heroPlaces } from './heroPlaces';

const line = { x: 174, width: 370, height: 32, valign: 'middle' } as const;

/** Who somebody is, and which heroes defend him: `showPlayerDialog`. In the row below stands what one can do about him. */
export const playerDialog = <const C extends Part[]>(path: string, ...buttons: C) =>
  scene(
    path,
    dialog(
      '玩家信息',
      600,
      720,
      piece('common/row.png', { x: 34, y: 62, width: 532, height: 156 }),
      head({ name: 'head', x: 48, y: 80 }),
      text({ name: 'txtName', ...line, y: 72, fontSize: 28, color: ink }),
      text({ name: 'txtFamily', ...line, y: 108 }),
      note({ name: 'txtID', ...line, y: 140 }),
      piece('common/icon_power.png', { x: 170, y: 174, width: 34, height: 34 }),
      text({ name: 'txtZhandouli', ...line, x: 210, width: 330, y: 175, fontSize: 26, color: gold }),
      piece('common/heading.png', { centerX: 0, y: 230, width: 480 }),
      text({ text: '防守阵容', centerX: 0, y: 232, width: 200, height: 36, ...middle, fontSize: 24 }),
      heroPlaces(78, 282),
      box({ name: 'buttons', y: 618, width: 600, height: 60 }, ...buttons),
    ),
  );
