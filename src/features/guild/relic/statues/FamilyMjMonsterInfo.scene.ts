/*
 * Lays out the dialog about a statue's guards, for the player's own statue and for another
 * member's. `txtLeftCnt` and `txtTime` share one row because the panel uses one of them at a time,
 * and it also moves `btnFight` when `btnAskHelp` is hidden.
 */
import { at, button, clockLine, dialog, inset, middle, note, scene, text } from '../../../../gamekit/kit';
import { guards, spoils, WIDTH } from './parts';

export const FamilyMjMonsterInfoScene = scene(
  'family/familyMj/FamilyMjMonsterInfo',
  dialog(
    '守关雕像',
    WIDTH,
    640,
    inset(40, 76, WIDTH - 80, 150),
    ...guards(96),
    note({
      name: 'txtNote',
      text: '每个玩家助战可减少该雕像守卫5%的血量上限',
      ...at(50, 234, WIDTH - 100, 30),
      ...middle,
      fontSize: 20,
    }),
    ...spoils(278),
    text({ name: 'txtLeftCnt', ...at(60, 452, WIDTH - 120, 34), ...middle }),
    clockLine({ name: 'txtTime', ...at(90, 454, 200, 30), ...middle }),
    button({ name: 'btnAskHelp', label: '求助', tone: 'jade', x: 90, y: 494 }),
    button({ name: 'btnFight', label: '挑战', x: 350, y: 494 }),
  ),
);
