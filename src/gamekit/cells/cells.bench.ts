import '../../engine/controls';
import '../../uikit/scripts';
import { GridPreset, GridType } from '../../data/GridPreset';
import { Node } from '../../engine/Node';
import { pageSource } from '../../engine/page/source';
import type { Held, Part } from '../../engine/scene';
import { set } from '../../engine/set';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { buildView, defineWidgets } from '../../engine/view';
import { ItemInfo, ItemSuipianInfo, RoleBaseInfo } from '../../net/records';
import { cells } from '../../uikit/kit/lines';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { LineGrids } from '../widgets/LineGrids';
import { lineGrids } from '../widgets/parts';
import { ranking } from '../widgets/ranking';
import { showRanking } from '../widgets/showRanking';
import { Grid } from './Grid';
import { Head } from './Head';
import { grid } from './parts';

const ITEMS = 1000;
const FRAMES = 2000;
const TYPE = GridPreset.ITEM2 | GridType.GRID_TYPE5;

const items = Array.from({ length: ITEMS }, (_, i) =>
  set(new ItemInfo(), {
    id: i,
    icon: 100 + (i % 60),
    rare: i % 7,
    cnt: (i * 37) % 900,
    name: `Item ${i}`,
    mainType: 1,
    subType: 2,
    suipian: i % 3 ? [] : [set(new ItemSuipianInfo(), { star: 1 + (i % 5), camp: 1 + (i % 6), fullcnt: 50 })],
  }),
);

const bag = { width: 640, height: 1000, cellWidth: 110, cellHeight: 125, spacingX: 15, spacingY: 15 };

const board = ranking('ranks', 624, { height: 1000 });

/** Scrolls faster than any finger, from end to end and back. */
function scroll<Row extends Node>(list: ScrollViewRoll<Row>, frames = FRAMES) {
  const began = performance.now();
  for (let frame = 0; frame < frames; frame++) {
    const place = (frame * 60) % (2 * list.endY);
    list.scrollY = Math.min(place, 2 * list.endY - place);
    stage.tick(16, 0);
  }
  return (performance.now() - began) / frames;
}

function measured(cell: Part, show: (list: ScrollViewRoll) => void) {
  const view = stage.add(new Node()) as Node & { bag: ScrollViewRoll };
  buildView([cells('bag', bag, cell)], view);
  show(view.bag);
  scroll(view.bag);
  const ms = scroll(view.bag);
  view.destroy();
  return ms;
}

export function benchCells() {
  setSource({ ...pageSource, sizeOf: () => ({ width: 100, height: 100 }) });
  defineWidgets({ 'module/grid/Grid': Grid, 'module/component/LineGrids': LineGrids, 'module/grid/Head': Head });
  const whole = measured(grid({ name: 'cell', type: TYPE }), (list) =>
    list.show(items, (row, item) => (row as Node & { cell: Grid }).cell.setItemData(item)),
  );
  const rows = measured(lineGrids({ name: 'cell', type: TYPE }), (list) => {
    set(list, { cellWidth: 640, columns: 1 });
    list.show(items, (row, _, i) => (row as Node & { cell: LineGrids }).cell.setDatas(items.slice(i, i + 5)));
  });
  const players = items.map(({ name, icon }, i) => ({
    rank: i + 1,
    roleBase: set(new RoleBaseInfo(), { name, head: icon }),
  }));
  const view = stage.add(new Node()) as Node & Held<[typeof board]>;
  buildView([board], view);
  showRanking(view.ranks, players, players[0], { value: ({ rank }) => rank });
  scroll(view.ranks.list);
  const ranks = scroll(view.ranks.list);
  view.destroy();
  return [
    { name: `Scrolling a ranking of ${ITEMS} players, a frame`, value: ranks, limit: 1, unit: 'ms' },
    { name: `Scrolling a bag of ${ITEMS} cells, a frame`, value: whole, limit: 2, unit: 'ms' },
    { name: `Scrolling ${ITEMS} rows of five rewards, a frame`, value: rows, limit: 2, unit: 'ms' },
  ];
}
