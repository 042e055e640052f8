import type { DataHero } from '../../gamekit/cells/GridData';
import { BasePanel, only } from '../../uikit/panel';
import { ShenbingChooseDialogScene } from './ShenbingChooseDialog.scene';
import { byGreatness } from './weapons';

/** Who shall carry a divine weapon. */
export class ShenbingChooseDialog extends BasePanel<typeof ShenbingChooseDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenbingChooseDialogScene;
  private heroes: readonly DataHero[] = [];
  private chosen?: DataHero;
  private done: (hero: DataHero) => void = () => {};

  show(heroes: readonly DataHero[], done: (hero: DataHero) => void) {
    this.heroes = heroes.toSorted(byGreatness);
    this.done = done;
    this.present();
  }

  protected override onFirst() {
    this.press('btnSure', () => {
      const { chosen } = this;
      this.close();
      if (chosen) this.done(chosen);
    });
  }
  protected override onLeft() {
    this.chosen = undefined;
  }

  override onShow() {
    const { ui, heroes, chosen } = this;
    ui.btnSure.disabled = !chosen;
    ui.empty.visible = !heroes.length;
    ui.list.show(heroes, (row, hero) => {
      row.hero.setData(hero);
      row.hero.setSelect(hero === chosen);
      row.hero.setClick(() => {
        this.chosen = hero;
        this.refresh();
      });
      row.txtName.text = hero.name;
    });
  }
}
