import { ResLoader } from '../../base/ResLoader';
import { Component } from '../../engine/Component';
import { clock } from '../../engine/clock';
import type { Image } from '../../engine/Image';
import { end } from '../../engine/owner';
import { pictureAt } from '../../engine/pictures';
import { skinPath } from '../../engine/skinPath';
import { after } from '../../engine/timers';

const KEPT_MS = 10_000;

/** For large pictures: frees all that the image has shown, ten seconds after it has left the stage. */
export class LoadResImage extends Component<Image> {
  /** Paths of the pictures that it has shown and not freed yet. */
  readonly skins = new Set<string>();
  private last = '';
  /** Owner of the waiting release, which outlives the image. */
  private readonly release = {};

  override onEnable() {
    end(this.release);
    this.checkSkin();
  }

  override onUpdate() {
    this.checkSkin();
  }

  override onDisable() {
    this.checkSkin();
    after(this.release, 'release', KEPT_MS, () => this.destroyRes());
  }

  private checkSkin() {
    const { skin } = this.node;
    if (skin === this.last) return;
    this.last = skin;
    if (skin) this.skins.add(skinPath(skin));
  }

  private destroyRes() {
    for (const path of this.skins) {
      const picture = pictureAt(path);
      // Others may show it now.
      if (!picture.ready || picture.lastUseFrame === clock.frame) continue;
      this.skins.delete(path);
      ResLoader.clearTextureRes(path);
      console.log('释放远程资源地址', path);
    }
    // What is shown again is recorded again.
    this.last = '';
  }
}
