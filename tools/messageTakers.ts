import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseAst } from 'vite';
import { filesEnding } from './project';

/** As much of the syntax tree as is read here. */
interface Syntax {
  type: string;
  name?: string;
  value?: unknown;
  id?: Syntax;
  init?: Syntax;
  key?: Syntax;
  callee?: Syntax;
  arguments?: Syntax[];
  argument?: Syntax;
  properties?: Syntax[];
  object?: Syntax;
  elements?: Syntax[];
  property?: Syntax;
  source?: Syntax;
  specifiers?: Syntax[];
  local?: Syntax;
}

/** A place in a file. */
interface Code {
  node: Syntax;
  file: string;
}

/** Code that takes a server message. */
export interface Taker {
  /** Its place among those who take the same message. */
  order: number;
  /** All that it names, in the order in which it does, with what the functions of its file name that it calls. */
  names: string[];
}

const isSyntax = (value: unknown): value is Syntax => !!value && typeof (value as Syntax).type === 'string';
const allIn = (node: Syntax): Syntax[] => [node, ...Object.values(node).flat().filter(isSyntax).flatMap(allIn)];

/** Who takes which server message, as the client's code has it: by the messages' names, the first to hear it first. */
export function messageTakers(): ReadonlyMap<string, Taker[]> {
  const parsed = new Map<string, Syntax[]>();
  const nodesOf = (file: string) => {
    if (!parsed.has(file)) {
      parsed.set(file, allIn(parseAst(readFileSync(file, 'utf8'), { lang: 'ts' }) as unknown as Syntax));
    }
    return parsed.get(file)!;
  };

  /** What a name stands for that the file declares. */
  const declared = (name: string, file: string): Code | undefined => {
    const found = nodesOf(file).find(
      ({ type, id }) => id?.name === name && (type === 'VariableDeclarator' || type === 'FunctionDeclaration'),
    );
    return found && { node: found.init ?? found, file };
  };
  /** The same, wherever it comes from. */
  const meant = (name: string, file: string): Code => {
    const own = declared(name, file);
    if (own) return own;
    const from = nodesOf(file).find(({ specifiers }) => specifiers?.some(({ local }) => local?.name === name));
    const found = from?.source && declared(name, join(dirname(file), `${from.source.value}.ts`));
    if (!found) throw new Error(`${file}: cannot see what ${name} is, which has a say in who hears a message`);
    return found;
  };

  /** `{ GC_A() { ... }, ...receiver(() => Panel.instance, 'GC_B'), ...Others }` */
  const handlersIn = ({ node, file }: Code): [message: string, taker: Code][] => {
    if (node.type === 'Identifier') return handlersIn(meant(node.name!, file));
    if (node.callee?.name === 'receiver') {
      const [target, ...messages] = node.arguments!;
      return messages.map(({ value }) => [String(value), { node: target, file }]);
    }
    return (node.properties ?? []).flatMap((one): [string, Code][] =>
      one.type === 'SpreadElement'
        ? handlersIn({ node: one.argument!, file })
        : [[one.key!.name!, { node: one, file }]],
    );
  };

  const namesIn = ({ node, file }: Code, seen = new Set<string>()) => {
    for (const { type, name } of allIn(node)) {
      if (type !== 'Identifier' || !name || seen.has(name)) continue;
      seen.add(name);
      const own = declared(name, file);
      if (own) namesIn(own, seen);
    }
    return [...seen];
  };

  /** `-50`, `ReceiveOrder.STORES` */
  const numberIn = ({ node, file }: Code): number => {
    if (node.type === 'UnaryExpression') return -numberIn({ node: node.argument!, file });
    if (node.type === 'Identifier') return numberIn(meant(node.name!, file));
    if (node.type !== 'MemberExpression') return Number(node.value);
    const table = meant(node.object!.name!, file);
    const entry = allIn(table.node).find(({ key }) => key?.name === node.property!.name)!;
    return numberIn({ node: entry.value as Syntax, file: table.file });
  };

  /** `eventPage(() => EggPage.instance, { answers: ['GC_A'] })` */
  const answersIn = (page: Syntax, about: Syntax, file: string) =>
    about.properties!.flatMap(({ key, value }): [message: string, taker: Code][] =>
      key?.name === 'answers'
        ? (value as Syntax).elements!.map((one) => [String(one.value), { node: page, file }])
        : [],
    );

  const found = new Map<string, Taker[]>();
  const add = (message: string, taker: Taker) => found.set(message, [...(found.get(message) ?? []), taker]);
  for (const file of filesEnding('.ts', 'src')) {
    if (file.endsWith('.test.ts') || !/^(receive|event(Page|Panel))\(/m.test(readFileSync(file, 'utf8'))) continue;
    for (const { callee, arguments: given } of nodesOf(file)) {
      if (callee?.name === 'eventPage' || callee?.name === 'eventPanel') {
        for (const [message, taker] of answersIn(given![0], given![1], file)) {
          add(message, { order: 0, names: namesIn(taker) });
        }
      }
      if (callee?.name !== 'receive') continue;
      const [handlers, place] = given!;
      const order = place ? numberIn({ node: place, file }) : 0;
      for (const [message, taker] of handlersIn({ node: handlers, file })) {
        add(message, { order, names: namesIn(taker) });
      }
    }
  }
  for (const takers of found.values()) takers.sort((a, b) => a.order - b.order);
  return found;
}
