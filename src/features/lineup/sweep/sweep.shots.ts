import { Combat } from '../../../data/Combat';
import { ItemConst } from '../../../data/ItemConst';
import { opened, shots } from '../../../uikit/shots';
import { CXSweepCntDailog } from './CXSweepCntDailog';

shots({
  sweepCount: () =>
    opened(CXSweepCntDailog.instance, (dialog) =>
      dialog.show(ItemConst.ITEM_SHIKONGCHIP, 13, Combat.XIULUO_DUNGEON, '', 3),
    ),
});
