/**
 * Opponents for three kinds of courage: each time the next one of the strongest third, of the middle one and of the weakest,
 * and from the top again when they have all been seen. Those who are left over belong to none.
 */
export class Thirds<T> {
  private next = 0;

  /** Sorted, the strongest first. */
  constructor(private readonly all: readonly T[]) {}

  draw(): readonly T[] {
    const size = Math.floor(this.all.length / 3);
    if (!size) return this.all;
    const i = this.next++ % size;
    return [0, 1, 2].map((third) => this.all[third * size + i]);
  }
}
