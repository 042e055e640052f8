import { AlphaMask } from 'pixi.js';
import type { Image } from '../Image';
import type { Node } from '../Node';

/** Shows a node only where a picture is opaque. The picture becomes its child and lies in its coordinates. */
export function maskByPicture(node: Node, picture: Image) {
  node.add(picture);
  node.view.addEffect(new AlphaMask({ mask: picture.view }));
  node.view.setMask({ channel: 'alpha' });
}
