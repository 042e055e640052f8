import { SmallGame } from '../../../data/SmallGame';
import { Global } from '../../../uikit/panel';
import { sets } from './puzzle';

/** A picture of the set that this game shows: `JigsawPaths.skin('Main/qwete-2.png')` */
export const JigsawPaths = {
  get replacePath() {
    return Global.SMALL_GAME_ID === SmallGame.PTYX_GAME2 ? sets.ptyx2 : sets.ptyx;
  },
  skin(name: string) {
    return `${this.replacePath}/${name}`;
  },
};
