// What a player would frown at, for the tools that look at panels. No part of the game.
import { Global } from '../src/base/Global';
import { Lang } from '../src/base/Lang';
import { Button } from '../src/engine/controls/Button';
import { ScrollPanel } from '../src/engine/controls/ScrollPanel';
import { Image } from '../src/engine/Image';
import type { Node } from '../src/engine/Node';
import type { Area } from '../src/engine/Place';
import { touchedAt } from '../src/engine/Pointer';
import { stage } from '../src/engine/stage';
import { Input } from '../src/engine/text/Input';
import { Label } from '../src/engine/text/Label';
import { TextNode } from '../src/engine/text/TextNode';
import { isMoving } from '../src/engine/tweens';
import { DarkMask } from '../src/uikit/DarkMask';
import { PageBar } from '../src/uikit/PageBar';
import { SceneWidget } from '../src/uikit/SceneWidget';
import { common, isWithin, meets, onStage } from './areas';

/** Of letters that can still be read. */
const LETTERS = 16;
/** Of what a finger can meet. */
const FINGER = 60;
/** Nobody presses so few pixels. */
const EDGE = 16;

interface Seen<N extends Node = Node> {
  node: N;
  /** On the stage. */
  area: Area;
  /** As much of the stage as its surroundings leave to it. */
  window: Area;
  /** The same with all that scrolling can bring there. */
  reach: Area;
  /** In a list or a text that moves: its edges may cut it. */
  scrolled: boolean;
  /** On ground that is dragged in all directions, and so out from under what stands still. */
  roams: boolean;
  /** The view of the panel that it belongs to. What belongs to none is scenery. */
  panel?: Node;
  /** The parts of one lie as its maker wants them. */
  widget?: Node;
}

/** Links in texts are as high as their lines, and the dark closes what lies on it. */
const isControl = (node: Node) =>
  !(node instanceof TextNode || node instanceof DarkMask || node.through) &&
  (node instanceof Button || node instanceof Input || node.has('tap'));
const isGhost = (node: Node | null): boolean => !!node && (node.ghost || isGhost(node.parent));
const nameOf = (node: Node): string =>
  node.name ||
  (node instanceof TextNode && node.text && `"${node.text}"`) ||
  (node instanceof Button && node.label) ||
  (node.parent ? `${nameOf(node.parent)}.${node.constructor.name}` : '');

const EVERYWHERE: Area = { x: -1e6, y: -1e6, width: 2e6, height: 2e6 };

/** Where everything in a node can be seen sooner or later: a list can be scrolled, and what moves comes into sight. */
function reachIn(node: Node, around: Area) {
  if (isMoving(node)) return EVERYWHERE;
  if (!(node instanceof ScrollPanel)) return node.clip ? common(around, onStage(node)) : around;
  const { width, height, scrollX, scrollY, endX, endY } = node;
  return onStage(node, { x: -scrollX, y: -scrollY, width: width + endX, height: height + endY });
}

/** All that can be seen, in the order in which it is drawn. What lies behind a dialog or a whole screen does not count. */
function allSeen(): Seen[] {
  const all: Seen[] = [];
  const whole = onStage(stage);
  const look = (
    node: Node,
    around: Area,
    beyond: Area,
    { scrolled = false, roams = false },
    inPanel?: Node,
    inWidget?: Node,
  ) => {
    if (!node.visible || !node.alpha) return;
    const area = onStage(node);
    if (node instanceof DarkMask || (node.solid && isWithin(whole, area))) all.length = 0;
    const window = node.clip ? common(around, area) : around;
    if (!window.width || !window.height) return;
    const panel = Global.ui2panel.has(node) ? node : inPanel;
    const widget = node instanceof SceneWidget ? node : inWidget;
    const reach = reachIn(node, beyond);
    all.push({ node, area, window, reach, scrolled, roams, panel, widget });
    const moves = {
      scrolled: scrolled || node instanceof ScrollPanel,
      roams: roams || (node instanceof ScrollPanel && node.direction === 'both'),
    };
    for (const child of node.children) look(child, window, reach, moves, panel, widget);
  };
  look(stage, whole, whole, {});
  return all;
}

/** Texts of panels, and where their letters can be seen on the stage: in lists perhaps not all of them. */
export const textsSeen = () =>
  allSeen().flatMap(({ node, window, panel }) => {
    if (!(node instanceof TextNode) || !node.text.trim() || !panel) return [];
    const letters = onStage(node, node.textArea);
    if (!meets(letters, window)) return [];
    return [{ node, letters: common(letters, window), isWhole: isWithin(letters, window) }];
  });

/** What only a picture's own file says has no translation. */
// Tests keep compiled modules, but none that says just this: it depends on which files there are.
const shotFiles = import.meta.glob('../src/**/*.shots.ts', { query: '?raw', import: 'default', eager: true });
const chineseIn = (text: string) => text.match(/\p{Script=Han}+/gu) ?? [];
const saidByShots = new Set(chineseIn(Object.values(shotFiles).join()));
const isUntranslated = (text: string) => Lang.checkEN() && chineseIn(text).some((words) => !saidByShots.has(words));

/** By the names that scenes and code have for them. */
export const picturesSeen = () => [
  ...new Set(allSeen().flatMap(({ node }) => (node instanceof Image && node.skin ? [node.skin] : []))),
];

function textFaults({ node, window, reach, panel }: Seen<TextNode>, holders: readonly Seen[]) {
  const { textArea } = node;
  const letters = onStage(node, textArea);
  const faults: string[] = [];
  if (!node.text.trim() || !meets(letters, window)) return faults;
  const scale = Math.sqrt((letters.width * letters.height) / (textArea.width * textArea.height));
  const size = Math.round(node.shownSize * scale);
  if (size < LETTERS) faults.push(`shrinks to ${size} px`);
  if (panel && (!isWithin(letters, reach) || (node instanceof Label && node.isCut))) faults.push('is cut');
  // A text with a width of its own stays within that, and has been placed so.
  const holder = node.hasOwnWidth ? undefined : holders.findLast((one) => one.node.contains(node));
  if (holder && !isWithin(letters, holder.area)) faults.push(`runs out of ${nameOf(holder.node)}`);
  if (isUntranslated(node.text)) faults.push('is Chinese');
  return faults.map((fault) => `"${node.text}" ${fault}`);
}

/** How far from its middle a finger still means a control, in one direction. */
function reachOf({ node, widget }: Seen, x: number, y: number, stepX: number, stepY: number) {
  const isMeant = (far: number) => {
    const hit = touchedAt(stage, x + stepX * far, y + stepY * far);
    return node.contains(hit) || (hit !== widget && widget?.contains(hit));
  };
  let reach = FINGER / 2 - 1;
  while (reach > 0 && !isMeant(reach)) reach--;
  return reach + 1;
}

/** The bar to which something belongs, and where it lies. */
function barOf(node: Node | null) {
  for (let one = node; one?.parent; one = one.parent) {
    const panel = Global.ui2panel.get(one.parent);
    if (panel) return panel instanceof PageBar ? { name: panel.constructor.name, area: onStage(one) } : undefined;
  }
  return undefined;
}

/** A list can bring what lies under a bar out from there, as far as it moves. */
function isBuried(node: Node, y: number, bar: Area) {
  const isAbove = bar.y < stage.height / 2;
  let nearest = y;
  for (let one: Node | null = node; one; one = one.parent) {
    if (one instanceof ScrollPanel) nearest += isAbove ? one.scrollY : one.scrollY - one.endY;
  }
  return isAbove ? nearest < bar.y + bar.height : nearest > bar.y;
}

function controlFaults(seen: Seen) {
  const { node, window, scrolled, roams, panel } = seen;
  if (!panel || node === panel) return [];
  const name = nameOf(node);
  const place = onStage(node, node.hitArea ?? undefined);
  const x = place.x + place.width / 2;
  const y = place.y + place.height / 2;
  const isMiddleSeen = isWithin({ x, y, width: 0, height: 0 }, window, 0);
  if (!isMiddleSeen) return scrolled ? [] : [`${name} lies beside the stage`];
  const hit = touchedAt(stage, x, y);
  if (!node.contains(hit)) {
    const bar = barOf(hit);
    if (bar && !barOf(node)) return isBuried(node, y, bar.area) ? [`${name} lies under the ${bar.name}`] : [];
    // Other panels may lie above, and some leave their touches to what holds them.
    const isOwn = !roams && panel.contains(hit) && !hit.contains(node);
    return isOwn ? [`${name} lies under ${nameOf(hit)}`] : [];
  }
  const width = reachOf(seen, x, y, -1, 0) + reachOf(seen, x, y, 1, 0);
  const height = reachOf(seen, x, y, 0, -1) + reachOf(seen, x, y, 0, 1);
  const isSmall = !scrolled && Math.min(width, height) < FINGER * 0.9;
  return isSmall ? [`${name} can be touched on ${width} by ${height} only`] : [];
}

/** Two that belong to each other lie inside one another. */
function overlaps(all: readonly Seen[], areaOf: (one: Seen) => Area, more?: number) {
  const placed = all.filter(({ panel }) => panel).map((one) => ({ ...one, area: common(areaOf(one), one.window) }));
  return placed.flatMap((one, i) =>
    placed.slice(i + 1).flatMap((other) => {
      if (one.panel !== other.panel || one.node.contains(other.node) || !meets(one.area, other.area, more)) return [];
      if (isWithin(one.area, other.area) || isWithin(other.area, one.area)) return [];
      if ((one.widget && one.widget === other.widget) || one.roams !== other.roams) return [];
      // Those who roam there by themselves pass each other.
      if (one.roams && one.widget && other.widget) return [];
      return [`${nameOf(one.node)} and ${nameOf(other.node)} overlap`];
    }),
  );
}

/** Words whose end a control hides. What lies over all of them lets them be seen, and only hears touches. */
function coveredTexts(texts: readonly Seen<TextNode>[], controls: readonly Seen[], order: ReadonlyMap<Node, number>) {
  return texts.flatMap(({ node, window, panel, widget }) => {
    const letters = common(onStage(node, node.textArea), window);
    const lid = controls.find(
      (one) =>
        one.panel === panel &&
        !(widget && one.widget === widget) &&
        order.get(one.node)! > order.get(node)! &&
        meets(letters, common(one.area, one.window)) &&
        !isWithin(letters, one.area),
    );
    return panel && lid && node.text.trim() ? [`"${node.text}" reaches under ${nameOf(lid.node)}`] : [];
  });
}

/** All that is wrong with what the stage shows now. */
export function faultsOnStage(): string[] {
  const seen = allSeen();
  const texts = seen.filter((one): one is Seen<TextNode> => one.node instanceof TextNode);
  const controls = seen.filter(({ node, area }) => isControl(node) && !isGhost(node) && area.width && area.height);
  // What has an edge: buttons, and the frames of dialogs.
  const holders = seen.filter(({ node, panel }) => node instanceof Button || (panel && node === panel.children[1]));
  const order = new Map(seen.map(({ node }, i) => [node, i]));
  const faults = [
    ...texts.flatMap((one) => textFaults(one, holders)),
    ...coveredTexts(texts, controls, order),
    ...controls.flatMap(controlFaults),
    ...overlaps(controls, ({ node, area }) => common(area, onStage(node, node.hitArea ?? undefined)), EDGE),
    ...overlaps(texts, ({ node }) => onStage(node, (node as TextNode).textArea)),
  ];
  return [...new Set(faults)];
}
