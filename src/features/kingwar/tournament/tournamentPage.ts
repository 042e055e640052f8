import {
  at,
  backdrop,
  box,
  footBar,
  freesPicture,
  image,
  middle,
  type Part,
  scene,
  signButton,
  storyTitle,
  tabRow,
  titleBar,
} from '../../../gamekit/kit';
import { FOOT } from './sizes';

/** A place of the tournament with its own light: its name above, its tabs and the way back below. */
export const tournamentPage = <const C extends Part[]>(
  path: string,
  { title, skin = '', tabs }: { title: string; skin?: string; tabs: readonly string[] },
  ...content: C
) =>
  scene(
    path,
    box(
      { left: 0, right: 0, top: 0, bottom: 0, solid: true },
      // Until its picture has come.
      backdrop('#1b1030'),
      image({ name: 'bg', skin, bottom: 0, width: 720, height: 1575 }, freesPicture()),
      titleBar(),
      storyTitle({ text: title, ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
      ...content,
      footBar(FOOT),
      signButton('back', { name: 'btnBack', x: 20, bottom: 10 }),
      box({ bottom: 12, width: 720, height: 62, through: true }, tabRow('tab', { x: 120, width: 584 }, ...tabs)),
    ),
  );
