/*
 * Lays out a small tip with two fixed lines above one large field, txtValue, which has no text
 * here and is filled when the panel is shown.
 */
import { gain, piece, scene, text, tip } from '../../../gamekit/kit';

const line = { x: 40, width: 440, align: 'center', valign: 'middle' } as const;

export const ShipLuckyPanelScene = scene(
  'ship/ShipLuckyPanel',
  tip(
    520,
    280,
    piece('common/ribbon_gold.png', { x: 60, y: -20, width: 400 }),
    text({ text: '恭喜触发幸运加成', ...line, y: -20, height: 46, fontSize: 26 }),
    text({ text: '本次奖励提升', ...line, y: 70, height: 40, fontSize: 24 }),
    text({ name: 'txtValue', ...line, y: 120, height: 90, fontSize: 72, color: gain }),
  ),
);
