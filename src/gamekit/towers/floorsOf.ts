/** With fewer floors than these, the end of the tower is in sight. */
const MANY = 10;

interface Floor {
  /** 0 where nothing has been built yet. */
  lv: number;
}

/**
 * The floors as they stand in the tower: the player's is the last one. The server tells of them from there upwards. Above
 * its highest one stands `none`, and as often as a tower of `least` floors needs it.
 */
export function floorsOf<F extends Floor>(told: readonly F[], none: F, least: number): readonly F[] {
  const isOpenAbove = told.length < MANY && told.at(-1)?.lv !== 0;
  const missing = Math.max(Number(isOpenAbove), least - told.length);
  return [...Array.from({ length: missing }, () => none), ...told.toReversed()];
}
