import { clock } from '../../engine/clock';
import { store } from '../../engine/store';
import type { ReceivedFields } from '../../net/generated/received';
import type { HappyFishRankInfo, HappyFishRecordInfo, ItemInfo } from '../../net/records';
import { momentIn } from '../../uikit/countdown';

/** The lake as the server has last told it. Moments are on the game's clock. */
export const HappyFishData = store(
  class {
    top3: readonly HappyFishRankInfo[] = [];
    record: readonly HappyFishRecordInfo[] = [];
    /** How often the player may still rob others today. */
    fightCnt = 0;
    fishList: readonly ItemInfo[] = [];
    isActTequan = false;
    /** When the event is over, and when something pulls at the rod: a second before it is out of the water. */
    endsAt = 0;
    qiGanTime = 0;

    GC_HAPPYFISH_QUERY(lake: ReceivedFields['GC_HAPPYFISH_QUERY']) {
      this.top3 = lake.ranks;
      this.record = lake.records;
      this.fightCnt = lake.leftCnt;
      this.fishList = lake.items;
      this.isActTequan = lake.hasPower !== 0;
      this.endsAt = momentIn(lake.leftTime);
      this.qiGanTime = momentIn(lake.rodTime - 1);
    }

    get isOpen() {
      return this.endsAt > clock.now;
    }
  },
);
