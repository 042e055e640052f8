import { Rectangle, Sprite, type Texture, type WebGLRenderer } from 'pixi.js';
import { Node } from './Node';
import type { Area } from './Place';
import { set } from './set';
import { drawTexts } from './text/TextNode';

class Afterimage extends Node {
  constructor(private readonly texture: Texture) {
    super();
  }

  protected override onDestroy() {
    this.texture.destroy(true);
  }
}

type Drawing = Pick<WebGLRenderer, 'generateTexture'>;
let renderer: Drawing | undefined;

/** Whoever draws the stage. In tests nobody does, and nothing leaves an image. */
export function takeAfterimagesWith(drawing?: Drawing) {
  renderer = drawing;
}

/** Whether anybody sees the stage. */
export const isDrawn = () => !!renderer;

/**
 * How a node looks at this moment, in its place: to be seen for a little longer when the node itself has gone. It may be only
 * a part of it, in the node's coordinates.
 */
export function afterimage(node: Node, part?: Area): Node | undefined {
  if (!renderer || !node.live) return undefined;
  drawTexts();
  const { view, x, y, width, height } = node;
  const frame = part ? new Rectangle(part.x, part.y, part.width, part.height) : view.getLocalBounds().rectangle;
  const texture = renderer.generateTexture({ target: view, frame, resolution: 1 });
  view.disableRenderGroup();
  const image = set<Node>(new Afterimage(texture), { x, y, width, height });
  const sprite = image.view.addChild(new Sprite(texture));
  sprite.position.set(frame.x, frame.y);
  return image;
}
