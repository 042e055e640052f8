import { expect, test } from 'vitest';
import { Combat } from '../../data/Combat';
import { resetStores } from '../../engine/store';
import { CombatFinishInfo, set } from '../../uikit/panel';
import { Match } from './Match';

const result = (more: Partial<CombatFinishInfo>) => set(new CombatFinishInfo(), more);

test('results stay in the order of the fights, and a single fight takes the first place', () => {
  resetStores();
  const fights = [1, 2, 3].map((championIndex) => {
    Match.championIndex = championIndex;
    const fight = result({ ret: championIndex % 2 });
    Match.keep(fight);
    return fight;
  });
  expect(Match.COMBAT_FINISH_DATA).toEqual(fights);
  Match.championIndex = 0;
  const single = result({ type: Combat.DRILL });
  Match.keep(single);
  expect([Match.GC_COMBAT_FINISH_data, ...Match.COMBAT_FINISH_DATA]).toEqual([single, single, ...fights.slice(1)]);
});

test.each([
  ['1|2|3|4|5|0', true, false],
  ['1|2|3|4|5|1', true, true],
  ['1|2|3|4|5', false, true],
])('a fight of the king war that ends with %s', (param, isForPromotion, isPromoted) => {
  resetStores();
  Match.joined(Combat.LADDER, '7', 1);
  Match.keep(result({ type: Combat.LADDER, param }));
  const told = () => [Match.jinji_flag, Match.JinjiSuccess];
  expect(told()).toEqual([isForPromotion, isPromoted]);
  // An old one is no news.
  Match.keep(result({ type: Combat.LADDER, isVideo: 1, param: isForPromotion ? '' : '1|2|3|4|5|0' }));
  expect(told()).toEqual([isForPromotion, isPromoted]);
});
