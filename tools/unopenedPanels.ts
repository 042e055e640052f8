import { readFileSync } from 'node:fs';
import { filesEnding, inProject } from './project';

const NO_GAME = /\.(art|test|bench|shots|scene|d)\.ts$|\/(gallery|generated)\//;
const NO_USE = /^import[^;]*;$|\/\*[\s\S]*?\*\/|\/\/.*/gm;

/** Panels that no other code opens and no id stands for, with their files. */
export function unopenedPanels(): string[] {
  const files = filesEnding('.ts', 'src')
    .filter((file) => !NO_GAME.test(file))
    .map((file) => ({ file, code: readFileSync(file, 'utf8').replace(NO_USE, '') }));

  const isOpened = (panel: string, home: string) => {
    const answers: string[] = [];
    const takesAnswers = new RegExp(`receiver\\(\\s*\\(\\) => ${panel}\\.instance([^)]*)\\)`, 'g');
    const isUsed = files.some(({ file, code }) => {
      const rest = code.replace(takesAnswers, (_, names: string) => {
        answers.push(...(names.match(/GC_\w+/g) ?? []));
        return '';
      });
      return new RegExp(file === home ? `\\b${panel}\\.instance\\b` : `\\b${panel}\\b`).test(rest);
    });
    if (isUsed) return true;
    // Some open with the answer to what another panel asks.
    const questions = answers.map((name) => `Msg.${name.replace('GC', 'CG')}(`);
    return files.some(({ file, code }) => file !== home && questions.some((question) => code.includes(question)));
  };

  return files.flatMap(({ file, code }) =>
    [...code.matchAll(/class (\w+)[^{]*\{\s*static get instance\(\)/g)]
      .filter(([, panel]) => !isOpened(panel, file))
      .map(([, panel]) => `${panel} (${inProject(file)})`),
  );
}
