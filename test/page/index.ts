// The game of the tests in a page, where it can be seen. Time passes only when it is told to. Tools ask for everything by
// `studio`; a page with ?shot=NAME shows that and goes on by itself.
import './begin';
import { turn } from '../../practice/frame';
import { draw as drawNumber, seedOf } from '../../practice/frame/random';
import { clock } from '../../src/engine/clock';
import { openStage, runStage } from '../../src/engine/drawing';
import { page } from '../../src/engine/page';
import { surround } from '../../src/engine/surroundings';
import { panelEvents } from '../../src/uikit/BasePanel';
import { faultsOnStage, picturesSeen } from '../faults';
import { type GameOptions, startGame } from '../game';
import { followGuide, isHeard, tap } from '../screen';
import { type Line, line } from '../source.page';
import { until } from '../time';
import { lookAt, panelViews, shotViews, type View, wayView } from '../views';
import { draw, paleTexts } from './contrast';
import { forget, listen, soundsHeard } from './soundLog';

type Game = Awaited<ReturnType<typeof startGame>>;

const views = (async () => {
  const broken: string[] = [];
  const shots = await shotViews((error) => broken.push(String((error as Error)?.stack ?? error)));
  return { shots, panels: await panelViews(), broken };
})();

async function viewNamed(name: string): Promise<View> {
  if (Number(name)) return wayView(Number(name));
  const { shots, panels } = await views;
  const found = [...shots, ...panels].find((view) => view.name.toLowerCase() === name.toLowerCase());
  if (!found) throw new Error(`There is no panel or shot ${name}. Shots: ${shots.map((view) => view.name).join(', ')}`);
  return found;
}

surround(page);
const opened = openStage();
listen();

let game: Game;
const seen = new Set<string>();
panelEvents.on('shown', seen, (panel) => seen.add(panel.constructor.name));

/** A slow line takes its time. What does not come at all is told by whoever wants to press it. */
const arrived = (path: string) => until(path, () => isHeard(path)).catch(() => {});

const tools = {
  /** Names and files of all that can be shown, and what is wrong with those files. */
  async list() {
    const { shots, panels, broken } = await views;
    const plain = ({ name, file }: View) => ({ name, file });
    return { shots: shots.map(plain), panels: panels.map(plain), broken };
  },

  /** A new game, on a fast line if no other is given. */
  async begin(options?: GameOptions, slow?: Line) {
    await opened;
    clock.time = 0;
    const seed = seedOf('game');
    clock.random = () => drawNumber(seed);
    line.now = undefined;
    game = await startGame(options);
    line.now = slow;
    if (slow) turn('connection.late', String(slow.ms));
    forget();
    seen.clear();
  },

  async show(name: string) {
    await lookAt(await viewNamed(name));
    game.check();
  },

  // The same as in tests.
  async press(...paths: string[]) {
    for (const path of paths) {
      await arrived(path);
      await game.press(path);
    }
  },
  async pressAtOnce(...paths: string[]) {
    for (const path of paths) await arrived(path);
    await game.pressAtOnce(...paths);
  },
  /** What the guide shows, or a hand: says with which control. */
  async follow() {
    const name = followGuide();
    await game.step(1000);
    return name;
  },
  drag: (path: string, byX: number, byY: number) => game.drag(path, byX, byY),
  /** Sets a switch of the practice server, or does what it stands for. */
  turn: (name: string, text = '') => turn(name, text),
  give: (goods: Parameters<Game['give']>[0]) => game.give(goods),
  join: (heroId: number, star?: number) => game.join(heroId, star),
  step: (ms?: number) => game.step(ms),
  text: (path?: string) => game.text(path),
  sent: () => game.sent,
  player: () => game.player,

  /** Nothing comes of it before time passes. */
  async tap(path: string) {
    await arrived(path);
    tap(path);
  },
  /** What the screen shows from now on. */
  draw: () => void draw(),
  pictures: () => picturesSeen(),
  faults: () => [...faultsOnStage(), ...paleTexts()],
  /** Panels that the game has shown. */
  panels: () => [...seen],
  sounds: () => soundsHeard(),
};
export type PageTools = typeof tools;

declare global {
  var studio: PageTools;
}
globalThis.studio = tools;

const wanted = new URLSearchParams(location.search).get('shot');
if (wanted) {
  await tools.begin({ url: location.search });
  await tools.show(wanted);
  runStage();
}
