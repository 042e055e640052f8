import { turn } from '../../../practice/frame/switches';
import { opened, passed, shots, until } from '../../uikit/shots';
import { HappyFishGrabDialog } from './grab/HappyFishGrabDialog';
import { HappyFishPanel } from './lake/HappyFishPanel';
import { HappyFishCloseDialog } from './news/HappyFishCloseDialog';
import { HappyFishLoginTipPanel } from './news/HappyFishLoginTipPanel';
import { HappyFishRankDialog } from './news/HappyFishRankDialog';
import { HappyFishRecordDialog } from './news/HappyFishRecordDialog';

const lake = () => opened(HappyFishPanel.instance, (panel) => panel.open(), 500);

/** Some fish are in the basket, and others have come for them. */
async function busy(isRobbed = true) {
  await lake();
  for (let i = 0; i < 9; i++) {
    turn('fishing.bite', '');
    await passed(60);
  }
  if (isRobbed) turn('fishing.rob', '');
  await passed(2500);
}

shots({
  lake,
  lakeBasket: () => busy(),
  async lakePulls() {
    await lake();
    await until(() => HappyFishPanel.instance.ui.rod.action === 'hold');
    await passed(300);
  },
  async lakeRobbers() {
    await busy(false);
    await opened(HappyFishGrabDialog.instance, (panel) => panel.open(), 500);
  },
  async lakeRanks() {
    await busy();
    await opened(HappyFishRankDialog.instance, (panel) => panel.open(), 500);
  },
  async lakeRecords() {
    await busy();
    await opened(HappyFishRecordDialog.instance, (panel) => panel.open(), 500);
  },
  async lakeInvitation() {
    turn('fishing.invite', '');
    await until(() => HappyFishLoginTipPanel.instance.inStage());
    await passed(500);
  },
  async lakeCloses() {
    await busy();
    turn('fishing.next', '');
    await until(() => HappyFishCloseDialog.instance.inStage());
    await passed(500);
  },
});
