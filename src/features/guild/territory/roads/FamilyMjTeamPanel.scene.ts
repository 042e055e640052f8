import {
  at,
  box,
  cells,
  dialog,
  gold,
  head,
  inset,
  middle,
  note,
  piece,
  ribbon,
  scene,
  several,
  text,
} from '../../../../gamekit/kit';
import { wayNames } from '../Territory';

const WIDTH = 680;
const ROAD = 282;
const CARD = { width: 140, height: 206 };

export const FamilyMjTeamPanelScene = scene(
  'family/familyMj/FamilyMjTeamPanel',
  dialog(
    '公会队伍',
    WIDTH,
    80 + 3 * ROAD + 26,
    several('roads', 3, (i) =>
      box(
        { ...at(34, 72 + i * ROAD, WIDTH - 68, ROAD), through: true },
        inset(0, 42, WIDTH - 68, ROAD - 56),
        ribbon({ label: wayNames[i], ...at(8, 0, 160, 46) }),
        text({ name: 'txtCnt', ...at(176, 2, 240, 40), valign: 'middle' }),
        note({ name: 'empty', text: '还没有队伍', ...at(0, 42, WIDTH - 68, ROAD - 56), ...middle, fontSize: 22 }),
        cells(
          'list',
          {
            ...at(10, 50, WIDTH - 88, CARD.height),
            direction: 'horizontal',
            cellWidth: CARD.width,
            cellHeight: CARD.height,
            spacingX: 8,
          },
          piece('common/row.png', CARD),
          head({ name: 'head', x: 20, y: 12, scale: 0.9 }),
          text({
            name: 'txtName',
            ...at(4, 114, CARD.width - 8, 50),
            ...middle,
            fontSize: 19,
            wrap: true,
            overflow: 'clip',
          }),
          piece('common/icon_power.png', at(12, 168, 26, 26)),
          text({ name: 'txtZdl', ...at(42, 164, 92, 34), valign: 'middle', fontSize: 20, color: gold }),
        ),
      ),
    ),
  ),
);
