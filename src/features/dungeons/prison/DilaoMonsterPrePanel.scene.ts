import { GridType } from '../../../data/GridPreset';
import { dialog, inset, lineGrids, scene } from '../../../gamekit/kit';

const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE7 } = GridType;

export const DilaoMonsterPrePanelScene = scene(
  'copy/dilao/DilaoMonsterPrePanel',
  dialog(
    '敌阵预览',
    600,
    320,
    inset(40, 76, 520, 196),
    lineGrids({ name: 'monsters', y: 98, room: 480, type: GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE7 }),
  ),
);
