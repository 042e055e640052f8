import { SmallGame } from '../../../data/SmallGame';
import { Global } from '../../../uikit/panel';

/** Two games with the same rules; a build has one of them. */
const looks = {
  [SmallGame.PATA_GAME_1]: {
    map: 'shenmo/bg1.jpg',
    ground: 'shenmo/bg2.jpg',
    maps: ['虎牢关', '长坂坡', '当阳桥'],
    floors: ['shenmo/taizi_2.png', 'shenmo/taizi_1.png'],
    hero: 205012,
    hasBirds: false,
  },
  [SmallGame.PATA_GAME_2]: {
    map: 'shenmo/bg_map.jpg',
    ground: 'shenmo/bagb.jpg',
    maps: ['新野之战', '汉中之战', '襄阳之战'],
    floors: ['shenmo/taizi2_2.png', 'shenmo/taizi2_1.png'],
    hero: 605010,
    hasBirds: true,
  },
} as const;

/** How the board game of this build looks; nothing where it has none. */
export const boardLook = () => looks[Global.SMALL_GAME_ID as keyof typeof looks];
