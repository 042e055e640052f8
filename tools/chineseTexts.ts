/*
 * Gathers Chinese texts from the properties of scene parts and from string literals in the
 * client's code into one map from text to place. Scenes are read first and code second, so a text
 * that stands in both is listed with its code file.
 */
import { readFileSync } from 'node:fs';
import { parseAst } from 'vite';
import type { Part } from '../src/engine/scene';
import { filesEnding, inProject } from './project';
import { allScenes } from './scenes';

/**
 * One Han character is enough: `1服` counts, while `123` or a lone `，` does not.
 */
const isChinese = (value: unknown): value is string => typeof value === 'string' && /\p{Script=Han}/u.test(value);

/**
 * Every Chinese text that scenes and code can show, with the place where it stands. Logs and the
 * gallery are for developers.
 */
export async function chineseTexts(): Promise<Map<string, string>> {
  const texts = new Map<string, string>();
  const look = (part: Part, place: string) => {
    // Only strings that are themselves a property's value are seen, not those inside a list or an
    // object.
    for (const value of Object.values(part.props)) if (isChinese(value)) texts.set(value, place);
    for (const child of part.child) look(child, place);
  };
  for (const [path, file] of (await allScenes()).files) {
    if (!path.startsWith('gallery/')) look(file, `the scene ${path}`);
  }
  for (const file of filesEnding('.ts', 'src')) {
    if (/\.(art|test|bench|scene|shots|d)\.ts$|\/(gallery|generated|wire)\//.test(file)) continue;
    const place = inProject(file);
    walk(parseAst(readFileSync(file, 'utf8'), { lang: 'ts' }), (text) => texts.set(text, place));
  }
  return texts;
}

interface SyntaxNode {
  type?: string;
  value?: unknown;
  callee?: { object?: { name?: string } };
}

function walk(node: SyntaxNode, found: (text: string) => void) {
  if (node.type === 'Literal' && isChinese(node.value)) found(node.value);
  // Leaving here skips the arguments too, which is where the logged texts stand.
  if (node.type === 'CallExpression' && node.callee?.object?.name === 'console') return;
  // This goes through arrays as well: they have no `type`, so they pass the tests above and only
  // lead on to their items.
  for (const inner of Object.values(node)) if (inner && typeof inner === 'object') walk(inner as SyntaxNode, found);
}
