import { Component } from '../../../engine/Component';

/** Moves a layer sideways with the camera's view, wholly or by a share of it. */
export class ParallaxLayer extends Component {
  viewSpeed = 1;
  moveSpeed = 0;
  private startX = 0;
  /** Where the layer was when the view moved for the first time. */
  private startViewX?: number;

  override onAwake() {
    this.startX = this.node.x;
  }

  set viewX(view: number) {
    this.startViewX ??= this.node.x;
    this.node.x = this.startX + (view - this.startViewX) * (this.viewSpeed + this.moveSpeed);
  }
}
