// What nearly every page of an event and its index.ts begins with. Nothing in gamekit/ imports from here.
export * from '../../uikit/panel';
export type { EventTab } from './EventGroups';
export { EventPage } from './EventPage';
export { ExchangePage } from './ExchangePage';
export { eventDialog, eventPage, eventPanel } from './eventPages';
export { TasksPage } from './TasksPage';
export { TogetherPage } from './TogetherPage';
