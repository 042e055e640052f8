/*
 * Lists the views of the jigsaw to be pictured: three tabs and four levels, nearly all in both
 * sets. Each entry is a function, so the set and the stored progress are put in place only when
 * its turn comes, before the page opens and reads them.
 */
import { SmallGame } from '../../../data/SmallGame';
import { storage } from '../../../engine/storage';
import { Global } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { ChoLvScene } from './ChoLvScene';
import { GameScene } from './GameScene';

const choice =
  (tab: number, id: number = SmallGame.PTYX_GAME) =>
  () => {
    Global.SMALL_GAME_ID = id;
    // Marks the game as begun, so that the progress stored next is kept.
    storage.set('isFrist', 'true');
    storage.set('lvsNum', '3');
    storage.set('coinNum', '350');
    return opened(
      ChoLvScene.instance,
      (page) => {
        page.show();
        // The tab is chosen only once the page is shown.
        page.pushShowedCallback(() => {
          page.ui.botton.choose(tab);
        });
      },
      400,
    ); // prettier-ignore
  };
const puzzle =
  (level: number, id: number = SmallGame.PTYX_GAME) =>
  () => {
    Global.SMALL_GAME_ID = id;
    // Stands in for the choice of a level, which is passed over here.
    storage.set('GameNum', String(level));
    return opened(GameScene.instance, (page) => page.open(), 400);
  };

shots({
  jigsawTown: choice(0),
  jigsawLevels: choice(1),
  jigsawRanking: choice(2),
  jigsawTownOther: choice(0, SmallGame.PTYX_GAME2),
  jigsawLevelsOther: choice(1, SmallGame.PTYX_GAME2),
  jigsaw1: puzzle(1),
  jigsaw2: puzzle(2),
  jigsaw3: puzzle(3),
  jigsaw4: puzzle(4),
  jigsawOther1: puzzle(1, SmallGame.PTYX_GAME2),
  jigsawOther2: puzzle(2, SmallGame.PTYX_GAME2),
  jigsawOther3: puzzle(3, SmallGame.PTYX_GAME2),
  jigsawOther4: puzzle(4, SmallGame.PTYX_GAME2),
});
