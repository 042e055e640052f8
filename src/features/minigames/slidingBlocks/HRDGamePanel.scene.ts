/*
 * Lays out the sliding-block board for its panel. The pieces go into boxContent and count from its
 * corner, while the hand is its sibling and needs the offset of BOARD added. The skip button
 * stands outside the centred 720 by 1280 box, so it keeps to the edge of the screen.
 */
import { at, box, image, mark, scene, signButton, smallButton } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { BOARD } from './board';

export const HRDGamePanelScene = scene(
  'hrdGame/HRDGamePanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'hrdGame/gameBg.jpg', centerX: 0, centerY: 0 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0 },
      image({ skin: 'cn/hrdGame/title.png', x: 130, y: 84 }),
      mark({ name: 'labName', ...at(70, 226, 240, 44), fontSize: 32, color: '#ffe08a', valign: 'middle' }),
      mark({ name: 'labCountdown', ...at(310, 226, 340, 44), fontSize: 24, align: 'right', valign: 'middle' }),
      box({ name: 'boxContent', ...BOARD }),
      box({ name: 'hand' }),
      smallButton({ name: 'btnReset', label: '重置', tone: 'gold', x: 60, y: 1166, width: 150 }),
      signButton('help', { name: 'btnHelp', x: 590, y: 1162 }),
    ),
    skipButton(),
  ),
);
