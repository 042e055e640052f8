// The board game of the city, in builds that have one.
import { Msg, opens, Panel, panels, receive } from '../../../uikit/panel';
import { stageGame } from '../../../uikit/stageGame';
import { boardLook } from './looks';
import { ShenmoBattlePanel } from './ShenmoBattlePanel';
import { ShenmoEnd } from './ShenmoEnd';
import { ShenmoPanel } from './ShenmoPanel';

/**
 * Looks the board up at every call and not once on load, so an id that is set later still counts.
 * Without a board, find does not run and the result is undefined.
 */
const ifBoard = <T>(find: () => T) => (boardLook() ? find() : undefined);

panels({
  [Panel.SMALL_GAME]: () => ifBoard(() => ShenmoPanel.instance),
  [Panel.SMALL_GAME_BATTLE]: () => ifBoard(() => ShenmoBattlePanel.instance),
  [Panel.SMALL_GAME_END]: () => ifBoard(() => ShenmoEnd.instance),
});
// A build without a board answers false here, not undefined, and sends no message.
opens({ [Panel.SMALL_GAME]: () => ifBoard(() => Msg.CG_SHENMOHUANJING_MAIN()) ?? false });

receive(ShenmoPanel, undefined, (_panel, _message, take) => ifBoard(take));
receive(ShenmoBattlePanel, undefined, (_panel, _message, take) => ifBoard(take));

stageGame.fill(() =>
  ifBoard(() => {
    const battle = ShenmoBattlePanel.instance;
    return {
      endFight: battle.endFight,
      getRoleXY: () => battle.getRoleXY(),
      getGuideXY: (side: number, grid: number) => battle.getGuideXY(side, grid),
      // Signs are counted from 1, so 1 is ui.sign[0]. While the map is not on the stage there is
      // none to point at.
      sign: (map: number) => (ShenmoPanel.instance.inStage() ? ShenmoPanel.instance.ui.sign[map - 1] : undefined),
      teach: (done: () => void) => {
        battle.taught = done;
      },
    };
  }),
);
