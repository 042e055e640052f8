/*
 * Registers pictures of the shooting game under the names they are asked for by. All but the
 * ranking put up the range first, because the other panels read or change its server_data. Opening
 * the range begins a new series, so made-up numbers are written only after that.
 */
import { opened, passed, shots } from '../../../uikit/shots';
import { shejianPanel } from './shejianPanel';
import { shejianRankDialog } from './shejianRankDialog';
import { shejianrestartPanel } from './shejianrestartPanel';
import { shejianresultPanel } from './shejianresultPanel';
import { Wind } from './shooting';

const standing = () => opened(shejianPanel.instance, (range) => range.show(), 400);

shots({
  archery: standing,
  async archeryWind() {
    await standing();
    Object.assign(shejianPanel.instance.server_data, {
      isFeng: Wind.EAST,
      fengLv: 25,
      isMove: true,
      use: 4,
      score: 33,
    });
    shejianPanel.instance.refreshView();
    await passed(900);
  },
  async archeryHit() {
    await standing();
    // In still air this point falls about 36.8 from the middle of the large target, which makes 9
    // rings, and 12 tenths show as 1.2 seconds.
    await opened(shejianresultPanel.instance, (result) => result.show({ x: 50, y: 39 }, 12, true), 600);
  },
  async archeryEnd() {
    await standing();
    Object.assign(shejianPanel.instance.server_data, { use: 10, score: 93, useTime: 164 });
    await opened(shejianrestartPanel.instance, (end) => end.open(), 600);
  },
  archeryRanking: () => opened(shejianRankDialog.instance, (board) => board.open(), 500),
});
