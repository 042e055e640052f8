// What a player would frown at, for the tools that look at panels. No part of the game.
import { Global } from '../src/base/Global';
import { Button } from '../src/engine/controls/Button';
import { ScrollPanel } from '../src/engine/controls/ScrollPanel';
import type { Node } from '../src/engine/Node';
import { aimAt, nodeAt } from '../src/engine/Pointer';
import { stage } from '../src/engine/stage';
import { Input } from '../src/engine/text/Input';
import { TextNode } from '../src/engine/text/TextNode';
import { DarkMask } from '../src/uikit/DarkMask';

/** Of letters that can still be read. */
const LETTERS = 16;
/** Of what can be pressed. A finger meets it on 60 pixels all the same. */
const SMALLEST = 40;

const isControl = (node: Node) => (node instanceof Button && !node.through) || node instanceof Input;
const nameOf = (node: Node) => node.name || (node instanceof Button && node.label) || node.constructor.name;

/** What is wrong with a node by itself, whatever lies around it. */
export function faultOf(node: Node): string | undefined {
  if (node instanceof TextNode && Math.round(node.shownSize) < LETTERS) {
    return `"${node.text}" shrinks to ${Math.round(node.shownSize)} px`;
  }
  if (!isControl(node)) return undefined;
  const { width, height } = node.hitArea ?? node;
  if (Math.min(width, height) < SMALLEST) return `${nameOf(node)} is only ${width} by ${height}`;
  const { x, y } = aimAt(node);
  return stage.covers(x, y) ? undefined : `${nameOf(node)} lies beside the stage`;
}

/** All that is wrong with what the stage shows now. */
export function faultsOnStage(): string[] {
  const faults: string[] = [];
  const look = (node: Node, panel: Node | undefined, scrolled: boolean) => {
    if (!node.visible) return;
    // All that was drawn before lies in the dark.
    if (node instanceof DarkMask && node.alpha) faults.length = 0;
    const own = Global.ui2panel.has(node) ? node : panel;
    const { x, y } = aimAt(node);
    if (!scrolled || stage.covers(x, y)) {
      const fault = faultOf(node) ?? (own && isControl(node) && coverOf(node, own, scrolled));
      if (fault) faults.push(fault);
    }
    for (const child of node.children) look(child, own, scrolled || node instanceof ScrollPanel);
  };
  look(stage, undefined, false);
  return [...new Set(faults)];
}

/** Another part of the same panel that catches the finger. */
function coverOf(node: Node, panel: Node, scrolled: boolean) {
  const { x, y } = aimAt(node);
  const hit = nodeAt(stage, x, y);
  if (!hit || hit === panel || !panel.contains(hit) || node.contains(hit)) return undefined;
  // Rows at the edge of a list lie under it, and some controls leave their touches to what holds them.
  if (scrolled || hit.contains(node)) return undefined;
  return `${nameOf(node)} lies under ${nameOf(hit)}`;
}
