import { Global } from '../../../base/Global';
import type { EaseName } from '../../../engine/ease';
import { after, stop } from '../../../engine/timers';
import { MapCamera, type Quake } from './MapCamera';

interface CameraMove {
  /** In milliseconds at the slowest play speed, like `delay`. */
  time?: number;
  delay?: number;
  /** The map keeps its place on the stage until the move is over, also when the screen changes. */
  lock?: boolean;
}

/** What a battle asks of the camera. Faster play shortens every move. */
export class CameraOperations {
  mapView?: MapCamera;
  /** A move runs that the screen's changes must not disturb. */
  isCamera = false;
  isQuake = false;
  /** A closing move runs: until the next reset all others are ignored. */
  noTimeScaleModel = false;
  /** The zoom that was last asked for. */
  camScale = 1;

  /** At the begin of each battle. */
  initCamera() {
    this.mapView ??= Global.shakeLayer.attach(new MapCamera());
    this.mapView.initLayer();
  }

  resetCamera(stopShake = false) {
    this.noTimeScaleModel = false;
    this.mapView?.resetCamera(stopShake);
  }

  moveCamera(viewX: number, move: Omit<CameraMove, 'lock'> & { y?: number; ease?: EaseName } = {}) {
    if (!this.noTimeScaleModel) this.move(viewX, move);
  }

  scaleCamera(zoom: number, move: CameraMove) {
    this.camScale = zoom;
    if (!this.noTimeScaleModel) this.zoom(zoom, move, 'quadOut');
  }

  /** Like `moveCamera`, and nothing comes in between. */
  moveCameraNoTimeScale(viewX: number, move: CameraMove & { y?: number } = {}) {
    this.noTimeScaleModel = true;
    this.move(viewX, { ...move, ease: 'sineOut' });
  }

  /** Like `scaleCamera`, and nothing comes in between. */
  scaleCameraNoTimeScale(zoom: number, move: CameraMove) {
    this.noTimeScaleModel = true;
    this.zoom(zoom, move, 'sineOut');
  }

  changeCameraState(isOn: boolean, time = 0) {
    this.flag('isCamera', isOn, time);
  }

  quake({ time = 100, mode = 1, ...quake }: Quake) {
    this.mapView?.quake({ ...quake, time, mode });
    this.flag('isQuake', true, time);
  }

  stopQuake() {
    this.mapView?.stopQuake();
    this.flag('isQuake', false);
  }

  private move(
    viewX: number,
    { time = 300, delay = 0, lock, y, ease = 'quadOut' }: CameraMove & { y?: number; ease?: EaseName },
  ) {
    const { playSpeed } = Global;
    if (lock) this.changeCameraState(true, (time + delay) / playSpeed);
    this.mapView?.moveTo({ viewX, y }, time / playSpeed, { delay: delay / playSpeed, ease });
  }

  private zoom(zoom: number, { time = 300, delay = 0, lock }: CameraMove, ease: EaseName) {
    const { playSpeed } = Global;
    if (lock) this.changeCameraState(true, (time + delay) / playSpeed);
    this.mapView?.zoomTo(zoom, time / playSpeed, { delay: delay / playSpeed, ease });
  }

  private flag(name: 'isCamera' | 'isQuake', isOn: boolean, time = 0) {
    stop(this, name);
    this[name] = isOn;
    if (isOn) {
      after(this, name, time, () => {
        this[name] = false;
      });
    }
  }
}
