import {
  at,
  button,
  dialog,
  gold,
  head,
  inset,
  moneyItem,
  note,
  piece,
  rows,
  scene,
  smallButton,
  text,
} from '../../gamekit/kit';

const WIDTH = 640;
const ROW = 126;
const GAP = 10;
const TOP = 142;

/** Against whom the player can fight, `count` of them in sight. */
export const opponentsScene = (path: string, count: number) => {
  const list = count * (ROW + GAP) - GAP;
  const end = TOP + list + 34;
  return scene(
    path,
    dialog(
      '请选择对手',
      WIDTH,
      end + 112,
      text({ text: '队伍战力', ...at(46, 70, 130, 50), valign: 'middle' }),
      piece('common/icon_power.png', at(180, 78, 34, 34)),
      text({ name: 'txtZdl', ...at(220, 70, 170, 50), valign: 'middle', fontSize: 26, color: gold }),
      moneyItem({ name: 'daoju', x: 420, y: 64 }),
      inset(34, TOP - 12, WIDTH - 68, list + 24),
      rows(
        'scroll',
        { x: 46, y: TOP, width: WIDTH - 92, height: list, rowHeight: ROW, spacingY: GAP },
        head({ name: 'head', x: 14, y: 12, scale: 0.92 }),
        text({ name: 'txtName', ...at(132, 12, 250, 36), valign: 'middle', fontSize: 26 }),
        piece('common/icon_power.png', at(130, 51, 28, 28)),
        text({ name: 'txtZDL', ...at(164, 50, 210, 32), valign: 'middle', color: gold }),
        note({ name: 'txtJiFen', ...at(132, 84, 250, 30), valign: 'middle', fontSize: 20 }),
        smallButton({ name: 'btnFight', label: '战斗', x: 400, y: 34 }),
      ),
      note({ name: 'txtFree', ...at(46, end, 250, 76), valign: 'middle', fontSize: 20, wrap: true }),
      button({ name: 'btnRefresh', label: '刷新', tone: 'blue', x: WIDTH - 246, y: end }),
    ),
  );
};
