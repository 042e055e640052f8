/*
 * Lays out the page before the board. The backdrop has a box of its own, so the panel can fade it
 * in alone; the figures get just their height here, and their bodies and sideways places from the
 * panel.
 */
import { box, figure, image, largeButton, scene, several } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { company } from './people';

export const HRDLoadPanelScene = scene(
  'hrdGame/HRDLoadPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box({ name: 'bg', width: 720, height: 1760, centerX: 0, centerY: 0 }, image({ skin: 'hrdGame/loadBg1.jpg' })),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0 },
      image({ skin: 'cn/hrdGame/title.png', x: 130, y: 160 }),
      several('roles', company.length, (i) => figure({ y: company[i].y, through: true })),
      largeButton({ name: 'btnStart', label: '开始突围', x: 210, y: 1130 }),
    ),
    skipButton(),
  ),
);
