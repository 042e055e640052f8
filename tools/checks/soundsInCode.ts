/*
 * Reads the client's code as syntax trees and works out which sounds it can ask for. The tree of a
 * file is flattened into one list, which serves twice: first to gather its constants by name, then
 * to find calls and `sound` properties. Their values are followed through constants, choices,
 * lists and templates to all the texts they can come to, and the folder is put before each.
 */
import { readFileSync } from 'node:fs';
import { parseAst } from 'vite';
import { filesEnding, inProject } from '../project';

/** Who names sounds, and the folder in which they lie. */
const folders: Record<string, string> = {
  playSound: '',
  playMusic: '',
  fileOf: '',
  playUISound: 'ui/',
  playSkillSound: 'skill/',
};

/**
 * One loose shape serves for all kinds of nodes. Which optional fields are there depends on
 * `type`, so `!` is right only after `type` has been tested.
 */
interface SyntaxNode {
  type: string;
  value?: unknown;
  name?: string;
  id?: SyntaxNode;
  init?: SyntaxNode;
  key?: SyntaxNode;
  object?: SyntaxNode;
  property?: SyntaxNode;
  callee?: SyntaxNode;
  arguments?: SyntaxNode[];
  consequent?: SyntaxNode;
  alternate?: SyntaxNode;
  expression?: SyntaxNode;
  elements?: SyntaxNode[];
  properties?: SyntaxNode[];
  expressions?: SyntaxNode[];
  quasis?: { value: { cooked: string } }[];
}

/** Sounds that the client's code names, also in a list to choose from, each with the file that does. */
export function soundsInCode(): Map<string, string> {
  const sounds = new Map<string, string>();
  for (const file of filesEnding('.ts', 'src')) {
    if (/\.(art|draw|test|bench|shots)\.ts$/.test(file)) continue;
    const code = readFileSync(file, 'utf8');
    // Parsing is the costly step, so files without the word, in capitals or not, are passed over.
    // A sound named in several files keeps the last one.
    if (/sound/i.test(code)) for (const name of soundsIn(code)) sounds.set(name, inProject(file));
  }
  return sounds;
}

function soundsIn(code: string): string[] {
  const nodes = allIn(parseAst(code, { lang: 'ts' }) as unknown as SyntaxNode);
  // Scopes are not told apart: if a file declares a name twice, the later value counts for both.
  const constants = new Map(nodes.flatMap(({ id, init }) => (id?.name && init ? [[id.name, init] as const] : [])));

  /** What comes from elsewhere says nothing here. */
  const textsOf = (node: SyntaxNode | undefined): string[] => {
    switch (node?.type) {
      case 'Literal':
        return typeof node.value === 'string' && node.value ? [node.value] : [];
      case 'TemplateLiteral': {
        // Every text so far is joined with every text the next gap can have: `a${x ? 'b' : 'c'}d`
        // starts as `a` and ends as `abd` and `acd`. A gap that yields nothing leaves no text at
        // all, so half a name is never reported.
        const [first, ...others] = node.quasis!.map(({ value }) => value.cooked);
        return others.reduce<string[]>(
          (begun, next, i) => begun.flatMap((text) => textsOf(node.expressions![i]).map((part) => text + part + next)),
          [first],
        );
      }
      case 'ConditionalExpression':
        return [node.consequent, node.alternate].flatMap(textsOf);
      case 'ArrayExpression':
        return node.elements!.flatMap(textsOf);
      case 'ObjectExpression':
        return node.properties!.flatMap(({ value }) => textsOf(value as SyntaxNode));
      case 'TSAsExpression':
        return textsOf(node.expression);
      case 'MemberExpression':
        // The key is not looked at: `LIST[i]` and `LIST.win` both give all the texts in `LIST`.
        return textsOf(node.object);
      case 'Identifier':
        return textsOf(constants.get(node.name!));
      default:
        return [];
    }
  };

  return nodes.flatMap((node) => {
    // `press({ sound: 'page' })`
    if (node.key?.name === 'sound') return textsOf(node.value as SyntaxNode).map((name) => `ui/${name}`);
    // An empty folder is a valid one, hence the comparison with `undefined`. Only calls on an
    // object have `callee.property`; a bare `playSound('x')` is not seen.
    const folder = node.type === 'CallExpression' ? folders[node.callee?.property?.name ?? ''] : undefined;
    return folder === undefined ? [] : textsOf(node.arguments![0]).map((name) => folder + name);
  });
}

/**
 * Arrays come into the list as if they were nodes, so whoever reads it must expect fields to be
 * absent. The tree must have no links back to parents, or this would not end.
 */
const allIn = (node: SyntaxNode): SyntaxNode[] => [
  node,
  ...Object.values(node).flatMap((inner) => (inner && typeof inner === 'object' ? allIn(inner as SyntaxNode) : [])),
];
