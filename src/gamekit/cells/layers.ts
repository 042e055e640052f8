import { box, layer } from '../../engine/parts';
import { widget } from '../../engine/scene';
import type { GridAnim, GridBg, GridIcon, GridInfo, GridLabel } from './gridParts';

const part = {
  bg: widget<GridBg>('module/grid/GridBg'),
  icon: widget<GridIcon>('module/grid/GridIcon'),
  info: widget<GridInfo>('module/grid/GridInfo'),
  label: widget<GridLabel>('module/grid/GridLabel'),
  anim: widget<GridAnim>('module/grid/GridAnim'),
};

/**
 * A list's cell in five parts, each drawn with its like: lights lie above the cells around them, and badges and texts above
 * all lights. It shows its item by itself: `cells('bag', { ... }, ...cellLayers(GridPreset.ITEM2))`, `ui.bag.show(items)`.
 */
export const cellLayers = (type: number) =>
  [
    box({}, part.bg({ name: 'bg', type })),
    layer({ level: 1 }, part.icon({ name: 'icon', type })),
    layer({ level: 2 }, part.anim({ name: 'anim', type })),
    layer({ level: 3 }, part.info({ name: 'info', type })),
    layer({ level: 4 }, part.label({ name: 'label', type })),
  ] as const;
