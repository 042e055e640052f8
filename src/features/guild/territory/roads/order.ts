/** All teams of a road by their numbers, with two of them in each other's place. */
export const swapped = (order: readonly number[], one: number, other: number) =>
  order.map((index) => (index === one ? other : index === other ? one : index));
