import { List } from '../../engine/controls/List';
import type { Node } from '../../engine/Node';
import { controlOf } from '../../engine/view';

/** What lies at a path of names in an item of a list, whatever kind of item that is. */
export function idIn(item: unknown, ...path: readonly string[]): unknown {
  let value = item;
  for (const name of path) value = value instanceof Object ? (value as Record<string, unknown>)[name] : undefined;
  return value;
}

/** A control in a view, also one in a group: "one.press". */
export function partOf(view: Node, path: string): Node | undefined {
  let node: Node | undefined = view;
  for (const name of path.split('.')) node = node && (controlOf(node, name) ?? node.find(name));
  return node;
}

/** The first list that can be seen and holds such an item. */
export function listIn(view: Node, isMeant: (item: unknown, index: number) => boolean): List | undefined {
  for (const child of view.children) {
    if (!child.visible) continue;
    if (child instanceof List && child.items.some(isMeant)) return child;
    const found = listIn(child, isMeant);
    if (found) return found;
  }
  return undefined;
}
