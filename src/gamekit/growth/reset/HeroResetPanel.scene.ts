/*
 * Lays out the reset dialog: the card and description on top, the returned items in the middle,
 * then the day's count, the price and the button. HeroResetPanel fills the parts by name. txtPrice
 * and price have no x here, because the panel fits the text's width and centres both as a row.
 */
import {
  at,
  button,
  cells,
  cellsOf,
  dialog,
  heading,
  insetDown,
  middle,
  note,
  scene,
  story,
  text,
} from '../../../uikit/kit';
import { grid } from '../../cells/parts';
import { thingCard } from '../../cells/thingCard';
import { costLine } from '../../widgets/moneyParts';

/**
 * HeroResetPanel.ts centres that row within a 620 of its own, so the two must change together.
 */
const WIDTH = 620;

export const HeroResetPanelScene = scene(
  'heroSystem/HeroResetPanel',
  dialog(
    '重置',
    WIDTH,
    750,
    thingCard(36, 66, 548),
    text({ name: 'txtDesc', ...at(44, 206, 532, 62), ...middle, wrap: true }),
    heading({ label: '返还材料预览', x: 70, y: 274 }),
    insetDown(36, 322, 36, 196),
    cells(
      'items',
      {
        x: 36,
        width: 548,
        top: 336,
        bottom: 204,
        ...cellsOf(110, 110, 4),
        spacingX: 18,
        spacingY: 12,
        pullsWhenFits: false,
      },
      grid({ name: 'grid' }),
    ),
    story({ name: 'txtToday', x: 40, bottom: 156, width: 540, height: 34, ...middle }),
    note({
      name: 'txtPrice',
      text: '本次重置消耗:',
      bottom: 114,
      width: 160,
      height: 40,
      valign: 'middle',
      fontSize: 20,
    }),
    costLine({ name: 'price', bottom: 114 }),
    button({ name: 'btnReset', label: '重置', x: 210, bottom: 34 }),
  ),
);
