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
    private readonly free = new Map<string, Set<GridPart>>();

    initPool() {
      if (this.free.size) return;
      for (const kind of partKinds) {
        this.free.set(kind, new Set(Array.from({ length: FIRST }, () => new kinds[kind]())));
      }
    }

    checkIsPropItem(name: string): name is PartKind {
      return name in kinds;
    }

    getItemModuleByName<K extends PartKind>(kind: K): PartOf<K> {
      const free = this.free.get(kind);
      const [part = new kinds[kind]()] = free ?? [];
      free?.delete(part);
      part.name = kind;
      return part as PartOf<K>;
    }

    /** Other nodes are left alone. */
    recycleItemModule(node: Node) {
      if (!(node instanceof GridPart)) return;
      node.resetItemModule();
      this.free.set(node.kind, (this.free.get(node.kind) ?? new Set()).add(node));
    }

    /** Takes back all parts in a box. */
    recycleAllItemModule(box: Node) {
      for (const child of box.children.toReversed()) this.recycleItemModule(child);
    }
  },
);
