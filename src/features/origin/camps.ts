interface Choice {
  names: readonly string[];
  /** Around its name. */
  colour: string;
}

/** To whom players pray, by the number of the choice from 1 on: demons and immortals share the last one. */
export const CHOICES: readonly Choice[] = [
  { names: ['吴'], colour: '#c55429' },
  { names: ['蜀'], colour: '#5e9e6d' },
  { names: ['魏'], colour: '#666ad1' },
  { names: ['群'], colour: '#3899bf' },
  { names: ['仙', '魔'], colour: '#8a5ac0' },
];
export const DEMONS_AND_IMMORTALS = 5;
