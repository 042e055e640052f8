/*
 * Lays out the dialog in which one hero is picked for help, with the ticket balance above a grid
 * of hero cells and the price and button below. The title given here holds only until the panel's
 * onShow writes the one that fits the help asked for.
 */
import { GridPreset, GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import { at, button, cells, costLine, dialog, emptyState, inset, moneyItem2, scene } from '../../../gamekit/kit';

/**
 * Five cells of 110, four gaps of 5 and the left padding of 5 make 575, which just fits the grid's
 * 580.
 */
export const GgLifePanelScene = scene(
  'copy/guoguan/GgLifePanel',
  dialog(
    '复活女神',
    660,
    770,
    moneyItem2({ name: 'tickets', x: 225, y: 62, width: 210 }),
    inset(32, 134, 596, 480),
    cells(
      'heroPanel',
      {
        ...at(40, 140, 580, 468),
        cellWidth: 110,
        cellHeight: 130,
        columns: 5,
        spacingX: 5,
        spacingY: 20,
        paddingTop: 8,
        paddingBottom: 8,
        paddingLeft: 5,
      },
      ...cellLayers(GridPreset.HERO2 | GridType.GRID_TYPE7),
    ),
    emptyState('empty', '没有需要帮助的武将', { x: 130, y: 290 }),
    costLine({ name: 'price', x: 280, y: 622 }),
    button({ name: 'btnLife', x: 230, y: 668 }),
  ),
);
