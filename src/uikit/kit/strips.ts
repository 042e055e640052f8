import { sliceOf } from '../../../art/skins';
import type { Tabs } from '../../engine/controls/Tabs';
import * as engine from '../../engine/parts';
import type { Part, Props } from '../../engine/scene';
import type { ScrollViewRoll } from '../scroll/ScrollViewRoll';
import { press, tabLook } from './buttons';
import { ink } from './colours';
import { cells, redDot } from './lines';

/**
 * Tabs that only code knows, and that scroll when there are too many:
 * `ui.pages.show(acts, (row, act, i) => { row.tab.label = act.name; row.tab.selected = i === ui.pages.selected; })`.
 */
export const tabStrip = <const N extends string>(name: N, { cellWidth = 150, ...props }: Props<ScrollViewRoll>) =>
  cells(
    name,
    {
      direction: 'horizontal',
      width: 648,
      height: 62,
      cellWidth,
      cellHeight: 62,
      spacingX: 6,
      elastic: 60,
      ...props,
    },
    engine.plainButton({ ...tabLook, name: 'tab', width: cellWidth }, press({ sound: 'page' })),
    redDot({ name: 'dot', x: cellWidth - 28, y: 2 }),
  );

const NUMERALS = '一二三四五六七';

/** The days of a week-long event as buttons, named item0 ... item6. `shown` puts something on each of them. */
export const dayTabs = <const N extends string>(
  name: N,
  { width = 620, height = 116, ...props }: Props<Tabs>,
  shown: (day: number) => Part[] = () => [],
) => {
  const wide = Math.floor((width + 6) / NUMERALS.length) - 6;
  const look = {
    skin: 'common/row.png',
    skinOn: 'common/row_on.png',
    slice: sliceOf('common/row.png'),
    width: wide,
    height,
    labelSize: 18,
    labelColor: ink,
    labelY: height / 2 - 24,
  };
  return engine.tabs(
    { ...props, name, width, height } as Props<Tabs> & { name: N },
    ...Array.from(NUMERALS, (numeral, i) =>
      engine.plainButton(
        { ...look, name: `item${i}`, x: i * (wide + 6), label: `第${numeral}天` },
        press({ sound: 'page' }),
        ...shown(i),
      ),
    ),
  );
};
