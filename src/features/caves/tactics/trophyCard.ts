import { at, group, image, middle, piece, press, scrollPanel, showsMore, story, text } from '../../../gamekit/kit';

export const TROPHY = { width: 200, height: 330 };
const { width, height } = TROPHY;

/** A strategy: its picture, its grade, whom it helps and how. `showTrophy` fills it. */
export const trophyCard = <const N extends string>(name: N, place: { x?: number; y?: number }) =>
  group(
    name,
    { ...place, width, height },
    press(),
    piece('common/row.png', { name: 'ground', width, height }),
    image({ name: 'picture', ...at(14, 14, 172, 120) }),
    text({ name: 'txtGrade', ...at(14, 135, 172, 28), ...middle, fontSize: 19 }),
    text({ name: 'txtName', ...at(6, 161, 188, 40), ...middle, fontSize: 28 }),
    image({ name: 'imgType', ...at(16, 202, 30, 30) }),
    text({ name: 'txtType', ...at(32, 202, 152, 30), ...middle, fontSize: 20 }),
    scrollPanel(
      { name: 'scroll', ...at(16, 238, 168, 80), elastic: 60, pullsWhenFits: false, ...showsMore },
      story({ name: 'txtDesc', width: 168, fontSize: 19, leading: 5, align: 'center' }),
    ),
  );
