import { SoundManager } from '../../../base/SoundManager';
import { after, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { GetHeroWeightImgPath } from '../../../gamekit/cells/cellRules';
import type { MemorialGateCardInfo } from '../../../net/records';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { showCamp } from '../../../uikit/rewards';
import { SceneWidget } from '../../../uikit/SceneWidget';
import { CARD, CardState } from './card';
import { StockMemorialItemScene } from './StockMemorialItem.scene';

const picture = (name: string) => `streetmarket/${name}.png`;
/** By camp, from 1. */
const grounds = ['hong', 'lv', 'lan', 'qing', 'zi', 'jin'];

const VERDICT = 10461;
const look = { type: SkeletonSprite.TYPE_UI, scale: 1.1 } as const;
const [MIDDLE_X, MIDDLE_Y] = [CARD.width / 2, CARD.height / 2];
const TURN = 100;
/** How long both cards can be seen when they are no pair. */
const SEEN = 1000;

/** A card of the memorial gate. */
export class StockMemorialItem extends SceneWidget<typeof StockMemorialItemScene> {
  info?: MemorialGateCardInfo;
  /** It lies open for a moment, or waits for the other one. */
  isBusy = false;

  constructor() {
    super(StockMemorialItemScene);
    Object.assign(this, CARD, { solid: true });
  }

  /** As it lies there. */
  setInitData(info: MemorialGateCardInfo) {
    this.info = info;
    this.calm();
    this.show(info.state !== CardState.HIDDEN);
    this.wait(info.state === CardState.WAITING);
  }

  /** The player has turned it, alone or as the second of two. */
  setUpItemData(info: MemorialGateCardInfo, isPair: boolean) {
    const isHidden = !this.ui.card.face.visible;
    this.info = info;
    this.calm();
    if (isHidden) this.turn(true);
    if (!isPair) {
      this.wait(true);
      return;
    }
    const isRight = info.state === CardState.MATCHED;
    playMagicOnce(this.ui.light, MIDDLE_X, MIDDLE_Y, VERDICT, { ...look, action: isRight ? 'right' : 'wrong' });
    if (isRight) return;
    this.isBusy = true;
    after(this, 'back', SEEN, () => {
      this.isBusy = false;
      this.turn(false);
    });
  }

  private calm() {
    stop(this, 'back');
    this.wait(false);
  }

  private wait(isWaiting: boolean) {
    this.isBusy = isWaiting;
    keepMagic(this.ui.light, MIDDLE_X, MIDDLE_Y, isWaiting ? VERDICT : 0, { ...look, action: 'idle' });
  }

  private turn(isOpen: boolean) {
    const { card } = this.ui;
    this.show(isOpen);
    SoundManager.playUISound('page');
    card.scaleX = 0;
    tween(this, card, { scaleX: 1 }, TURN);
  }

  private show(isOpen: boolean) {
    const { card } = this.ui;
    const { info } = this;
    card.face.visible = isOpen;
    card.ground.skin = picture('image_kapaidi');
    if (!isOpen || !info) return;
    card.ground.skin = picture(`image_${grounds[info.camp - 1] ?? grounds[0]}seka`);
    card.face.hero.skin = picture(`streetHeroIcon/${info.show}`);
    card.face.grade.skin = GetHeroWeightImgPath(info.grade);
    showCamp(card.face.camp, info.camp);
  }
}
