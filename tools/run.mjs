// Brings what is missing, then runs one of the TypeScript tools: `node tools/run.mjs tools/start.ts`.
import { execFileSync, spawn } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const time = (file) => (existsSync(root + file) ? statSync(root + file).mtimeMs : 0);

if (time('package-lock.json') > time('node_modules/.package-lock.json')) {
  console.log('Installing packages ...');
  execFileSync('npm', ['ci', '--no-fund', '--no-audit'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
}

const tool = spawn(process.execPath, ['--import', 'tsx', ...process.argv.slice(2)], { cwd: root, stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => tool.kill(signal));
// When npm is ended, it ends its shell and nothing else.
const shell = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== shell && tool.kill(), 1000).unref();
tool.on('exit', (code) => process.exit(code ?? 1));
