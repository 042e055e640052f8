import { Global } from '../../../base/Global';
import { ResLoader } from '../../../base/ResLoader';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { battlePicture } from '../../../uikit/pictures';

const HEIGHT = 1660;

/** The field of a battle: its picture in the middle, and mirrored ones on both sides for when the camera pans. */
export class BattleLayer extends Node {
  private readonly battleBg = [this.add(new Image()), this.add(new Image()), this.add(new Image())];

  private path = '';

  /** A picture that has not come leaves the field as it is until it does. */
  show(mapId: number) {
    const path = battlePicture(mapId);
    this.path = path;
    ResLoader.load(path, {
      priority: 0,
      patience: 'always',
      done: () => {
        if (path === this.path) this.place(path);
      },
    });
  }

  private place(path: string) {
    const y = (Global.SIGHT_HEIGHT - HEIGHT) / 2 - Global.mapLayer.y;
    this.battleBg.forEach((image, i) => {
      image.skin = path;
      const left = (Global.STAGE_WIGTH - image.width) / 2;
      set(image, { scaleX: i ? -1 : 1, x: i === 2 ? left + 2 * image.width : left, y });
    });
  }
}
