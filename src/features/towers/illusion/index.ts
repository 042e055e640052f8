import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';
import { Panel, panel, receive } from '../../../uikit/panel';
import { SKY } from '../kinds';
import { HuanjingInfoPanel } from './HuanjingInfoPanel';
import { HuanjingRewardPanel } from './HuanjingRewardPanel';
import { HuanjingTowerPanel } from './HuanjingTowerPanel';
import { HuanjingVideoPanel } from './HuanjingVideoPanel';

fights({ [Combat.ILLUSION_TOWER]: { outcome: () => ({ canShare: true }) } });
panel(HuanjingTowerPanel, {
  [Panel.ILLUSION_TOWER]: (tower) => tower.show(SKY),
  [Panel.CAMP_TOWER_1]: (tower) => tower.show(1),
  [Panel.CAMP_TOWER_2]: (tower) => tower.show(2),
  [Panel.CAMP_TOWER_3]: (tower) => tower.show(3),
  [Panel.CAMP_TOWER_4]: (tower) => tower.show(4),
  [Panel.CAMP_TOWER_5]: (tower) => tower.show(5),
  [Panel.CAMP_TOWER_6]: (tower) => tower.show(6),
});
panel(HuanjingInfoPanel, { [Panel.TOWER_FLOOR]: () => HuanjingTowerPanel.instance.lookAround() });
receive(HuanjingRewardPanel);
receive(HuanjingVideoPanel);
