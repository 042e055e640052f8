import { every } from '../engine/timers';
import { playEntrance } from '../uikit/effects/playEntrance';
import { playBtnMagic, playMagic, playMagicOnce } from '../uikit/figures/playMagic';
import { BasePanel, only } from '../uikit/panel';
import { GalleryEffectsScene } from './GalleryEffects.scene';

const LOOPS = [10488, 10441, 10194, 10040, 10081, 10221, 'xuanyun', 'aura_heal', 10080, 10476];
const BURSTS = ['slash_fire', 'storm_ice', 'burst_gold', 'pillar_heal', 'slash3_thunder', 10510, 10160, 10211];
const AGAIN_MS = 2500;

/** The middle of a place in two rows. */
const place = (i: number, count: number, height: number) => {
  const inRow = count / 2;
  return [(648 / inRow) * ((i % inRow) + 0.5), (height / 2) * (Math.floor(i / inRow) + 0.5)] as const;
};

export class GalleryEffects extends BasePanel<typeof GalleryEffectsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryEffectsScene;

  protected override onFirst() {
    const { loops, btnAgain } = this.ui;
    LOOPS.forEach((body, i) => {
      playMagic(loops, ...place(i, LOOPS.length, 300), body, { loop: true, scale: 0.65 });
    });
    this.press(btnAgain, () => this.again());
  }

  override onShow() {
    playBtnMagic(this.ui.btnAgain);
    every(this.shown, 'again', AGAIN_MS, () => this.again());
    this.again();
  }

  private again() {
    const { bursts, boxSlide, boxDrop, boxGrow, boxTurn, txtPower } = this.ui;
    BURSTS.forEach((body, i) => {
      playMagicOnce(bursts, ...place(i, BURSTS.length, 250), body, { scale: 0.5 });
    });
    for (const box of [boxSlide, boxDrop, boxGrow, boxTurn]) playEntrance(box);
    txtPower.text = Number(txtPower.text) === 98760 ? 123450 : 98760;
  }
}
