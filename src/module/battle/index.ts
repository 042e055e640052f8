import { Global } from '../../boot/base/global';
import { disconnected, FrameOrder } from '../../boot/base/moments';
import { cityEntered } from '../../boot/cityEntry';
import { battleShown } from '../../city/sceneSwitcher';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { receive } from '../../net/receive';
import { BattlePlayer } from './BattlePlayer';
import { BattleRt } from './BattleRt';
import { BattleTop } from './BattleTop';
import { BattleUnitList } from './BattleUnitList';
import { BattleTime } from './battleTime';
import { CombatHandler } from './combatHandler';

receive({ ...CombatHandler });

stage.onFrame(FrameOrder.BATTLE, () => {
  BattleTime.advance(clock.delta);
  if (Global.unitLayer.children.length) BattleUnitList.update();
});

battleShown.add(10, () => {
  BattleTop.instance.open();
  BattleRt.instance.open();
});
cityEntered.add(20, () => BattlePlayer.enterCity());
disconnected.add(20, () => BattlePlayer.dispose());
