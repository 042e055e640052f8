import { Component } from '../../../engine/Component';
import { clock } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import { stopTweens, type TweenOptions, tween } from '../../../engine/tweens';
import { ParallaxLayer } from './ParallaxLayer';
import { type Shake, ShakeEffect } from './ShakeEffect';

export interface Quake extends Shake {
  /** 1 begins to the other side for every second `index`, 2 by chance. */
  mode?: number;
  index?: number;
}

const componentOf = <C extends Component>(node: Node, type: new () => C) =>
  node.component(type) ?? node.attach(new type());

/** Looks at the field of a battle: moves and zooms the map and all that stands on it, and shakes them. */
export class MapCamera extends Component {
  private _viewX = 0;
  private _zoom = 0;
  private _y = 0;
  private _initX = 0;
  private _initY = 0;
  private shake?: ShakeEffect;

  override onAwake() {
    this._initX = this.node.x;
    this._initY = this._y = this.node.y;
  }

  get viewX() {
    return this._viewX;
  }
  set viewX(view) {
    if (view === this._viewX) return;
    this._viewX = view;
    for (const layer of this.node.children) {
      const parallax = layer.component(ParallaxLayer);
      if (parallax) parallax.viewX = -view;
    }
  }

  get zoom() {
    return this._zoom;
  }
  set zoom(zoom) {
    this._zoom = zoom;
    this.node.scale = zoom;
  }

  /** Where the field stands, whatever shakes it. */
  get y() {
    return this._y;
  }
  set y(y) {
    this._y = y;
    if (this.shake) this.shake.resetInitPosition(0, y);
    else this.node.y = y;
  }

  getInitY() {
    return this._initY;
  }

  initLayer() {
    for (const layer of this.node.children) componentOf(layer, ParallaxLayer);
    this.shake = componentOf(this.node, ShakeEffect);
    this.shake.stopAll();
    this.y = 0;
    this.viewX = 0;
    this.zoom = 1;
  }

  /** Back to where it began. A shake goes on there, unless it is to end. */
  resetCamera(stopShake = false) {
    stopTweens(this);
    if (stopShake) this.stopQuake();
    this.viewX = this._initX;
    this.y = this._initY;
    this.zoom = 1;
  }

  zoomTo(zoom: number, ms: number, options: TweenOptions = {}) {
    tween(this, this as MapCamera, { zoom }, ms, { ease: 'quadOut', ...options });
  }

  moveTo({ viewX, y }: { viewX: number; y?: number }, ms: number, options: TweenOptions = {}) {
    const to = y === undefined ? { viewX } : { viewX, y: y + this._initY };
    tween(this, this as MapCamera, to, ms, { ease: 'quadOut', ...options });
  }

  quake({ mode = 0, index = 0, x, ...shake }: Quake) {
    const isMirrored = mode === 1 ? index % 2 === 1 : mode === 2 && clock.random() < 0.5;
    this.shake?.doShake({ ...shake, x: isMirrored ? -x : x });
  }

  stopQuake() {
    this.shake?.stopAll();
  }
}
