import { entry } from '../entry';

/** Shows a group of events by its panel id, on the tab of one of its pages if that is told. */
export const openGroup = entry<[group: number, page?: number]>();
