import type { Cell } from '../Cell';

/**
 * What a face can be added to. A face draws one share of a cell and has the operations for it: `Grid` has all of them, each
 * of the five parts its own.
 */
// biome-ignore lint/suspicious/noExplicitAny: classes that extend a class they don't know must be declared like this
export type CellClass<C extends Cell = Cell> = abstract new (...args: any[]) => C;
