import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { SmithyTab } from '../../../gamekit/growth/smithyTabs';
import { Msg } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { SmithyPanel } from '../SmithyPanel';
import { PeiShiListPanel } from './PeiShiListPanel';
import { PeiShiPanel } from './PeiShiPanel';
import { PeiShiSuitActive } from './PeiShiSuitActive';
import { PeiShiSuitPanel } from './PeiShiSuitPanel';
import { PendantBag } from './PendantBag';
import { Tab } from './pendants';
import { YuPeiBackPanel } from './YuPeiBackPanel';
import { YuPeiMixPanel } from './YuPeiMixPanel';
import { YuPeiNumSelect } from './YuPeiNumSelect';
import { YuPeiPanel } from './YuPeiPanel';
import { YuPeiResetPanel } from './YuPeiResetPanel';
import { YuPeiSelectPanel } from './YuPeiSelectPanel';

const tap = (node: { emit(event: 'tap', touch: never): unknown }) => node.emit('tap', {} as never);
const smithy = () => opened(SmithyPanel.instance, (one) => one.show(SmithyTab.PEISHI), 1500);

/** An ornament with pendants in its first holes. */
async function adorned(pendants: number) {
  const [{ id, index }] = HeroBag.getActiveHeros();
  Msg.CG_SHUIJING_JIHUO(id, index);
  Msg.CG_PEISHI_OPEN_DO(index, id);
  for (let i = 0; i < 3; i++) Msg.CG_PEISHI_DO_UP(index, id);
  PendantBag.getDatas()
    .slice(0, pendants)
    .forEach((pendant, i) => {
      Msg.CG_PEISHI_HOLE_WEAR_DO(index, id, i + 1, pendant.id, pendant.index);
    });
  await passed(300);
}
async function ornament(pendants = 2) {
  await adorned(pendants);
  await smithy();
}
const workshop = () => opened(YuPeiMixPanel.instance, () => YuPeiPanel.instance.show(), 500);

shots({
  pendantLocked: smithy,
  pendants: () => ornament(),
  async pendantStrength() {
    await ornament();
    PeiShiPanel.instance.ui.tabs.choose(Tab.PENDANTS);
    await passed(500);
  },
  async pendantPut() {
    await ornament();
    PeiShiPanel.instance.ui.tabs.choose(Tab.PENDANTS);
    tap(PeiShiPanel.instance.ui.holes[2]);
    await passed(300);
  },
  async pendantList() {
    await ornament();
    await opened(PeiShiListPanel.instance, () => tap(PeiShiPanel.instance.ui.holes[0]), 300);
  },
  async pendantSuits() {
    await ornament();
    await opened(PeiShiSuitPanel.instance, () => tap(PeiShiPanel.instance.ui.btnSuit), 300);
  },
  async pendantSuit() {
    await smithy();
    await opened(PeiShiSuitActive.instance, () => adorned(3), 800);
  },
  async pendantMelting() {
    await workshop();
    tap(YuPeiMixPanel.instance.ui.btnOneKey);
    await passed(300);
  },
  async pendantMelted() {
    await workshop();
    tap(YuPeiMixPanel.instance.ui.btnOneKey);
    await opened(YuPeiBackPanel.instance, () => tap(YuPeiMixPanel.instance.ui.btnRetire), 300);
  },
  pendantCount: () =>
    opened(YuPeiNumSelect.instance, (one) => one.show(PendantBag.getDatas().find(({ cnt }) => cnt > 2)!, 10, () => {})),
  async pendantChoice() {
    await workshop();
    await opened(YuPeiSelectPanel.instance, (one) => one.show(() => {}), 300);
  },
  async pendantReset() {
    await workshop();
    await opened(YuPeiResetPanel.instance, () => {
      YuPeiPanel.instance.ui.tabs.choose(1);
    });
    await opened(YuPeiSelectPanel.instance, () => tap(YuPeiResetPanel.instance.ui.addBackHero), 300);
    tap(YuPeiSelectPanel.instance.ui.list.rows[1].pendant);
    await passed(200);
    tap(YuPeiSelectPanel.instance.ui.btnSure);
    await passed(800);
  },
});
