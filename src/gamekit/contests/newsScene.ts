import { at, dialog, emptyState, inset, note, rows, scene, smallButton, story } from '../../uikit/kit';

const WIDTH = 680;
const HEIGHT = 980;

/** What has happened to the player and his own, line by line: `showNews(ui, logs, (log) => ({ ... }))` */
export const newsScene = (path: string, title: string, none: string) =>
  scene(
    path,
    dialog(
      title,
      WIDTH,
      HEIGHT,
      inset(32, 66, WIDTH - 64, HEIGHT - 112),
      emptyState('empty', none, { centerX: 0, y: 380 }),
      rows(
        'list',
        { x: 42, y: 76, width: WIDTH - 84, height: HEIGHT - 132, rowHeight: 136 },
        story({ name: 'txtDesc', ...at(20, 14, 556, 80), fontSize: 21, leading: 6 }),
        note({ name: 'txtTime', ...at(20, 98, 260, 28), valign: 'middle', fontSize: 20 }),
        smallButton({ name: 'btnDeed', tone: 'red', x: 420, y: 70, width: 160 }),
      ),
    ),
  );
