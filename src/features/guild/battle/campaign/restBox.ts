import { at, emptyState, group, image, inset, mark, middle, piece, rows } from '../../../../gamekit/kit';
import { guildPlace } from '../guildPlace';
import { FOOT, ROOM, TOP } from '../sizes';

const HEAD = 236;
const ROW = 96;

/** Who will meet whom in the final, and when it begins. */
export const restBox = group(
  'jueSaiBeforeBox',
  { width: 700, height: 1190, through: true },
  image({ skin: 'guildBattle/before.jpg', ...at(ROOM.x, TOP, ROOM.width, HEAD) }),
  piece('common/toast.png', at(150, TOP + 112, 400, 102)),
  mark({ text: '开始倒计时：', ...at(200, TOP + 120, 300, 40), ...middle, fontSize: 24 }),
  mark({ name: 'txtBeginTime', ...at(200, TOP + 158, 300, 50), ...middle, fontSize: 36, color: '#fff283' }),
  inset(ROOM.x, TOP + HEAD + 8, ROOM.width, FOOT + 90 - TOP - HEAD),
  emptyState('empty', '决赛对阵尚未公布', { centerX: 0, y: 600 }),
  rows(
    'juesaiPanel',
    { x: 44, y: TOP + HEAD + 16, width: 612, height: FOOT + 74 - TOP - HEAD, rowHeight: ROW },
    guildPlace('own', { x: 14, y: 13, width: 240, flag: 'left' }),
    piece('common/vs.png', at(266, 16, 80, 64)),
    guildPlace('rival', { x: 358, y: 13, width: 240, flag: 'right' }),
  ),
);
