import { Global } from '../boot/base/global';
import { resized } from '../boot/base/moments';
import { cityEntered } from '../boot/cityEntry';
import { cityFiles } from '../boot/fileLists';
import { Image } from '../engine/image';
import { only } from '../engine/only';

const GROUND = 'res/image/com/main/bg.jpg';

/** The land that the player arrives in. */
class CityGround extends Image {
  constructor() {
    super();
    this.skin = GROUND;
  }

  place() {
    this.y = (Global.SIGHT_HEIGHT - Global.STAGE_MAX_HEIGHT) / 2;
  }
}

cityFiles.add(() => [GROUND]);
resized.add(10, () => only(CityGround).place());
cityEntered.add(10, () => {
  const ground = only(CityGround);
  ground.place();
  Global.mapLayer.add(ground);
});
