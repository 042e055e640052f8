/*
 * Gathers the browser's side of what the engine needs into one object, mostly from neighbouring
 * modules.
 */
import type { Surroundings } from '../surroundings';
import { copy } from './copy';
import { say } from './notice';
import { PageField } from './PageField';
import { request } from './request';
import { openScreen } from './screen';
import { openSocket } from './socket';
import { bringTune } from './sound';
import { pageSource } from './source';
import { followTilt, restTilt } from './tilt';

/** For a game in a page of its own. */
export const page: Surroundings = {
  openScreen,
  say,
  source: pageSource,
  request,
  openSocket,
  // Looked up only when called, since browsers that block storage throw on the mere access.
  disk: () => localStorage,
  openField: (input) => new PageField(input),
  bringTune: typeof AudioContext === 'undefined' ? undefined : bringTune,
  copy,
  followTilt,
  restTilt,
  followFaults(take) {
    // Errors of scripts from other origins can come without an object, so the message stands in.
    window.onerror = (message, source, line, column, error) => take({ error: error ?? message, source, line, column });
    window.onunhandledrejection = ({ reason }) => take({ error: reason });
  },
};
