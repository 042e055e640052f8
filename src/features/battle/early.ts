import { disconnected, FrameOrder } from '../../base/moments';
import { CityOrder, cityEntered } from '../../boot/cityEntry';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { battleShown } from '../../gamekit/fights/SceneSwitcher';
import { Global, receive } from '../../uikit/panel';
import { BattlePlayer } from './BattlePlayer';
import { BattleRt } from './BattleRt';
import { BattleTop } from './BattleTop';
import { CombatHandler } from './CombatHandler';

receive({ ...CombatHandler });

stage.onFrame(() => {
  BattleTime.advance(clock.delta);
  if (Global.unitLayer.children.length) BattleUnitList.update();
}, FrameOrder.BATTLE);

battleShown.add(() => {
  BattleTop.instance.open();
  BattleRt.instance.open();
});
cityEntered.add(() => BattlePlayer.enterCity(), CityOrder.BATTLE);
disconnected.add(() => {
  BattlePlayer.dispose();
  BattlePlayer.owesResult = false;
});
