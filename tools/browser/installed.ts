import { existsSync } from 'node:fs';

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const ON_MACS = ['Google Chrome', 'Chromium', 'Microsoft Edge'];
/** The last one is part of the system. */
const ON_WINDOWS = ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'];

/** Where browsers may be that are made from Chromium, the best first. */
export function likelyPaths(system: NodeJS.Platform, env: Readonly<NodeJS.ProcessEnv>): string[] {
  const below = (folders: readonly (string | undefined)[], names: readonly string[]) =>
    names.flatMap((name) => folders.flatMap((folder) => (folder ? `${folder}/${name}` : [])));
  if (env.CHROMIUM) return [env.CHROMIUM];
  if (system === 'win32') return below([env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA], ON_WINDOWS);
  const onPath = below((env.PATH ?? '').split(':'), COMMANDS);
  return system === 'darwin'
    ? [...ON_MACS.map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`), ...onPath]
    : onPath;
}

export const findBrowser = () => likelyPaths(process.platform, process.env).find((path) => existsSync(path));

export const NO_BROWSER =
  'This needs Chromium, Chrome or Edge. Install one (on Debian: apt-get install chromium), or set CHROMIUM to its path.';
