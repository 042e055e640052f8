import { readFileSync } from 'node:fs';
import { filesEnding, inProject } from '../project';

const NO_GAME = /\.(art|draw|test|bench|shots|scene|d)\.ts$|\/(gallery|generated)\//;
const NO_USE = /^import[^;]*;$|\/\*[\s\S]*?\*\/|\/\/.*/gm;

/** A method lets its panel come up, by itself or by way of others. */
function comesUp(code: string, method: string, seen = new Set<string>()): boolean {
  if (seen.has(method)) return false;
  seen.add(method);
  const body = code.match(new RegExp(`^ {2}(\\w+ )*${method}\\([\\s\\S]*?^ {2}\\}`, 'm'))?.[0] ?? '';
  if (/this\.(present|open)\(|PopupQueue\.push\(this\b/.test(body)) return true;
  return [...body.matchAll(/this\.(\w+)\(/g)].some(([, next]) => comesUp(code, next, seen));
}

/** Panels that no other code opens and no id stands for, with their files. */
export function unopenedPanels(): string[] {
  const files = filesEnding('.ts', 'src')
    .filter((file) => !NO_GAME.test(file))
    .map((file) => ({ file, code: readFileSync(file, 'utf8').replace(NO_USE, '') }));

  const isOpened = (panel: string, home: { file: string; code: string }) => {
    // Whoever only hears something is not opened by that.
    const hears = new RegExp(`\\b(receive|eventDialog)\\(${panel}\\b[^)]*\\)`, 'g');
    const isUsed = files.some(({ file, code }) =>
      new RegExp(file === home.file ? `\\b${panel}\\.instance\\b` : `\\b${panel}\\b`).test(code.replace(hears, '')),
    );
    // Some open by themselves with what the server tells.
    const heard = [...home.code.matchAll(/^ {2}(GC_\w+)\(/gm)].map(([, name]) => name);
    return isUsed || heard.some((method) => comesUp(home.code, method));
  };

  return files.flatMap((home) =>
    [...home.code.matchAll(/class (\w+)[^{]*\{\s*static get instance\(\)/g)]
      .filter(([, panel]) => !isOpened(panel, home))
      .map(([, panel]) => `${panel} (${inProject(home.file)})`),
  );
}
