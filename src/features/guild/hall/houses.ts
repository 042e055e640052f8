import { entries } from '../../../uikit/panel';
import type { places } from './sizes';

/** What is in the houses of the hall: `enterHouse.fill({ btnWorkshop: () => UnionWorkshop.instance.show() })` */
export const enterHouse = entries<keyof typeof places>();
