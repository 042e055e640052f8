/*
 * Builds a board whose list of racers, list of prizes and note for an empty race share the same
 * room, so whoever fills it shows one and hides the others. The player's own row belongs to
 * `ranks` and stays in view below both lists, with his gains laid over its right end.
 */
import { GridPreset } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import { group, type Props } from '../../engine/scene';
import { at, box, emptyState, place, rows, smallButton, story } from '../../uikit/kit';
import { lineGrids } from '../widgets/parts';
import { ranking } from '../widgets/ranking';
import { GAINS } from './sizes';

/**
 * Kept free below the prizes, so that their list doesn't cover the player's own row.
 */
const OWN = 112;
const ROW = 146;
/**
 * Left of this stands the place; words and rewards begin here.
 */
const EDGE = 112;

/**
 * A race: who stands where, or what the places bring, and below it the player's own place. `showRacers(ui.race, ...)` and
 * `showPrizes(ui.race, ...)` fill it.
 */
export const raceBoard = <const N extends string>(name: N, width: number, props: Props<Node>) =>
  group(
    name,
    { ...props, width },
    ranking('ranks', width, { top: 0, bottom: 0 }),
    rows(
      'prizes',
      { width, top: 0, bottom: OWN, rowHeight: ROW, spacingY: 8 },
      place('place', width, ROW),
      story({ name: 'txtNeed', ...at(EDGE, 10, width - EDGE - 20, 34), valign: 'middle', fontSize: 20 }),
      lineGrids({ name: 'rewards', x: EDGE, scale: 0.78, type: GridPreset.ITEM1 }),
      smallButton({ name: 'btnGo', label: '前往', x: width - 150, y: 62 }),
    ),
    box(
      { right: 16, bottom: 0, width: GAINS, height: 104, through: true },
      lineGrids({ name: 'gains', y: 10, scale: 0.76, room: GAINS, type: GridPreset.ITEM1 }),
    ),
    emptyState('empty', '暂无人上榜', { centerX: 0, y: 160 }),
  );
