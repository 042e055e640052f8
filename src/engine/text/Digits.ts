import { Rectangle, Sprite, Texture } from 'pixi.js';
import { type Picture, pictureAt } from '../pictures';
import { nodeWith } from '../props';
import { source } from '../source';
import { type Align, alignShare } from './layout';

const defaults = {
  /** A picture with all signs in one row, equally wide. */
  skin: '',
  /** The signs that it shows. */
  sheet: '0123456789',
  spacing: 0,
  align: 'left' as Align,
};

const cuts = new WeakMap<Texture, Texture[]>();

/** A number in painted digits. Signs that the picture lacks are left out. */
export class Digits extends nodeWith(defaults) {
  private text = '';
  private picture?: Picture;
  private sprites: Sprite[] = [];

  get value(): string {
    return this.text;
  }
  set value(value: string | number) {
    if (String(value) === this.text) return;
    this.text = String(value);
    this.refresh();
    this.emit('change');
  }

  protected override changed(key: keyof typeof defaults) {
    if (key === 'skin') {
      if (this.live) this.picture?.hide(this.refresh);
      this.picture = this.skin ? pictureAt(this.skin) : undefined;
      if (this.live) this.picture?.show(this.refresh);
    }
    this.refresh();
  }

  protected override contentWidth() {
    const count = this.places().length;
    return count ? count * (this.signSize().width + this.spacing) - this.spacing : 0;
  }
  protected override contentHeight() {
    return this.signSize().height;
  }
  protected override onEnable() {
    this.picture?.show(this.refresh);
    this.refresh();
  }
  protected override onDisable() {
    this.picture?.hide(this.refresh);
  }
  protected override onResize() {
    this.arrange();
  }

  private signSize() {
    const { picture, sheet } = this;
    const size = picture?.width ? picture : picture && source().sizeOf?.(picture.path);
    return { width: (size?.width ?? 0) / (sheet.length || 1), height: size?.height ?? 0 };
  }

  /** Where each sign stands in the picture. */
  private places() {
    return Array.from(this.text, (sign) => this.sheet.indexOf(sign)).filter((place) => place >= 0);
  }

  private readonly refresh = () => {
    this.contentChanged();
    this.arrange();
  };

  private arrange() {
    const texture = this.picture?.texture;
    const places = texture ? this.places() : [];
    while (this.sprites.length > places.length) this.sprites.pop()?.destroy();
    if (!texture) return;
    const { width } = this.signSize();
    const signs = signsOf(texture, this.sheet.length);
    const left = (this.width - this.contentWidth()) * alignShare[this.align];
    for (const [i, place] of places.entries()) {
      this.sprites[i] ??= this.view.addChild(new Sprite());
      this.sprites[i].texture = signs[place];
      this.sprites[i].x = left + i * (width + this.spacing);
    }
  }
}

function signsOf(texture: Texture, count: number) {
  let signs = cuts.get(texture);
  if (signs?.length !== count) {
    const { x, y, width, height } = texture.frame;
    const wide = width / count;
    signs = Array.from(
      { length: count },
      (_, i) => new Texture({ source: texture.source, frame: new Rectangle(x + i * wide, y, wide, height) }),
    );
    cuts.set(texture, signs);
  }
  return signs;
}
