/*
 * Brings the board game to its map, its battle and its lost end, in both builds, so that each can
 * be pictured. The helpers build on each other: battle goes through way first, and both wait for
 * the panel and then a little longer, so that it can settle.
 */
import { turn } from '../../../../practice/frame';
import { SmallGame } from '../../../data/SmallGame';
import { Global, Msg } from '../../../uikit/panel';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { ShenmoBattlePanel } from './ShenmoBattlePanel';
import { ShenmoEnd } from './ShenmoEnd';
import { ShenmoPanel } from './ShenmoPanel';

const way = (id: SmallGame) => async () => {
  // The id has to be set before the message goes out, because boardLook reads it when the answer
  // arrives and the panel opens.
  Global.SMALL_GAME_ID = id;
  Msg.CG_SHENMOHUANJING_MAIN();
  await until(() => ShenmoPanel.instance.inStage());
  await passed(300);
};
const battle =
  (id: SmallGame, stage = 1) =>
  async () => {
    // Turned before the map is asked for, so that its signs already stand at this stage.
    turn('board.stage', String(stage));
    await way(id)();
    Msg.CG_SHENMOHUANJING_COPY_DO(0);
    await until(() => ShenmoBattlePanel.instance.inStage());
    await passed(300);
  };

shots({
  stages: way(SmallGame.PATA_GAME_1),
  stagesOther: way(SmallGame.PATA_GAME_2),
  stagesBattle: battle(SmallGame.PATA_GAME_1),
  stagesBattleOther: battle(SmallGame.PATA_GAME_2),
  stagesLater: battle(SmallGame.PATA_GAME_1, 10),
  stagesLaterOther: battle(SmallGame.PATA_GAME_2, 9),
  async stagesLost() {
    await battle(SmallGame.PATA_GAME_1)();
    await opened(ShenmoEnd.instance, (end) => end.show([]), 900);
  },
});
