// Everything that must hold: `npm test`. With words behind it, only the tests in files whose paths hold one of them.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path/posix';
import { findBrowser, NO_BROWSER } from './browser/installed';
import { fail } from './options';
import { filesEnding, inProject, root } from './project';
import { writeWire } from './wire';

interface Count {
  passed: number;
  failed: number;
}

/** What a package runs as its command. Windows runs none without a shell. */
function scriptOf(name: keyof typeof commands) {
  const folder = join(root, 'node_modules', commands[name]);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return join(folder, bin[name]);
}
const commands = { vitest: 'vitest', tsc: 'typescript', biome: '@biomejs/biome' };
const words = process.argv.slice(2);

await writeWire();
const counts = await (words.length ? some() : everything());
const total = counts.reduce((sum, one) => ({ passed: sum.passed + one.passed, failed: sum.failed + one.failed }));
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);

function some() {
  const wanted = filesEnding('.test.ts', 'src', 'art', 'practice', 'tools', 'test')
    .map(inProject)
    .filter((file) => words.some((word) => file.includes(word)));
  if (!wanted.length) fail(`There are no tests whose paths have ${words.join(' or ')}.`);
  const pages = wanted.filter((file) => file.startsWith('test/browser/'));
  return Promise.all([
    ...(pages.length ? [inBrowser(...words)] : []),
    ...(pages.length && pages.length === wanted.length ? [] : [tests('unit', words)]),
  ]);
}

function everything() {
  return Promise.all([
    tests('unit'),
    // Pages mostly wait: all the others are done meanwhile.
    inBrowser(),
    check('Types', 'tsc', '--noEmit'),
    check('Format, lint and imports', 'biome', 'check', '--error-on-warnings', '--max-diagnostics=50'),
  ]);
}

async function inBrowser(...only: string[]): Promise<Count> {
  if (findBrowser()) return tests('browser', ['--config', 'test/browser/vitest.config.ts', ...only], false);
  console.log(`\nBrowser tests skipped. ${NO_BROWSER}`);
  return { passed: 0, failed: process.env.CI ? 1 : 0 };
}

/**
 * Runs tests and counts them by their own report, so that a run that breaks off counts as failed. What is not shown while it
 * runs is told at its end.
 */
async function tests(name: string, options: string[] = [], show = true): Promise<Count> {
  const report = join(root, `.cache/tests/${name}.json`);
  mkdirSync(join(root, '.cache/tests'), { recursive: true });
  rmSync(report, { force: true });
  const { code, output } = await run(
    'vitest',
    ['run', ...options, '--reporter=default', '--reporter=json', `--outputFile=${report}`],
    show,
  );
  console.log(output);
  if (!existsSync(report)) return { passed: 0, failed: 1 };
  const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(report, 'utf8'));
  return { passed, failed: code ? Math.max(failed, 1) : failed };
}

async function check(title: string, command: keyof typeof commands, ...options: string[]): Promise<Count> {
  const { code, output } = await run(command, options);
  console.log(code ? `\n${title}: failed\n${output}` : `${title}: good`);
  return code ? { passed: 0, failed: 1 } : { passed: 1, failed: 0 };
}

function run(
  command: keyof typeof commands,
  options: string[],
  show = false,
): Promise<{ code: number; output: string }> {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, [scriptOf(command), ...options], {
      cwd: root,
      stdio: show ? 'inherit' : 'pipe',
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}
