/*
 * Shows the outcome that the fight hands over, then leads back into the fight or out of it. `show`
 * stores the values before opening, because `onShow` reads them. This module and the fight import
 * each other, so `HangUpFight` is touched only inside methods.
 */
import { tween } from '../../../../engine/tweens';
import { BasePanel, only, Toast } from '../../../../uikit/panel';
import { showVerdict } from '../../showVerdict';
import { CHAPTERS, HangUpGameData } from '../HangUpGameData';
import { chapters } from '../tables';
import { HangUpFight } from './HangUpFight';
import { ResultScene } from './Result.scene';

/**
 * Length of one star's swelling and the gap to the next, in milliseconds: they start at 300, 560
 * and 820.
 */
const STAR = 260;

/** What an attempt has cost, and how many stars that is worth. */
export class Result extends BasePanel<typeof ResultScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ResultScene;
  private stars = 0;
  private cost = 0;

  show(stars: number, cost: number) {
    this.stars = stars;
    this.cost = cost;
    this.open();
  }

  protected override onFirst() {
    this.setDialog();
    const fight = () => HangUpFight.instance;
    this.press('exitBtn', () => this.goOn(() => fight().close()));
    this.press('refreshBtn', () => this.fightOn(0));
    this.press('nextBtn', () => {
      // Behind the last field there is only the way back.
      if (HangUpGameData.Current === CHAPTERS) this.goOn(() => fight().close());
      else this.fightOn(1);
    });
  }

  override onShow() {
    const { allCost, rows, stars, banner } = this.ui;
    const { star1, star2, star3 } = chapters.rows[HangUpGameData.Current - 1];
    allCost.text = this.cost;
    [star3, star2, star1].forEach((price, i) => {
      rows[i].cost.text = price;
      // Two stars tick the second and third row, not the first.
      rows[i].hook.visible = this.stars >= 3 - i;
    });
    stars.forEach((star, i) => {
      const isLit = i < this.stars;
      star.skin = `common/star_big${isLit ? '' : '_off'}.png`;
      star.swell = isLit ? 0 : 1;
      if (isLit) tween(this.shown, star, { swell: 1 }, STAR, { delay: 300 + STAR * i, ease: 'backOut' });
    });
    showVerdict(banner, this.stars > 0);
  }

  /** The same field again, or the next one. */
  private fightOn(further: 0 | 1) {
    // Without ingots the dialog stays open, so leaving is still possible.
    if (!HangUpGameData.Ingot) {
      Toast.show('元宝不足');
      return;
    }
    // Before `playAgain`, whose `begin` picks the field by `Current`.
    HangUpGameData.Current += further;
    this.close();
    HangUpFight.instance.playAgain();
  }

  private goOn(next: () => void) {
    this.close();
    HangUpFight.instance.leave(next);
  }
}
