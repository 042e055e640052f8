import { GridPreset } from '../../data/GridPreset';
import { at, grid, inkSoft, note, scene, skillGrid1, story, text, tip } from '../../gamekit/kit';

export const FogInfoPanelScene = scene(
  'fog/FogInfoPanel',
  tip(
    560,
    330,
    grid({ name: 'cell', x: 40, y: 40, type: GridPreset.HERO2 }),
    text({ name: 'txtName', ...at(176, 72, 340, 44), valign: 'middle', fontSize: 30 }),
    skillGrid1({ name: 'skill', x: 40, y: 186, scale: 1.1 }),
    text({ name: 'txtSkill', ...at(160, 178, 240, 36), valign: 'middle', fontSize: 24 }),
    note({ name: 'txtLv', ...at(404, 178, 112, 36), valign: 'middle', align: 'right', fontSize: 20 }),
    story({ name: 'txtDesc', ...at(160, 214, 360, 88), color: inkSoft, fontSize: 20, leading: 4 }),
  ),
);
