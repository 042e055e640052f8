// The game in an app without a page.
import './engine/app/globals';
import './main';

/** The package's own script calls it. */
export { startInApp as begin } from './features/hosts/apps/start';
