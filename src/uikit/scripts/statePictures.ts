import { Lang } from '../../base/Lang';
import { SoundManager } from '../../base/SoundManager';
import { Component } from '../../engine/Component';
import type { Button } from '../../engine/controls/Button';
import { Image } from '../../engine/Image';

/** A picture on a button that follows its selection. */
abstract class StatePicture extends Component<Button> {
  skin = '';
  private picture?: Image;

  /** Which picture it is; none hides it. */
  protected abstract skinFor(on: boolean): string;
  protected abstract readonly sound: string;

  override onEnable() {
    const { node } = this;
    node.on('change', this, () => this.updateLabel());
    node.on('tap', this, () => {
      if (this.sound) SoundManager.playUISound(this.sound);
    });
    this.updateLabel();
  }

  updateLabel(on = this.node.selected) {
    const skin = this.skinFor(on);
    if (!this.picture) {
      if (!skin) return;
      this.picture = new Image();
      this.place(this.picture);
    }
    this.picture.skin = skin || this.picture.skin;
    this.picture.visible = !!skin;
  }

  protected place(picture: Image) {
    picture.centerX = picture.centerY = 0;
    this.node.add(picture);
  }

  /** The finger shows the other state before the selection does. */
  protected followFinger() {
    this.node.on('press', this, () => this.updateLabel(true));
    this.node.on('leave', this, () => this.updateLabel());
    this.node.on('release', this, () => this.updateLabel());
  }
}

/** An edge behind all that is on the tab, while it is selected. */
export class TabLabelButton1 extends StatePicture {
  protected readonly sound = 'page';
  protected skinFor(on: boolean) {
    return on ? this.skin : '';
  }
  protected override place(picture: Image) {
    super.place(picture);
    this.node.add(picture, 0);
  }
}

/** A text as a picture in the player's language: "normal;selected". */
export class TabLabelButton extends StatePicture {
  play = false;
  protected get sound() {
    return this.play ? 'page' : '';
  }
  override onEnable() {
    super.onEnable();
    this.followFinger();
  }
  protected skinFor(on: boolean) {
    const names = this.skin.split(';');
    const name = names[on ? 1 : 0] ?? names[0];
    return name && Lang.getPath(`commonTab/${name}.png`);
  }
}

/** A tick, or another mark of what is selected. */
export class ChecklButton extends StatePicture {
  /** The mark lies on the button itself, or else on its first picture. */
  isChild = true;
  protected readonly sound = 'click';
  override onEnable() {
    super.onEnable();
    this.followFinger();
  }
  protected skinFor(on: boolean) {
    return on ? this.skin : '';
  }
  protected override place(picture: Image) {
    const ground = this.isChild ? this.node : (this.node.findOf(Image) ?? this.node);
    super.place(picture);
    ground.add(picture);
  }
}
