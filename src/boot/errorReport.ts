import { Global } from '../base/Global';
import { device } from '../engine/device';
import type { Fault } from '../engine/errors';
import { loader } from '../engine/loader';
import { textureMemory } from '../engine/pictures';
import { shellConfig } from './nativeShell';

const places = { android: 'onAndroid', ios: 'onIPhone', windows: 'onPC', mac: 'onPC' };

/** In MiB with two decimals, cut. */
const memory = (bytes: number) => `${Math.floor((bytes / 1024 / 1024) * 100) / 100}M`;

/** Behind the "?" of an address stands who plays, and the login's key. The line behind that may stay. */
const withoutQueries = (text: string) =>
  text.replace(/(\w:\/\/[^\s?#]*)[?#][^\s)]*?((?::\d+){0,2})(?=[\s),]|$)/g, '$1$2');

/** An error's trace, or whatever else was thrown. */
export const traceOf = (error: unknown) => withoutQueries((error instanceof Error && error.stack) || String(error));

/** What the makers need to know about an error. */
export function errorReport({ error, source = '', line = 0, column = 0 }: Fault): string {
  const shell = shellConfig();
  const facts = {
    line,
    col: column,
    where: places[device.system],
    cpuMemory: memory(loader.memory),
    gpuMemory: memory(textureMemory()),
    platform: Global.GAME_PLATFORM,
    pf: Global.GLOBAL_PF,
    ...(shell && { devInfo: JSON.stringify(shell.deviceInfo?.() ?? {}) }),
  };
  return [
    traceOf(error),
    withoutQueries(source),
    ...Object.entries(facts).map(([name, value]) => `${name}=${value}`),
  ].join(',');
}
