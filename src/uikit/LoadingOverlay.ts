import { Global } from '../base/Global';
import { Image } from '../engine/Image';
import { Node } from '../engine/Node';
import { only } from '../engine/only';
import { Spinner } from './Spinner';

/** Covers the screen while a panel loads for the first time: until the last of those that wait has what it needs. */
export class LoadingOverlay extends Node {
  static get instance() {
    return only(LoadingOverlay);
  }

  private waiting = 0;
  private readonly bg = new Image();
  private readonly imgLoading = new Spinner();

  constructor() {
    super();
    this.width = Global.STAGE_MAX_WIGTH;
    this.height = Global.STAGE_MAX_HEIGHT;
    this.solid = true;
    this.bg.skin = 'loading/load.jpg';
    this.add(this.bg);
    this.add(this.imgLoading);
  }

  open() {
    if (this.waiting++) return;
    Global.topuiLayer.add(this);
    this.placeParts();
  }

  close() {
    if (!this.waiting || --this.waiting) return;
    this.remove();
  }

  private placeParts() {
    this.bg.y = (Global.SIGHT_HEIGHT - Global.STAGE_MAX_HEIGHT) / 2;
    this.imgLoading.x = Global.STAGE_WIGTH / 2;
    this.imgLoading.y = Global.SIGHT_HEIGHT / 2;
  }
}
