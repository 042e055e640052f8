export const COLUMNS = 5;

/** What stands in each column, the units first. What is longer than five digits ends with several in the units' column. */
export function digitsOf(amount: number): readonly string[] {
  const digits = String(amount).padStart(COLUMNS, '0');
  const others = [...digits.slice(0, COLUMNS - 1)].reverse();
  return [digits.slice(COLUMNS - 1), ...others];
}
