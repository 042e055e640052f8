import type { DataHero } from '../../../gamekit/cells/GridData';
import { HeroResetPanel } from '../../../gamekit/growth/reset/HeroResetPanel';
import { BasePanel, type ItemInfo, only } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { ShuiJingChange } from './ShuiJingChange';
import { ShuiJingTipScene } from './ShuiJingTip.scene';
import { ShuiJingUpPanel } from './ShuiJingUpPanel';
import { isAtTop, roomLeft, showCrystal } from './showCrystal';
import { TIP_HEIGHT } from './sizes';

/** The crystal that a hero wears, and what can be done with it. */
export class ShuiJingTip extends BasePanel<typeof ShuiJingTipScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShuiJingTipScene;
  private crystal!: ItemInfo;
  private hero!: DataHero;

  show(crystal: ItemInfo, hero: DataHero) {
    this.crystal = crystal;
    this.hero = hero;
    this.present();
  }

  protected override onFirst() {
    const goOn = (open: (crystal: ItemInfo, hero: DataHero) => void) => () => {
      this.close();
      open(this.crystal, this.hero);
    };
    this.press(
      'btnTrans',
      goOn((crystal, hero) => ShuiJingChange.instance.show(crystal, hero)),
    );
    this.press(
      'btnUp',
      goOn((crystal, hero) => ShuiJingUpPanel.instance.show(crystal, hero)),
    );
    this.press(
      'btnReset',
      goOn((_, hero) => HeroResetPanel.instance.shuijingResetQuery(hero)),
    );
  }

  override onShow() {
    const { ui, crystal } = this;
    const [equip] = crystal.equip;
    showCrystal(ui.crystal, crystal);
    ui.boxPower.visible = !!equip;
    ui.txtPower.rawText = equip?.zhanli ?? '';
    ui.btnUp.visible = !isAtTop(crystal);
    ui.box.height = TIP_HEIGHT - roomLeft(crystal);
    centerRow([ui.btnReset, ui.btnTrans, ui.btnUp], ui.box.width, 16);
  }
}
