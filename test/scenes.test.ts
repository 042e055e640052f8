// Every scene as it is before there is anything in it.
import '../src/main';
import '../src/rest';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { isGuess } from '../art';
import { Global } from '../src/base/Global';
import { Lang } from '../src/base/Lang';
import { Button } from '../src/engine/controls/Button';
import { List } from '../src/engine/controls/List';
import { onError } from '../src/engine/errors';
import { Node } from '../src/engine/Node';
import { aimAt } from '../src/engine/Pointer';
import { type Part, scenes } from '../src/engine/scene';
import { set } from '../src/engine/set';
import { setSource } from '../src/engine/source';
import { stage } from '../src/engine/stage';
import { resetStores } from '../src/engine/store';
import { Input } from '../src/engine/text/Input';
import { Label } from '../src/engine/text/Label';
import { TextNode } from '../src/engine/text/TextNode';
import { textDefaults } from '../src/engine/textDefaults';
import { buildView } from '../src/engine/view';
import { SceneWidget } from '../src/uikit/SceneWidget';
import { languagePack } from '../tools/client/languages';
import { memorySource } from './source';

beforeAll(async () => {
  setSource(memorySource);
  await Promise.all(Object.values(import.meta.glob('../src/**/*.scene.ts')).map((load) => load()));
});
afterAll(resetStores);

/** Of letters that can still be read, and of what can be pressed. */
const [LETTERS, SMALLEST] = [16, 40];

/** What is wrong with a node by itself: code has yet to place and fill what lies around it. */
function faultOf(node: Node): string | undefined {
  if (node instanceof TextNode && Math.round(node.shownSize) < LETTERS) return `"${node.text}" shrinks`;
  if (node instanceof Label && node.isCut) return `"${node.text}" is cut`;
  if (!(node instanceof Button && !node.through) && !(node instanceof Input)) return undefined;
  const { width, height } = node.hitArea ?? node;
  if (Math.min(width, height) < SMALLEST) return `${node.name} is only ${width} by ${height}`;
  const { x, y } = aimAt(node);
  return stage.covers(x, y) ? undefined : `${node.name} lies beside the stage`;
}

function faultsIn(path: string) {
  const faults: string[] = [];
  onError((error) => faults.push(String(error)));
  const look = (node: Node) => {
    if (!node.visible) return;
    const fault = faultOf(node);
    if (fault) faults.push(`${path}: ${fault}`);
    // Widgets have scenes of their own, which are looked at by themselves.
    if (node instanceof SceneWidget) return;
    if (node instanceof List) node.content.add(node.makeRow());
    node.children.forEach(look);
  };
  const view = stage.add(set(new Node(), { width: stage.width, height: stage.height }));
  buildView(scenes.get(path)!.child, view, path);
  look(view);
  view.destroy();
  return faults;
}

test.each(['cn', 'en'])('every scene can be built, read and pressed (%s)', (lang) => {
  Global.GLOBAL_LANG = lang;
  Lang.init(lang === 'cn' ? undefined : languagePack('en'));
  textDefaults.wordLanguage = Lang.isWordLang();
  expect([...scenes.keys()].flatMap(faultsIn)).toEqual([]);
});

test('scenes name only pictures that somebody has drawn', () => {
  const missing: string[] = [];
  const look = (part: Part, path: string) => {
    for (const value of Object.values(part.props)) {
      if (typeof value === 'string' && /\.(png|jpg)$/.test(value) && isGuess(value)) missing.push(`${path}: ${value}`);
    }
    for (const child of part.child) look(child, path);
  };
  for (const [path, file] of scenes) look(file, path);
  expect(missing).toEqual([]);
});
