import { shots } from '../../uikit/shots';
import { ShipAltarTip } from './ShipAltarTip';
import { ShipLuckyPanel } from './ShipLuckyPanel';

shots({
  altarTip: () => ShipAltarTip.instance.show('漕船航行时间缩短<span color="#24774b">10%</span>'),
  luckyShip: () => ShipLuckyPanel.instance.show(20),
});
