import { readFileSync } from 'node:fs';
import { filesEnding, inProject } from '../project';

const NO_GAME = /\.(art|test|bench|shots|scene|d)\.ts$|\/(gallery|generated)\//;
const NO_USE = /^import[^;]*;$|\/\*[\s\S]*?\*\/|\/\/.*/gm;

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
    const heard = home.code.match(/^ {2}GC_\w+\([\s\S]*?^ {2}\}/gm) ?? [];
    return isUsed || heard.some((method) => /this\.(present|open|show)\(/.test(method));
  };

  return files.flatMap((home) =>
    [...home.code.matchAll(/class (\w+)[^{]*\{\s*static get instance\(\)/g)]
      .filter(([, panel]) => !isOpened(panel, home))
      .map(([, panel]) => `${panel} (${inProject(home.file)})`),
  );
}
