import { SoundManager } from '../../base/SoundManager';
import type { Held, Scene } from '../../engine/scene';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { BasePanel } from '../../uikit/panel';
import type { heroStrip } from './heroStrip';

type Strip = Held<typeof heroStrip>;
/** How messages name a hero. */
interface Named {
  heroId: number;
  heroIndex: number;
}

const LEAP = 5;
/** Heroes to the left of the chosen one. */
const BEFORE = 2;

/**
 * A page for one hero at a time, with all of them along its top: `heroStrip`. It asks for the hero who is `wanted`. Until
 * the answer has come it shows the former one, and does nothing for either of them.
 */
export abstract class HeroPage<S extends Scene<Strip> = Scene<Strip>> extends BasePanel<S> {
  protected wanted?: DataHero;
  /** Who is shown: everything that is pressed is done for him. */
  protected hero?: DataHero;

  /** Who can be chosen. */
  protected heroes(): readonly DataHero[] {
    return HeroBag.getActiveHeros();
  }
  /** With whom it opens. */
  protected firstHero(): DataHero | undefined {
    return this.heroes()[0];
  }
  /** Another hero is wanted. */
  protected chosen() {}

  protected override onHosted() {
    this.wanted = this.firstHero();
    if (this.wanted) HeroBag.curData = this.wanted;
    else this.hero = undefined;
  }

  protected override initBefore() {
    this.press(this.strip.btnLeft, () => this.leaf(-LEAP));
    this.press(this.strip.btnRight, () => this.leaf(LEAP));
  }

  protected override onAppear() {
    if (this.wanted) this.strip.heroList.scrollToItem(this.heroes().indexOf(this.wanted) - BEFORE);
  }

  /** Call it whenever the page shows. */
  protected showHeroes() {
    this.strip.heroList.show(this.heroes(), ({ bg, anim }, hero) => {
      anim.setSelect(hero === this.wanted);
      bg.setClickCallFun(() => this.choose(hero));
    });
  }

  private choose(hero: DataHero) {
    if (hero === this.wanted) return;
    SoundManager.playUISound('click');
    HeroBag.curData = this.wanted = hero;
    this.chosen();
    this.showHeroes();
    this.present();
  }

  private leaf(by: number) {
    const { heroList } = this.strip;
    heroList.scrollToItem(Math.max(0, heroList.firstVisible + by), 300);
  }

  /** Whether the server has told of the hero who is wanted. He is the one to be shown then. */
  protected tellsOfWanted({ heroId, heroIndex }: Named) {
    const { wanted } = this;
    if (!wanted || heroIndex !== wanted.index || heroId !== wanted.id) return false;
    this.hero = wanted;
    return true;
  }
  protected tellsOfShown({ heroId, heroIndex }: Named) {
    const { hero, wanted } = this;
    return this.inStage() && hero === wanted && hero?.id === heroId && hero.index === heroIndex;
  }

  private get strip() {
    return this.ui as unknown as Strip;
  }
}
