/** Places with one prize for all of them. */
export interface Places {
  minRank: number;
  /** -1 for no end. */
  maxRank: number;
}

const TAG = /^(\[S[^\]]*\])(.*)$/s;

/** Across servers names begin with that of the server: "[S3]Tom". What follows is as players write it, brackets included. */
export function splitServer(tagged: string) {
  const [, server = '', name = tagged] = TAG.exec(tagged) ?? [];
  return { server, name };
}

/**
 * One place after another, each with what holds for it. There may be a hundred thousand of them: none exists before somebody
 * looks at it.
 */
export function eachPlace<T extends Places>(tiers: readonly T[]) {
  let length = 0;
  const ends = tiers.map(({ minRank, maxRank }) => {
    length += Math.max(0, maxRank - minRank + 1);
    return length;
  });
  return { length, at: (place: number): T | undefined => tiers[ends.findIndex((end) => place < end)] };
}
