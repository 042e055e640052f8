import { expect, test } from 'vitest';
import { fight } from '../../../practice/fight';
import { drafted } from '../../../practice/fogwar/draft';
import { teamOf } from '../../../practice/fogwar/equals';
import { draw } from '../../../practice/frame/random';
import { phaseOf } from './phases';
import { closingLine, winRate } from './totals';

const standing = { heroes: 6, pets: 1, isOffered: false, isOver: false, canReset: true };
const HIDDEN = { drafts: false, tellsTotals: false, begins: false, fights: false, resets: false };

test.each([
  ['nobody was drafted', { heroes: 0, pets: 0 }, { tellsTotals: true, begins: true }],
  ['the first group is there', { heroes: 0, pets: 0, isOffered: true }, { drafts: true }],
  ['a group is still to come', { heroes: 3, pets: 0 }, { drafts: true }],
  ['the beasts are still to come', { pets: 0 }, {}],
  ['the beasts are there', { pets: 0, isOffered: true }, { drafts: true }],
  ['the line-up is whole', {}, { tellsTotals: true, fights: true }],
  ['a run is over', { isOver: true }, { tellsTotals: true, resets: true }],
  ['the last run is over', { isOver: true, canReset: false }, { tellsTotals: true, fights: true }],
])('what is shown when %s', (_, now, shown) => {
  const { asks, ...phase } = phaseOf({ ...standing, ...now });
  expect(phase).toEqual({ ...HIDDEN, ...shown });
  expect(asks).toBe(!('heroes' in now && now.heroes === 0));
});

test('a run is summed up', () => {
  expect([winRate(2, 3), winRate(0, 0)]).toEqual(['66%', '0%']);
  expect([7, 4, 3].map((wins) => closingLine(wins).slice(0, 6))).toEqual([
    '将军智冠全场',
    '将军足智多谋',
    '将军别气馁哦',
  ]);
});

test('who drafts with sense wins clearly more often than who takes the first, and neither wins always', () => {
  const MATCHES = 300;
  const wins = [1, 0].map((care) => {
    let won = 0;
    for (let match = 0; match < MATCHES; match++) {
      const seed = { at: match * 7919 };
      const random = () => draw(seed);
      const [attackers, defenders] = [care, 0.5].map((one) => teamOf({ heroes: drafted(one, random), beast: 1 }, {}));
      if (fight({ attackers, defenders, seed: match, type: 52 }).isWon) won++;
    }
    return won / MATCHES;
  });
  expect(wins[0] - wins[1]).toBeGreaterThan(0.12);
  expect(wins[0]).toBeLessThan(0.85);
  expect(wins[1]).toBeGreaterThan(0.2);
});
