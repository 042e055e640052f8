import {
  button,
  cells,
  cellsOf,
  dialog,
  heading,
  inset,
  materialSlot,
  middle,
  piece,
  ribbon,
  scene,
  skillCard,
  skillGrid,
  text,
} from '../../../gamekit/kit';

export const TacticsGraspPanelScene = scene(
  'heroSystem/tactics/TacticsGraspPanel',
  dialog(
    '领悟战法',
    640,
    920,
    inset(30, 72, 580, 330),
    cells(
      'tactics',
      { x: 38, y: 78, width: 564, height: 318, ...cellsOf(136, 152, 4), spacingX: 4, spacingY: 4, paddingTop: 8 },
      piece('common/card_on.png', { name: 'frame', width: 136, height: 150 }),
      skillGrid({ name: 'skill', x: 24, y: 14, isTip: false }),
      text({ name: 'txtName', x: 6, y: 106, width: 124, height: 36, ...middle, fontSize: 21 }),
      ribbon({ name: 'best', label: '推荐', tone: 'jade', x: -6, y: -2, width: 100, height: 34, labelSize: 18 }),
    ),
    skillCard('chosen', { x: 36, y: 416, width: 568, height: 140 }),
    heading({ label: '所需材料', x: 80, y: 570 }),
    materialSlot('cost', { x: 265, y: 626 }),
    button({ name: 'btnGrasp', label: '领悟', tone: 'jade', x: 220, y: 796 }),
  ),
);
