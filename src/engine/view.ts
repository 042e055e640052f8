import type { Component } from './Component';
import { Node } from './Node';
import type { Part } from './scene';
import { set } from './set';

interface Rows {
  makeRow(): Node;
}
type NodeClass = new () => Node;
type ComponentClass = new () => Component;

const controls = new Map<string, NodeClass>();
const widgets = new Map<string, NodeClass>();
const scripts = new Map<string, ComponentClass>();

/** The engine's own controls, by the word that scene files use. */
export const defineControls = (classes: Record<string, NodeClass>) => fill(controls, classes);
/** Classes of the game that scenes place by their source paths. */
export const defineWidgets = (classes: Record<string, NodeClass>) => fill(widgets, classes);
/** Components that scenes put on controls, by their source paths. */
export const defineScripts = (classes: Record<string, ComponentClass>) => fill(scripts, classes);

/** One that no scene places. */
export const widgetOf = (path: string): Node | undefined => {
  const type = widgets.get(path);
  return type && new type();
};

export const knownWidgets = () => [...widgets.keys(), ...scripts.keys()];

function fill<C>(map: Map<string, C>, classes: Record<string, C>) {
  for (const [name, type] of Object.entries(classes)) {
    if (map.has(name) && map.get(name) !== type) throw new Error(`Two classes for ${name}`);
    map.set(name, type);
  }
}

/**
 * Builds the parts of a scene into a node and puts every named control on it, so that code finds `view.btnClose` wherever
 * the control hangs now or later.
 */
export function buildView(parts: readonly Part[], view: Node) {
  for (const part of parts) buildPart(part, view, view);
}

/** A control by its name, for code that composes names: `control(view, 'item' + i)`. */
export const controlOf = (view: Node, name: string): Node | undefined =>
  (view as unknown as Record<string, Node | undefined>)[name];

function buildPart(part: Part, parent: Node, view: Node) {
  if (part.type === 'Script') {
    attachScript(part, parent, view);
    return;
  }
  const node = new (widgets.get(part.runtime ?? '') ?? controls.get(part.type) ?? Node)();
  putInView(view, part, node);
  const inner = part.type === 'Group' || part.type === 'Tabs' ? node : view;
  for (const child of part.child) {
    if (child.type === 'Row') (node as Node & Rows).makeRow = () => rowFrom(child.child);
    else buildPart(child, node, inner);
  }
  // With its children in place, a control can apply its properties to them. Its place comes last, when it has its size.
  set(node, part.props);
  parent.add(node);
}

/** Each row of a list is a view of its own. */
function rowFrom(template: readonly Part[]): Node {
  const row = new Node();
  buildView(template, row);
  return row;
}

function attachScript(part: Part, node: Node, view: Node) {
  const type = scripts.get(part.runtime ?? '');
  if (!type) return;
  const script = new type();
  putInView(view, part, script);
  node.attach(set(script, part.props));
}

function putInView(view: Node, { props: { name } }: Part, found: Node | Component) {
  if (typeof name !== 'string' || !name) return;
  if (name in view) throw new Error(`The name ${name} is taken in this view`);
  Object.defineProperty(view, name, { value: found, enumerable: true });
}
