import { expect, test } from 'vitest';
import { iconOf } from '../../art/items';
import { startServer } from '../../test/server';
import { role } from '../role';

const BOX = iconOf('rune', 900);

test('each box leaves a newcomer the same places to choose for', () => {
  const { player, ask } = startServer({ isNewcomer: true });
  role(player).items[BOX] = 2;
  const begins = ask('CG_FUWEN_SELECT_QUERY', BOX).GC_FUWEN_SELECT_QUERY;
  for (const slot of [2, 3]) {
    const [{ key }] = ask('CG_FUWEN_SELECT_ATTR_QUERY', BOX, slot).GC_FUWEN_SELECT_ATTR_QUERY!.attrs;
    ask('CG_FUWEN_SELECT_ATTR_SELECT', BOX, slot, key);
  }
  for (const slot of [1, 2]) {
    const [{ skillID }] = ask('CG_FUWEN_SELECT_SKILL_QUERY', BOX, slot).GC_FUWEN_SELECT_SKILL_QUERY!.skills;
    ask('CG_FUWEN_SELECT_SKILL_SELECT', BOX, slot, skillID);
  }
  ask('CG_FUWEN_SELECT_SURE', BOX);
  const next = ask('CG_FUWEN_SELECT_QUERY', BOX).GC_FUWEN_SELECT_QUERY!;
  expect([next.item.cnt, next.attrs, next.skills]).toEqual([1, begins!.attrs, begins!.skills]);
});
