/*
 * Stacks the shared rows of a town with limits but without defenders; answering stands where
 * others have the fight.
 */
import { dialog, scene } from '../../../gamekit/kit';
import { deed, end, gains, limits, taking, view, WIDTH } from './townParts';

export const ProblemTownPanelScene = scene(
  'copy/worldwar/ProblemTownPanel',
  dialog(
    '文心阁',
    WIDTH,
    820,
    ...view('worldwar/image_guankacatu3.jpg', 300),
    ...taking(374),
    ...limits(446),
    ...gains(530),
    deed('btnAnswer', '答题', 704),
    ...end(704),
  ),
);
