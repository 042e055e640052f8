import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { heroes } from '../../art/people';
import { fight } from '.';
import { type BuffName, buffs } from './buffs';
import { rivals } from './rivals';
import { greatSkillOf, weaponOf } from './skills';
import { skillInWords } from './words';

const english = JSON.parse(readFileSync('practice/fight/en.json', 'utf8')) as Record<string, string>;

/** What can be seen when a skill is used, and the words that tell of it. */
const signs: Record<string, RegExp> = {
  drain: /自身血量/,
  rob: /能量降低/,
  thorns: /反弹/,
  totem: /伤害降低/,
  revival: /复活/,
};
const commands = ['', 'drain', 'thrown', 'rob'];
const nameOf = new Map(Object.entries(buffs).map(([name, { id }]) => [id as number, name as BuffName]));

test('great skills and divine weapons say all that they do, in both languages', () => {
  const seen = new Map<number, Set<string>>();
  for (let seed = 0; seed < 150; seed++) {
    const [attackers, defenders] = [
      rivals('甲', seed, { lv: 60, star: 9 }),
      rivals('乙', seed + 999, { lv: 60, star: 9 }),
    ];
    const { frames } = fight({ attackers, defenders, seed, type: 1 });
    frames.forEach(({ skillList: [action] = [] }, i) => {
      const { skillID = 0, attackPos, extraList = [] } = action ?? {};
      const own = seen.get(skillID) ?? new Set();
      seen.set(skillID, own);
      for (const { cmd = 0 } of extraList) own.add(commands[cmd]);
      // What an action leaves behind comes with the next one.
      for (const { pos, list = [] } of frames[i + 1]?.bufferList ?? []) {
        for (const { op, bufferID = 0 } of list) {
          const name = nameOf.get(bufferID)!;
          if (op === 1 && (pos === attackPos || name === 'revival')) own.add(name);
        }
      }
    });
  }
  const unsaid = heroes.flatMap((hero) => {
    const said = skillInWords(greatSkillOf(hero, 9), 'great');
    const sentences = [said, skillInWords(weaponOf(hero), 'weapon')];
    const unknown = sentences.filter((one) => !english[one.split('||')[0]]);
    const own = seen.get(hero.body);
    const wrong = Object.entries(signs).filter(([sign, words]) => own && own.has(sign) !== words.test(said));
    return [...unknown, ...wrong.map(([sign]) => `${sign}: ${said}`)];
  });
  expect(unsaid).toEqual([]);
});
