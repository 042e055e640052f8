import { gameLoaded } from '../../base/moments';
import { defineWidgets } from '../../engine/view';
import { toastCell } from '../../uikit/Toast';
import { Grid } from './Grid';
import { GridPartPool } from './GridPartPool';
import { GridAnim, GridBg, GridIcon, GridInfo, GridLabel } from './gridParts';

defineWidgets({
  'module/grid/Grid': Grid,
  'module/grid/GridBg': GridBg,
  'module/grid/GridIcon': GridIcon,
  'module/grid/GridInfo': GridInfo,
  'module/grid/GridLabel': GridLabel,
  'module/grid/GridAnim': GridAnim,
});
toastCell(() => new Grid());
gameLoaded.add(0, () => GridPartPool.initPool());
