/*
 * Lays out a page of goals with a banner whose text, txtWay, is filled in by SGdabiaoPanel.
 */
import { at, eventTasks, middle, piece, scene, story } from '../../../gamekit/kit';

export const SGdabiaoPanelScene = scene(
  'fuli/SGdabiaoPanel',
  eventTasks(
    {},
    piece('common/toast.png', at(-20, 210, 600, 72)),
    story({
      name: 'txtWay',
      ...at(40, 212, 470, 68),
      ...middle,
      color: '#ffef91',
      stroke: 5,
      strokeColor: '#3b2118',
      leading: 4,
    }),
  ),
);
