import { at, box, group, image, mark, middle, piece, ribbon, several, smallButton } from '../../../../gamekit/kit';
import { ROOM, TOP } from '../sizes';
import { stageNames } from './stageNames';

const STAGE = { width: ROOM.width, height: 240 } as const;

/** The four stages of the final, each above the one before: the last one is fought on the summit. */
export const finalBox = group(
  'jueSaiBox',
  { width: 700, height: 1190, through: true },
  several('stages', 4, (i) =>
    box(
      { x: ROOM.x, y: TOP + (3 - i) * (STAGE.height + 8), ...STAGE },
      image({ name: 'icon', skin: `guildBattle/stage${i + 1}.jpg`, ...STAGE }),
      ribbon({ label: stageNames[i], tone: 'gold', ...at(-8, 12, 190, 50) }),
      piece('common/vs.png', { name: 'battle', ...at((STAGE.width - 104) / 2, 70, 104, 84) }),
      mark({ name: 'textTime', ...at(166, 164, 300, 50), ...middle, fontSize: 34, color: '#fff283' }),
      smallButton({ name: 'btnShow', label: '查看', x: STAGE.width - 148, y: STAGE.height - 74 }),
    ),
  ),
);
