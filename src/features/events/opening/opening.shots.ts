import { Panel } from '../../../data/Panel';
import { opened, shots } from '../../../uikit/shots';
import { hostOf } from '../host/hosts';
import { CaiShenGiftPanel } from '../tierGifts/CaiShenGiftPanel';
import { KFArriveGiftPanel } from './KFArriveGiftPanel';
import { QMFuLi } from './QMFuLi';

const page = (id: Panel) => () => hostOf(Panel.EVENTS_300).show(id);

shots({
  openingGifts: () => opened(CaiShenGiftPanel.instance, page(Panel.OPENING_GIFTS), 300),
  openingGoals: () => opened(KFArriveGiftPanel.instance, page(Panel.OPENING_GOALS), 300),
  openingTargets: () => opened(QMFuLi.instance, page(Panel.OPENING_TARGETS), 300),
  levelGifts: () => opened(QMFuLi.instance, page(Panel.LEVEL_GIFTS), 300),
});
