// A new player's first minutes, with a network that fails as it is told to.
import { pictureSize } from '../art';
import { turn } from '../practice/frame';
import { playerOf } from '../practice/frame/server';
import { stay } from '../practice/tasks/online';
import { Global } from '../src/base/Global';
import { first } from '../src/boot/entry';
import { LoadingScreen } from '../src/boot/LoadingScreen';
import { LogSwitch } from '../src/boot/LogSwitch';
import { readQuery } from '../src/boot/pageQuery';
import { clock } from '../src/engine/clock';
import { onError } from '../src/engine/errors';
import { http } from '../src/engine/http';
import { Image } from '../src/engine/Image';
import type { Node } from '../src/engine/Node';
import { pictureAt } from '../src/engine/pictures';
import { scenes } from '../src/engine/scene';
import { skinPath } from '../src/engine/skinPath';
import { NoSuchFile, setSource, Unreachable } from '../src/engine/source';
import { stage } from '../src/engine/stage';
import { TextNode } from '../src/engine/text/TextNode';
import { BagPanel } from '../src/features/bag/page/BagPanel';
import { BattleEndPanel } from '../src/features/lineup/result/BattleEndPanel';
import { Msg } from '../src/net/Msg';
import { bakedPaths } from '../tools/client/bakedPaths';
import { inMemory } from './connection';
import { prepareGame } from './game';
import { isHeard, tap, textsIn } from './screen';
import { fileAt, memorySource } from './source';
import { outside, step, until } from './time';

export const FAILING = 30_000;
/** Until everything has been asked for again. */
export const RECOVERY = 25_000;
export const LONGEST = 300_000;

/** What goes wrong when somebody asks for a file, a list or a connection, and when that is over. */
interface Trouble {
  fault(url: string): Error | undefined;
  end: number;
}

export const none: Trouble = { fault: () => undefined, end: 0 };

/** Each of these files fails for a while when it is first asked for: the network is away, or the server has a fault. */
export function without(files: readonly string[]): Trouble {
  const ends = new Map<string, number>();
  return {
    fault(url) {
      if (!files.includes(url)) return undefined;
      if (!ends.has(url)) ends.set(url, clock.time + FAILING);
      if (clock.time > ends.get(url)!) return undefined;
      return files.indexOf(url) % 2 ? new Unreachable(url) : new Error(`502 ${url}`);
    },
    get end() {
      return Math.max(0, ...ends.values());
    },
  };
}

const built = await bakedPaths(scenes);

/** Files as from the server of the built client: pictures on sheets are nowhere else. */
function serve({ fault }: Trouble) {
  const asked = new Set<string>();
  const ask = (url: string) => {
    const path = url.replace(/\?.*/, '');
    asked.add(path);
    const error = fault(path);
    if (error) throw error;
    return path;
  };
  setSource({
    async bytes(url) {
      const path = ask(url);
      if (!path.endsWith('.atlas')) return memorySource.bytes(url);
      return outside(fileAt(path));
    },
    async picture(url) {
      const path = ask(url);
      if (!built.has(path)) throw new NoSuchFile(path);
      return pictureSize(path) ?? { width: 2048, height: 2048 };
    },
    async font(url) {
      ask(url);
    },
  });
  const { transport } = http;
  http.transport = async (request, signal) => {
    const error = fault(request.url);
    if (error) throw error;
    return transport(request, signal);
  };
  Msg.transport = (url, events) => {
    const isRefused = !!fault(url);
    const socket = inMemory(url, isRefused ? { ...events, open: () => socket.close() } : events);
    return socket;
  };
  return asked;
}

/** They come and go with time and news, like the words under a reward that can be taken later. */
const passing = ['common/dot.png', 'common/gleam.png'];
const CLOCK = 'txtTime';
/** Whoever comes later hears something else. */
const TALK = /^\[World\]/;

/** What the player sees, but for what passes, and numbers. */
function seen(node: Node): string[] {
  if (!node.visible || (node instanceof Image && passing.includes(node.skin))) return [];
  const own = [];
  if (node instanceof Image && node.skin) {
    const { ready } = pictureAt(skinPath(node.skin));
    own.push(`${node.skin}${ready ? '' : ' is missing'}`);
  }
  if (node instanceof TextNode && node.name !== CLOCK && !TALK.test(node.text))
    own.push(node.text.replace(/\d+/g, '0'));
  return [...own, ...node.children.flatMap(seen)];
}
export const isMissing = (one: string) => one.endsWith(' is missing');
export const screen = () =>
  [Global.mapLayer, Global.uiBottomLayer, Global.uiLayer, Global.topuiLayer, Global.dialogLayer].flatMap(seen).sort();

const isOpen = () => !LoadingScreen.instance.inStage();
export const isInCity = () => Global.isFirst && isOpen() && isHeard('btnBag');

/** Presses as often as it takes. */
export async function press(isThere: () => boolean, ...controls: string[]) {
  for (const longest = clock.time + LONGEST; !isThere(); await step(500)) {
    if (clock.time > longest) throw new Error(`${controls} leads nowhere from\n${textsIn(stage).join('\n')}`);
    const way = controls.find(isHeard);
    if (way) tap(way);
  }
}

/** What a new player does first, with what is there when it is done. */
export const steps = {
  async login() {
    first();
    await until('the login', () => isHeard('btnEnter'), LONGEST);
  },
  city: () => press(isInCity, 'btnEnter'),
  bag: () => press(() => BagPanel.instance.inStage(), 'btnBag'),
  async result() {
    await press(isInCity, 'btnClose');
    turn('fight.start', '');
    await until('the result', () => BattleEndPanel.instance.inStage(), LONGEST);
  },
  home: () => press(isInCity, 'btnOK'),
};

/** Screens are compared: all are seen at the same time of day. */
const NOON = new Date(2024, 0, 2, 12).getTime();

export function begin(trouble: Trouble) {
  prepareGame({ account: '45-test', now: NOON });
  // Nothing more comes of staying: its countdown would end sooner on some ways than on others.
  stay(playerOf('45-test')).since = 0;
  onError(() => {});
  LogSwitch.openLog(false);
  turn('login.consent', '0');
  readQuery(`?host=${encodeURIComponent('http://practice')}&platform=tornveil&account=test&lang=en`);
  return serve(trouble);
}

/** All screens of the first minutes, each as it is once nothing fails any more. */
export async function play(trouble: Trouble) {
  const asked = begin(trouble);
  const screens: Record<string, string[]> = {};
  for (const [name, go] of Object.entries(steps)) {
    await go();
    do await step(1000);
    while (trouble.end && clock.time < trouble.end + RECOVERY);
    // No two fights end alike.
    screens[name] = name === 'result' ? screen().filter(isMissing) : screen();
  }
  return { asked: [...asked], screens };
}
