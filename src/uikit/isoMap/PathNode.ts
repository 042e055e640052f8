/** A cell of a map, as the search for a way sees it. */
export class PathNode {
  walkable = true;
  /** What the map says, whoever stands there now. */
  isGround = true;
  /** Makes a step onto this cell dearer. */
  costMultiplier = 1;
  /** From the start to here, from here to the end as the crow flies, and both. */
  g = 0;
  h = 0;
  f = 0;
  /** Where the way comes from. */
  parent: PathNode | null = null;

  constructor(
    readonly col: number,
    readonly row: number,
  ) {}
}
