import { scrollPanel, story } from '../../uikit/kit';

/** A text as long as it likes. */
export const longText = (x: number, y: number, width: number, height: number) =>
  scrollPanel(
    { name: 'scroll', x, y, width, height, elastic: 100, pullsWhenFits: false },
    story({ name: 'txtContent', width, leading: 14 }),
  );
