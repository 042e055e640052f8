import { GridPreset } from '../../data/GridPreset';
import { box } from '../../engine/parts';
import type { Held, Part } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import { gain } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { note, text } from '../../uikit/kit/texts';
import type { Grid } from './Grid';
import { grid } from './parts';

const HEIGHT = 134;
const TEXT_X = 138;

/** What a dialog is about, at its head: a thing in its cell, its name and two lines. `more` stands on the card as well. */
export const thingCard = <const C extends Part[]>(x: number, y: number, width: number, ...more: C): ThingCard<C> => {
  const lines = { x: TEXT_X, width: width - TEXT_X - 24, valign: 'middle' } as const;
  return box(
    { x, y, width, height: HEIGHT },
    piece('common/row.png', { width, height: HEIGHT }),
    grid({ name: 'grid', x: 12, y: 12, type: GridPreset.ITEM2 }),
    text({ name: 'txtItemName', y: 14, height: 38, fontSize: 28, ...lines }),
    note({ name: 'txtType', y: 54, height: 30, fontSize: 20, ...lines }),
    text({ name: 'txtValue', y: 86, height: 32, color: gain, ...lines }),
    ...more,
  ) as unknown as ThingCard<C>;
};

export interface CardView {
  grid: Grid;
  txtItemName: Label;
  txtType: Label;
  txtValue: Label;
}
type ThingCard<C extends readonly Part[]> = Part<CardView & Held<C>>;
