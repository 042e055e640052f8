/*
 * Stacks the shared rows of a town; the fight, the claim and the note share the height 690.
 */
import { dialog, scene } from '../../../gamekit/kit';
import { deed, end, gains, taking, view, WIDTH } from './townParts';

export const BossTownPanelScene = scene(
  'copy/worldwar/BossTownPanel',
  dialog(
    '皇城',
    WIDTH,
    806,
    ...view('worldwar/throne.jpg', 360),
    ...taking(434),
    ...gains(514),
    deed('btnCombat', '战斗', 690),
    ...end(690),
  ),
);
