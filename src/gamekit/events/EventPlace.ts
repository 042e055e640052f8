import { Image } from '../../engine/Image';
import { set } from '../../engine/set';
import { skinPath } from '../../engine/skinPath';
import { EventHost } from './EventHost';

/** The place of an event. Each picture of one has somebody who lives there. */
export class EventPlace extends Image {
  private readonly host = this.add(set(new EventHost(), { x: 590, y: 344 }));

  override get skin() {
    return super.skin;
  }
  override set skin(skin) {
    super.skin = skin;
    const [, name = ''] = /image\/com\/(.+)\.jpg$/.exec(skinPath(skin)) ?? [];
    this.host.body = name && `host/${name}`;
  }
}
