import { expect, test } from 'vitest';
import { likelyPaths } from './installed';

test.each([
  ['linux', { PATH: '/usr/local/bin:/usr/bin' }, '/usr/bin/chromium'],
  ['darwin', { PATH: '/usr/bin' }, '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'],
  ['win32', { PROGRAMFILES: 'C:\\Program Files' }, 'C:\\Program Files/Google/Chrome/Application/chrome.exe'],
  ['win32', { 'PROGRAMFILES(X86)': 'C:\\x86' }, 'C:\\x86/Microsoft/Edge/Application/msedge.exe'],
  ['linux', { PATH: '/usr/bin', CHROMIUM: '/opt/own' }, '/opt/own'],
] as const)('browsers are found where they are installed on %s', (system, env, path) => {
  expect(likelyPaths(system, env)).toContain(path);
});
