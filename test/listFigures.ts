import type { ScrollPanel } from '../src/engine/controls/ScrollPanel';
import { stage } from '../src/engine/stage';

const TIMES = 100;

/** What it takes until it can be seen. */
function median(run: (i: number) => void) {
  const times = Array.from({ length: TIMES }, (_, i) => {
    const began = performance.now();
    run(i);
    stage.tick(16, 0);
    return performance.now() - began;
  });
  return times.sort((a, b) => a - b)[TIMES >> 1];
}

/** Figures of a long list, for benchmarks: `listFigures('a bag of 800 runes', list, 130, () => bag.refresh())` */
export const listFigures = (what: string, list: ScrollPanel, row: number, show: () => void) => [
  { name: `Showing ${what}`, value: median(show), limit: 16, unit: 'ms' },
  {
    name: 'Scrolling through it, by row',
    value: median((i) => {
      list.scrollY = i * row;
    }),
    limit: 8,
    unit: 'ms',
  },
];
