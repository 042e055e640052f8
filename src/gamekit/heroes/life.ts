/** What is left of those who fight together, from 0 to 1. */
export function lifeOf(monsters: readonly { hp: number; hpMax: number }[]) {
  const sum = (key: 'hp' | 'hpMax') => monsters.reduce((all, one) => all + one[key], 0);
  return sum('hp') / Math.max(1, sum('hpMax'));
}
/** Whoever still stands has some. */
export const percentOf = (life: number) => `${Math.max(1, Math.floor(life * 100))}%`;
