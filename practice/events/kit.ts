// What nearly every event begins with. Nothing that is named here imports from here.
export { ItemConst } from '../../src/data/ItemConst';
export { Panel } from '../../src/data/Panel';
export * from '../kit';
export { listOf } from '../role';
export { roundOf } from './calendar';
export { exchange } from './exchange';
export { events, type PracticeEvent, showAgain, withEvent, withEventOn } from './frame';
export { goals, steps } from './goals';
export { cityIcons } from './icons';
