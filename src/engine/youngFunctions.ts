// What the game takes for granted, and browsers and apps of some years ago lack. It has to be there before anything else.

const methods: Record<string, (this: unknown[], ...how: never[]) => unknown> = {
  findLast(isWanted: (one: unknown, index: number) => boolean) {
    return this[this.findLastIndex(isWanted)];
  },
  findLastIndex(isWanted: (one: unknown, index: number) => boolean) {
    let index = this.length - 1;
    while (index >= 0 && !isWanted(this[index], index)) index--;
    return index;
  },
  toReversed() {
    return [...this].reverse();
  },
  toSorted(order?: (one: unknown, other: unknown) => number) {
    return [...this].sort(order);
  },
  toSpliced(...how: [start: number, count: number, ...more: unknown[]]) {
    const copy = [...this];
    copy.splice(...how);
    return copy;
  },
  with(index: number, value: unknown) {
    const copy = [...this];
    copy[index] = value;
    return copy;
  },
};
for (const [name, value] of Object.entries(methods)) {
  if (!(name in Array.prototype))
    Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true });
}

if (typeof URL !== 'undefined') {
  URL.canParse ??= (url, base) => {
    try {
      return !!new URL(url, base);
    } catch {
      return false;
    }
  };
}
