import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { getHeroStarSkin } from '../../uikit/names';

const STAR = 'grid/image_xingxing.png';
const GREY_STAR = 'grid/image_xingxing0.png';

/** Stars in a row or a column: as many as there are, or filled ones over a fixed number of slots. */
export class StarRow extends Node {
  static readonly HORIZONTAL = 1;
  static readonly VERTICAL = 2;
  /** No place to centre on. */
  static readonly DEFALUT_CENTER_X = 1_000_000;

  private space = 3;
  private direction: number = StarRow.HORIZONTAL;
  private isLeft = false;
  private isMiddle = false;
  private middleX = StarRow.DEFALUT_CENTER_X;
  private skin = STAR;
  private slotSkin = STAR;
  private maxCount = 0;
  private count = 0;
  private readonly slots: Image[] = [];
  private readonly stars: Image[] = [];

  /** Between two stars; a negative one lets them overlap. Like the next ones it holds from the next count on. */
  setSpace(space: number) {
    this.space = space;
  }
  setDirection(direction: number) {
    this.direction = direction;
  }
  /** Keeps its own x, whatever it should be centred on. */
  setLeft(isLeft: boolean) {
    this.isLeft = isLeft;
  }
  /** Its slots lie around its own place instead of to the right of it. */
  setMiddle(isMiddle: boolean) {
    this.isMiddle = isMiddle;
  }
  /** Where in its parent the middle of the stars is. */
  setCenterX(x: number) {
    this.middleX = x;
  }
  setSkins(star: string, slot = star) {
    this.skin = star;
    this.slotSkin = slot;
  }

  /** Shows so many slots behind the stars. */
  setMaxCount(count: number) {
    if (count === this.maxCount) return;
    this.maxCount = count;
    this.fill(this.slots, count, this.slotSkin, 0);
    this.arrange();
  }

  /** More stars than slots are not shown. `isHero` shows the stars of a hero: their kind tells of the tier. */
  setCount(count: number, isHero = false) {
    if (this.maxCount && count > this.maxCount) return;
    this.count = count;
    if (isHero) this.setDefaultSkin();
    this.updatStar();
  }

  setGrayStar(isGrey: boolean) {
    this.setSkins(isGrey ? GREY_STAR : STAR);
    this.updatStar();
  }

  setDefaultSkin() {
    const { count } = this;
    const isOne = count >= 10 && count <= 15;
    this.setSkins(count > 15 ? STAR : getHeroStarSkin(count));
    this.middleX = isOne ? 10 : 0;
    if (isOne) this.count = 1;
    else if (count >= 6 && count < 10) this.count -= 5;
  }

  updatStar() {
    this.fill(this.stars, this.count, this.skin, 1);
    this.arrange();
  }

  clear() {
    this.count = 0;
    this.updatStar();
  }

  /** Pictures that come late bring their sizes with them. */
  protected override contentChanged() {
    if (this.stars && !this.isDestroyed) this.arrange();
    super.contentChanged();
  }

  private fill(images: Image[], count: number, skin: string, level: number) {
    while (images.length < count) images.push(this.add(set(new Image(), { zOrder: level })));
    for (const [i, image] of images.entries()) {
      image.visible = i < count;
      if (image.visible) image.skin = skin;
    }
  }

  private arrange() {
    const { slots, stars, maxCount, count, isMiddle } = this;
    const [slot] = slots;
    if (maxCount && slot) {
      const step = this.stepOf(slot);
      const start = isMiddle ? -((maxCount - 1) * step + this.sizeOf(slot)) / 2 : 0;
      for (const [i, image] of slots.entries()) this.place(image, start + i * step);
      for (const [i, star] of stars.entries()) if (slots[i]) this.place(star, start + i * step);
      return;
    }
    const [star] = stars;
    if (!star || !count) return;
    const step = this.stepOf(star);
    for (const [i, image] of stars.entries()) this.place(image, i * step);
    const isFree = this.isLeft || this.middleX === StarRow.DEFALUT_CENTER_X || this.isColumn;
    if (!isFree) this.x = this.middleX - ((count - 1) * step + star.width) / 2;
  }

  private get isColumn() {
    return this.direction === StarRow.VERTICAL;
  }
  private sizeOf(image: Image) {
    return this.isColumn ? image.height : image.width;
  }
  private stepOf(image: Image) {
    return this.sizeOf(image) + this.space;
  }
  private place(image: Image, at: number) {
    if (this.isColumn) image.y = at;
    else image.x = at;
  }
}
