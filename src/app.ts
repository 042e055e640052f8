// The game in an app without a page.
import './engine/app/globals';
import './main';
import { startInApp } from './features/hosts/apps/start';

startInApp();
