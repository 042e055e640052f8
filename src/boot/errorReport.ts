import { Global } from '../base/Global';
import { device } from '../engine/device';
import type { Fault } from '../engine/errors';
import { loader } from '../engine/loader';
import { textureMemory } from '../engine/pictures';
import { shellConfig } from './nativeShell';

const places = { android: 'onAndroid', ios: 'onIPhone', windows: 'onPC', mac: 'onPC' };

/** In MiB with two decimals, cut. */
const memory = (bytes: number) => `${Math.floor((bytes / 1024 / 1024) * 100) / 100}M`;

/** An error's trace, or whatever else was thrown. */
export const traceOf = (error: unknown) => (error instanceof Error && error.stack) || String(error);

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
  return [traceOf(error), source, ...Object.entries(facts).map(([name, value]) => `${name}=${value}`)].join(',');
}
