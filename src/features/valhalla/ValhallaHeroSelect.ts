import { CAMPS } from '../../data/camps';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { heroWord } from '../../uikit/edition';
import { ink } from '../../uikit/kit/colours';
import { BasePanel, Lang, only, Toast } from '../../uikit/panel';
import { ValhallaHeroSelectScene } from './ValhallaHeroSelect.scene';

interface Choice {
  /** What it is about. */
  title: string;
  heroes: readonly DataHero[];
  /** Who is chosen already. */
  chosen?: DataHero;
}

/** Lets the player choose one of his heroes. Whoever asks says whether the server was asked, and closes it with its answer. */
export class ValhallaHeroSelect extends BasePanel<typeof ValhallaHeroSelectScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaHeroSelectScene;
  private choice: Choice = { title: '', heroes: [] };
  private chosen?: DataHero;
  private send: (hero: DataHero) => boolean = () => false;

  show(choice: Choice, send: (hero: DataHero) => boolean) {
    this.choice = choice;
    this.chosen = choice.chosen;
    this.send = send;
    this.present();
  }

  protected override onFirst() {
    const { btnAll, camps } = this.ui;
    this.press(btnAll, () => this.filter(-1));
    this.press(camps, () => this.filter(camps.selected));
    this.ask('btnSure', () => this.confirm());
  }

  protected override onAppear() {
    this.filter(-1);
  }
  protected override onLeft() {
    this.chosen = undefined;
  }

  private filter(camp: number) {
    this.ui.camps.selected = camp;
    this.refresh();
    this.ui.list.toTop();
  }

  override onShow() {
    const { btnAll, camps, list, empty, txtAbout } = this.ui;
    const camp = CAMPS[camps.selected];
    btnAll.selected = !camp;
    txtAbout.text = this.choice.title;
    const heroes = this.choice.heroes.filter((hero) => !camp || hero.camp === camp);
    empty.visible = !heroes.length;
    list.show(heroes, ({ bg, info, label }, hero) => {
      label.setName(hero.name, ink);
      info.setChoose(hero === this.chosen);
      bg.setClickCallFun(() => {
        this.chosen = hero;
        this.refresh();
      });
    });
  }

  private confirm() {
    const { chosen } = this;
    if (chosen && HeroBag.isStillHere(chosen)) return this.send(chosen);
    Toast.show(Lang.getLangArg('请在列表中选择一个{1}', [heroWord()]));
    return false;
  }
}
