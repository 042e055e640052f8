import { HeroBag } from '../../gamekit/bags/HeroBag';
import { opened, passed, shots } from '../../uikit/shots';
import { DianJiangTaiBackPanel } from './DianJiangTaiBackPanel';
import { DianJiangTaiPanel, StandTab } from './DianJiangTaiPanel';
import { DianJiangTaiRetirePanel } from './DianJiangTaiRetirePanel';
import { RetireRewardPanel } from './RetireRewardPanel';

const standAt = (tab: StandTab) => () => opened(DianJiangTaiPanel.instance, (stand) => stand.show(tab), 1500);
const fewest = () => HeroBag.getActiveHeros().toReversed();

shots({
  promotion: standAt(StandTab.PROMOTION),
  rebirth: standAt(StandTab.BACK),
  async rebirthOffer() {
    await standAt(StandTab.BACK)();
    const page = DianJiangTaiBackPanel.instance;
    page.select(HeroBag.getActiveHeros().find(({ star }) => star === 7)!);
    await passed(1500);
  },
  async retiring() {
    await standAt(StandTab.RETIRE)();
    DianJiangTaiRetirePanel.instance.select(fewest().slice(0, 7));
    await passed(500);
  },
  retired: () => opened(RetireRewardPanel.instance, (dialog) => dialog.show(fewest().slice(0, 3)), 500),
});
