import { AlphaMask } from 'pixi.js';
import { Image } from '../image';
import type { Node } from '../node';

/**
 * Shows a node only where the form covers it: a drawn shape, or the picture of an image as far as it is opaque. The form
 * becomes a child of the node and lies in its coordinates.
 */
export function cutOut(node: Node, form: Node) {
  node.add(form);
  if (!(form instanceof Image)) {
    node.view.mask = form.view;
    return;
  }
  const mask = new AlphaMask({ mask: form.view });
  node.view.addEffect(mask);
  node.view.setMask({ channel: 'alpha' });
}
