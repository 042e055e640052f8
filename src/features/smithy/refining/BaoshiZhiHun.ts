import { SoundManager } from '../../../base/SoundManager';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { burst } from '../../../gamekit/growth/celebrate';
import { showCosts } from '../../../gamekit/growth/showCosts';
import { BasePanel, type LianbaoSoulInfo, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { BaoshiZhiHunScene } from './BaoshiZhiHun.scene';
import { showSoul } from './showSoul';

type Offer = ReceivedFields['GC_LIANBAO_SOUL_REMAKE_QUERY'];
const NONE = 0;

/** Recasts the soul of a hero's gems. The player keeps the new one or goes on trying. */
export class BaoshiZhiHun extends BasePanel<typeof BaoshiZhiHunScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BaoshiZhiHunScene;
  private hero!: DataHero;
  private soul!: LianbaoSoulInfo;
  private recast?: LianbaoSoulInfo;
  private offer!: Offer;
  /** The line that stays as it is. */
  private locked = NONE;
  private readonly offers = new Question((hero: DataHero) => Msg.CG_LIANBAO_SOUL_REMAKE_QUERY(hero.index, hero.id));

  show(hero: DataHero, soul: LianbaoSoulInfo) {
    this.hero = hero;
    this.soul = soul;
    this.locked = NONE;
    this.present();
  }

  protected override query() {
    return this.offers.ask(this.hero);
  }
  GC_LIANBAO_SOUL_REMAKE_QUERY(offer: Offer) {
    if (this.offers.answered() !== this.hero) return;
    this.offer = offer;
    [this.recast] = offer.unsaved;
    this.answered();
  }

  protected override onFirst() {
    followBag(this);
    this.ui.locks.forEach((lock, i) => {
      this.press(lock, () => this.toggle(i + 1));
    });
    this.ask('btnRemake', () => Msg.CG_LIANBAO_SOUL_REMAKE(this.hero.index, this.hero.id, this.locked));
    this.ask('btnSave', () => Msg.CG_LIANBAO_SOUL_SAVE(this.hero.index, this.hero.id));
  }

  override onShow() {
    const { before, after, btnRemake, btnSave, box } = this.ui;
    showSoul(before, this.soul);
    showSoul(after, this.recast);
    btnSave.visible = !!this.recast;
    centerRow([btnRemake, btnSave], box.width, 60);
    this.showLocks();
  }

  private toggle(line: number) {
    if (this.locked && this.locked !== line) Toast.show('不能全部锁定');
    else {
      this.locked = this.locked ? NONE : line;
      this.showLocks();
    }
  }

  private showLocks() {
    this.ui.locks.forEach((lock, i) => {
      lock.skin = `heroSystem/btn_${this.locked === i + 1 ? 'lock' : 'unlock'}.png`;
    });
    this.updateNeedNum();
  }

  /** Money or the bag has changed. */
  updateNeedNum() {
    showCosts(this.ui.costs, this.locked ? this.offer.lockCosts : this.offer.costs);
  }
  private isAbout({ heroIndex, heroId }: { heroIndex: number; heroId: number }) {
    return this.inStage() && heroIndex === this.hero.index && heroId === this.hero.id;
  }

  GC_LIANBAO_SOUL_REMAKE(news: ReceivedFields['GC_LIANBAO_SOUL_REMAKE']) {
    if (!this.isAbout(news)) return;
    this.recast = news.soul;
    this.answered();
    SoundManager.playUISound('heroUp');
    burst(this.ui.after);
  }

  GC_LIANBAO_SOUL_SAVE(news: ReceivedFields['GC_LIANBAO_SOUL_SAVE']) {
    if (!this.isAbout(news)) return;
    this.soul = news.soul;
    this.recast = undefined;
    this.answered();
    burst(this.ui.before, { isGolden: true });
  }
}
