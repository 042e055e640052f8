import { HeroBag } from '../../gamekit/bags/HeroBag';
import { opened, passed, shots } from '../../uikit/shots';
import { SmithyPanel } from './SmithyPanel';
import { SQianghuaMasterDailog } from './SQianghuaMasterDailog';
import { SQianghuaMasterPanel } from './SQianghuaMasterPanel';
import { SQianghuaPanel } from './SQianghuaPanel';
import { SmithyTab } from './smithyTabs';

async function smithy() {
  HeroBag.curData = HeroBag.getGridDataByIndex(1);
  await opened(SmithyPanel.instance, (one) => one.show(SmithyTab.QIANGHUA));
  await passed(1500);
}

shots({
  smithy,
  smithyCraft: () => opened(SmithyPanel.instance, (one) => one.show(SmithyTab.EQUIP), 1500),
  async smithyMaster() {
    await smithy();
    await opened(SQianghuaMasterPanel.instance, () => SQianghuaPanel.instance.ui.btnQianghua.emit('tap', {} as never));
  },
  async smithyStep() {
    await smithy();
    await opened(
      SQianghuaMasterDailog.instance,
      () => SQianghuaPanel.instance.ui.btnStrength.emit('tap', {} as never),
      1800,
    );
  },
});
