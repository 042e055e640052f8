/*
 * Asks the player to confirm that a hero leaves his slot, and shows him as he is and as he will
 * be. show keeps slot and hero for both the display and the message. The server's answer goes to
 * ValhallaGongmingPanel, which closes this dialog.
 */
import { showHeroGrades } from '../../../gamekit/heroes/showHero';
import { BasePanel, type HeroBriefInfo, Msg, only } from '../../../uikit/panel';
import type { Told } from './slots';
import { ValhallaGMPutoffScene } from './ValhallaGMPutoff.scene';

/** A hero leaves his slot: what he is there, and what he will be again. */
export class ValhallaGMPutoff extends BasePanel<typeof ValhallaGMPutoffScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaGMPutoffScene;
  private told!: Told;
  private hero!: HeroBriefInfo;

  show(told: Told, hero: HeroBriefInfo) {
    this.told = told;
    this.hero = hero;
    this.present();
  }

  protected override onFirst() {
    const { restore, sides } = this.ui;
    for (const { grades } of sides) grades.setMiddle(true);
    this.press(restore, () => {
      restore.tick.selected = !restore.tick.selected;
    });
    this.ask('btnOff', () => {
      // Slot, hero and tick are read at the press; the tick is sent as 1 or 0.
      const { hero, told } = this;
      return Msg.CG_VALHALLA_GONGMING_PUTOFF_HERO(hero.id, hero.index, told.index, Number(restore.tick.selected));
    });
  }

  override onShow() {
    const { hero, told } = this;
    // Index 0 is now and 1 is afterwards: Lv.240 on the left may stand beside Lv.80 on the right.
    const levels = [hero.lv, told.gridHeroOldLv];
    const grades = [hero.quality, told.gongMingQuality];
    this.ui.sides.forEach((side, i) => {
      side.txtLv.rawText = `Lv.${levels[i]}`;
      side.hero.setItemData(hero);
      side.hero.setTopText('');
      side.txtName.text = hero.name;
      showHeroGrades(side.grades, grades[i], hero.maxQuality, !i);
    });
  }

  protected override onLeft() {
    // The next hero starts without the tick.
    this.ui.restore.tick.selected = false;
  }
}
