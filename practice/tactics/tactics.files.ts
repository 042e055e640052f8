/*
 * Lists the picture path of each tactic, such as skill/9301.png.
 */
import { ids } from './tactics';

export const files = ids.map((id) => `skill/${id}.png`);
