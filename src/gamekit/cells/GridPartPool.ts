import type { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import { GridPart } from './GridPart';
import { GridAnim, GridBg, GridIcon, GridInfo, GridLabel } from './gridParts';

const kinds = { GridBg, GridIcon, GridInfo, GridLabel, GridAnim };
type PartKind = keyof typeof kinds;
export type PartOf<K extends PartKind> = InstanceType<(typeof kinds)[K]>;

export const partKinds = Object.keys(kinds) as PartKind[];

/** Of each kind, before the first panel opens. */
const FIRST = 20;

/** Parts of cells that nobody uses. Whoever takes one gives it back. */
export const GridPartPool = store(
  class {
    /** Those that come back last go first: they have drawn most already, and all others need not draw it as well. */
    private readonly free = new Map<string, GridPart[]>();

    initPool() {
      if (this.free.size) return;
      for (const kind of partKinds) {
        this.free.set(
          kind,
          Array.from({ length: FIRST }, () => new kinds[kind]()),
        );
      }
    }

    checkIsPropItem(name: string): name is PartKind {
      return name in kinds;
    }

    getItemModuleByName<K extends PartKind>(kind: K): PartOf<K> {
      const part = this.free.get(kind)?.pop() ?? new kinds[kind]();
      part.name = kind;
      return part as PartOf<K>;
    }

    /** Other nodes are left alone. */
    recycleItemModule(node: Node) {
      if (!(node instanceof GridPart)) return;
      node.resetItemModule();
      const free = this.free.get(node.kind) ?? [];
      if (!free.includes(node)) free.push(node);
      this.free.set(node.kind, free);
    }

    /** Takes back all parts in a box. */
    recycleAllItemModule(box: Node) {
      for (const child of box.children.toReversed()) this.recycleItemModule(child);
    }
  },
);
