import { readFileSync } from 'node:fs';
import { parseAst } from 'vite';
import type { Part } from '../../src/engine/scene';
import { allScenes } from '../client/scenes';
import { filesEnding, inProject } from '../project';

/** Texts with the places where they stand. */
type Texts = Map<string, string>;

const isChinese = (value: unknown): value is string => typeof value === 'string' && /\p{Script=Han}/u.test(value);

/**
 * Every Chinese text that scenes and code can show, with the place where it stands. Logs and the
 * gallery are for developers.
 */
export async function chineseTexts(): Promise<Texts> {
  const texts: Texts = new Map();
  const look = (part: Part, place: string) => {
    for (const value of Object.values(part.props)) if (isChinese(value)) texts.set(value, place);
    for (const child of part.child) look(child, place);
  };
  for (const [path, file] of (await allScenes()).files) {
    if (!path.startsWith('gallery/')) look(file, `the scene ${path}`);
  }
  for (const [text, place] of textsInCode('src')) texts.set(text, place);
  return texts;
}

/** The same for what the practice server says. */
export const serverTexts = () => textsInCode('practice');

function textsInCode(folder: string): Texts {
  const texts: Texts = new Map();
  for (const file of filesEnding('.ts', folder)) {
    // What furniture says stands in the scenes that are made of it.
    if (/\.(art|draw|test|bench|scene|shots|d)\.ts$|\/(gallery|generated|wire|kit)\//.test(file)) continue;
    const place = inProject(file);
    walk(parseAst(readFileSync(file, 'utf8'), { lang: 'ts' }), (text) => texts.set(text, place));
  }
  return texts;
}

interface SyntaxNode {
  type?: string;
  value?: unknown;
  elements?: SyntaxNode[];
  quasis?: { value: { cooked: string } }[];
  callee?: { object?: { name?: string }; property?: { name?: string } };
}

function walk(node: SyntaxNode, found: (text: string) => void) {
  if (node.type === 'Literal' && isChinese(node.value)) found(node.value);
  if (node.type === 'TemplateLiteral') {
    // A number stands for what is filled in: "1服".
    const text = node.quasis!.map(({ value }) => value.cooked).join('1');
    if (isChinese(text)) found(text);
  }
  if (
    node.type === 'CallExpression' &&
    (node.callee?.object?.name === 'console' || node.callee?.property?.name === 'log')
  )
    return;
  if (node.elements && isBilingual(node.elements)) return;
  for (const inner of Object.values(node)) if (inner && typeof inner === 'object') walk(inner as SyntaxNode, found);
}

/** `['清风徐来', 'Gentle Breeze']`: what players write has no translation, but some of them write English. */
const isBilingual = (values: readonly (SyntaxNode | null)[]) =>
  values.length === 2 &&
  isChinese(values[0]?.value) &&
  typeof values[1]?.value === 'string' &&
  !isChinese(values[1].value);
