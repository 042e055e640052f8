import type { List } from '../../engine/controls/List';
import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { turnForever } from '../../uikit/motion';

const STREAK = 10161;
const BURST = 10162;
const FIRST = 100;
const NEXT = 150;
const COMING = 300;
const FROM_THE_LEFT = 80;
const CELL_COMES = 200;

/** What has grown comes line by line, each with a streak of light: `celebrate(this.shown, ui, ui.growth, () => ...)` */
export function celebrate<Row extends Node>(
  owner: Owner,
  { rays }: { rays: Node },
  growth: List<Row>,
  done = () => {},
) {
  turnForever(owner, rays);
  const { rows } = growth;
  rows.forEach((row, i) => {
    row.alpha = 0;
    row.x = -FROM_THE_LEFT;
    after(owner, `line${i}`, FIRST + i * NEXT, () => {
      const y = growth.y + row.y + growth.cellHeight / 2;
      if (growth.parent)
        playMagicOnce(growth.parent, growth.x + growth.width / 2, y, STREAK, { scale: 0.35, speed: 1.4 });
      tween<Node>(owner, row, { alpha: 1, x: 0 }, COMING, {
        ease: 'quadOut',
        done: i === rows.length - 1 ? done : undefined,
      });
    });
  });
}

/** Light bursts from the middle of a control: blue, or golden for the best there is. */
export const burst = (node: Node, { isGolden = false, scale = 0.35 } = {}) =>
  playMagicOnce(node, node.width / 2, node.height / 2, BURST, {
    action: isGolden ? 'animation_huang' : 'animation_lan',
    scale,
  });

/** Something new bursts into its place. */
export function unveil(owner: Owner, node: Node) {
  node.visible = true;
  node.alpha = 0;
  burst(node);
  tween(owner, node, { alpha: 1 }, 1, { delay: CELL_COMES });
}
