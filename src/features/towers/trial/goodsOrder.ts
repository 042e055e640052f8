interface Limited {
  order: number;
  nowBuyCnt: number;
  maxBuyCnt: number;
}

const isLeft = ({ nowBuyCnt, maxBuyCnt }: Limited) => maxBuyCnt > nowBuyCnt;

/** What can still be bought comes first, and then each by its own number. */
export const inOrder = <G extends Limited>(goods: readonly G[]) =>
  goods.toSorted((a, b) => Number(isLeft(b)) - Number(isLeft(a)) || a.order - b.order);
