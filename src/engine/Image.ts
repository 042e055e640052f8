import { NineSliceSprite, Rectangle, Sprite, Texture, TilingSprite } from 'pixi.js';
import { Node } from './Node';
import { type Picture, pictureAt } from './pictures';
import { source } from './source';

interface Margins {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

const marginsOf = (slice: string): Margins | undefined => {
  if (!slice) return undefined;
  const [top = 0, right = 0, bottom = 0, left = 0] = slice.split(',').map(Number);
  return { top, right, bottom, left };
};

/** Two margins shrink where there is no room for them. A single one belongs to a bar that fills up, and is cut. */
const isCut = (size: number, before: number, after: number) => size <= before + after && !before !== !after;

type Drawing = Sprite | NineSliceSprite | TilingSprite;

/** A picture, stretched to its size: wholly, or between the margins that keep their shape. A pattern is repeated. */
export class Image extends Node {
  private _skin = '';
  private _slice = '';
  private margins?: Margins;
  private picture?: Picture;
  private sprite?: Drawing;
  private _pattern = false;
  /** A part of the texture, for bars that are not full. */
  private part?: Texture;

  get skin() {
    return this._skin;
  }
  set skin(skin) {
    if (skin === this._skin) return;
    if (this.live) this.picture?.hide(this.changed);
    this._skin = skin;
    this.picture = skin ? pictureAt(skin) : undefined;
    if (this.live) this.picture?.show(this.changed);
    this.changed();
  }

  /** Margins that keep their shape, "top,right,bottom,left", where the picture has none of its own. */
  get slice() {
    return this._slice;
  }
  set slice(slice) {
    this._slice = slice;
    this.changed();
  }

  /** Repeats the picture in its own size. */
  get pattern() {
    return this._pattern;
  }
  set pattern(pattern) {
    this._pattern = pattern;
    this.changed();
  }

  protected override contentWidth() {
    return this.naturalSize()?.width ?? 0;
  }
  protected override contentHeight() {
    return this.naturalSize()?.height ?? 0;
  }
  protected override onEnable() {
    this.picture?.show(this.changed);
    this.changed();
  }
  protected override onDisable() {
    this.picture?.hide(this.changed);
  }
  protected override onResize() {
    this.fit();
  }
  protected override onDestroy() {
    this.part?.destroy(false);
  }

  private naturalSize() {
    const picture = this.picture;
    if (!picture || picture.width) return picture;
    return source().sizeOf?.(picture.path);
  }

  private readonly changed = () => {
    const texture = this.picture?.texture;
    this.margins = marginsOf(this._slice || this.picture?.slice || '');
    const Kind: new (options: { texture: Texture }) => Drawing = this._pattern
      ? TilingSprite
      : this.margins
        ? NineSliceSprite
        : Sprite;
    if (this.sprite && (!texture || !(this.sprite instanceof Kind))) {
      this.sprite.destroy();
      this.sprite = undefined;
    }
    if (texture) {
      if (!this.sprite) {
        this.sprite = new Kind({ texture });
        this.view.addChildAt(this.sprite, 0);
      }
      this.sprite.texture = texture;
    }
    this.contentChanged();
    this.fit();
  };

  private fit() {
    const { sprite, picture, margins } = this;
    if (!sprite || !picture?.texture) return;
    const { width, height } = this;
    if (margins && sprite instanceof NineSliceSprite) {
      const narrow = isCut(width, margins.left, margins.right);
      const low = isCut(height, margins.top, margins.bottom);
      sprite.texture = narrow || low ? this.cutTo(picture.texture, width, height) : picture.texture;
      sprite.leftWidth = narrow ? 0 : margins.left;
      sprite.rightWidth = narrow ? 0 : margins.right;
      sprite.topHeight = low ? 0 : margins.top;
      sprite.bottomHeight = low ? 0 : margins.bottom;
    }
    sprite.width = width;
    sprite.height = height;
  }

  private cutTo(texture: Texture, width: number, height: number): Texture {
    const { x, y } = texture.frame;
    const frame = new Rectangle(x, y, Math.min(width, texture.frame.width), Math.min(height, texture.frame.height));
    this.part?.destroy(false);
    this.part = new Texture({ source: texture.source, frame });
    return this.part;
  }
}
