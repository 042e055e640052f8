import { scene, several } from '../../engine/scene';
import { box, button, dialog, image, inset, mark, plate, stamp, storyTitle, tabRow } from '../../uikit/kit';
import { at, middle } from '../../uikit/kit/sizes';
import { rewardRows } from '../widgets/rewardRows';

const WIDTH = 680;
const HEIGHT = 1060;
const TOP = 140;
const BANNER = 220;
const LIST = TOP + BANNER + 12;

interface Words {
  /** Of the two tabs. */
  free: string;
  bought: string;
  /** Below the button that buys the pass. */
  note?: string;
  /** What is read on the pictures, line by line. */
  slogans?: readonly [free: readonly string[], bought: readonly string[]];
}

/**
 * Rewards for everybody, and on a second tab those for whoever has bought a pass. `PassPanel` fills it, with a picture of
 * 600 by 220 above each list.
 */
export const passDialog = (path: string, { free, bought, note = '', slogans = [[], []] }: Words) =>
  scene(
    path,
    dialog(
      free,
      WIDTH,
      HEIGHT,
      tabRow('tabs', { x: 44, y: 70, width: WIDTH - 88 }, free, bought),
      image({ name: 'banner', ...at(40, TOP, WIDTH - 80, BANNER) }),
      several('slogans', 2, (tab) =>
        box(
          { ...at(40, TOP, WIDTH - 80, BANNER), through: true },
          ...slogans[tab].map((line, i) =>
            storyTitle({ text: line, ...at(24, 6 + i * 42, 330, 42), valign: 'middle', fontSize: 32 }),
          ),
        ),
      ),
      box(
        { name: 'boxPass', ...at(40, TOP, WIDTH - 80, BANNER), through: true },
        plate({ name: 'txtVip', tone: 'red', ...at(22, 92, 190, 40) }),
        button({ name: 'btnBuy', ...at(17, 134, 200, 76) }),
        stamp({ name: 'stamp', label: '已购买', x: 117, y: 172, scale: 1.2 }),
        mark({ text: note, ...at(230, 180, 360, 30), ...middle, fontSize: 18 }),
      ),
      inset(36, LIST, WIDTH - 72, HEIGHT - LIST - 44),
      rewardRows('list', { x: 44, y: LIST + 8, width: WIDTH - 88, height: HEIGHT - LIST - 60 }),
    ),
  );
