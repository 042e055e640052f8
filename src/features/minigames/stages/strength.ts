/** Whoever stands on a floor, or what lies there. */
export interface Occupant {
  gidID: number;
  /** Below zero it is what an item multiplies the hero's strength with. */
  zhandouli: number;
  body: number;
}

/** The hero takes on the strength of whom he has beaten, and of what he finds. */
export const grown = (strength: number, { zhandouli }: Occupant) =>
  zhandouli < 0 ? strength * -zhandouli : strength + zhandouli;

export const isStronger = (strength: number, enemy: Occupant) => strength > enemy.zhandouli;
