import { HeroBag } from '../../gamekit/bags/HeroBag';
import { opened, passed, shots } from '../../uikit/shots';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';
import { ShenBingInfoDialog } from './ShenBingInfoDialog';
import { ShenbingBagDialog } from './ShenbingBagDialog';
import { ShenbingChooseDialog } from './ShenbingChooseDialog';
import { ShenbingDetail } from './ShenbingDetail';
import { ShenbingPanel } from './ShenbingPanel';
import { ShenbingSoulDialog } from './ShenbingSoulDialog';
import { ShenbingStarPanel } from './ShenbingStarPanel';
import { ShenbingStarSuccessDialog } from './ShenbingStarSuccessDialog';

const weapon = (id: number) => () => opened(ShenbingPanel.instance, (one) => one.show(id), 1500);

const training = async (id: number) => {
  await weapon(id)();
  ShenbingPanel.instance.ui.boxLv.btnMain.emit('tap', {} as never);
  await passed(500);
};

shots({
  ...Object.fromEntries(
    ['Spear', 'Halberd', 'Glaive', 'Fan', 'Staff', 'Bow', 'Sword', 'Daggers', 'Lute', 'Hammer'].map((name, i) => [
      `weapon${name}`,
      weapon(i + 1),
    ]),
  ),
  weaponTraining: () => training(2),
  weaponLast: () => training(7),
  async weaponStar() {
    await weapon(2)();
    await opened(ShenbingStarPanel.instance, () => ShenbingPanel.instance.ui.btnStar.emit('tap', {} as never), 800);
  },
  async weaponStarred() {
    await weapon(2)();
    await opened(ShenbingStarPanel.instance, () => ShenbingPanel.instance.ui.btnStar.emit('tap', {} as never), 300);
    const { btnStarUp } = ShenbingStarPanel.instance.ui.boxCost;
    await opened(ShenbingStarSuccessDialog.instance, () => btnStarUp.emit('tap', {} as never), 2000);
  },
  weaponSoul: () => opened(ShenbingSoulDialog.instance, (one) => one.open(), 500),
  async weaponSum() {
    await weapon(2)();
    await opened(ShenBingInfoDialog.instance, () => ShenbingPanel.instance.ui.btnAll.emit('tap', {} as never), 300);
  },
  weaponBearer: () => opened(ShenbingChooseDialog.instance, (one) => one.show(HeroBag.getActiveHeros(), () => {}), 300),
  weaponCarried: () => opened(HeroMainPanel.instance, (one) => one.show(HeroBag.getGridDataByIndex(1)!), 800),
  async weaponBag() {
    await opened(HeroMainPanel.instance, (one) => one.show(HeroBag.getActiveHeros()[3]), 500);
    await opened(ShenbingBagDialog.instance, (one) => one.open(), 500);
  },
  async weaponDetail() {
    await opened(ShenbingBagDialog.instance, (one) => one.open(), 300);
    await opened(
      ShenbingDetail.instance,
      () => ShenbingBagDialog.instance.ui.list.rows[3].emit('tap', {} as never),
      500,
    );
  },
});
