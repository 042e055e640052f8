// Everything in the game that can be looked at: what `.shots.ts` files name, and panels that none of them shows.
import { clock } from '../src/engine/clock';
import { loader } from '../src/engine/loader';
import { runningTweens } from '../src/engine/tweens';
import { BasePanel } from '../src/uikit/BasePanel';
import { PanelStack } from '../src/uikit/PanelStack';
import { PanelManager } from '../src/uikit/panels/PanelManager';
import { places } from '../src/uikit/panels/registry';
import { allShots, isHeld, type Show } from '../src/uikit/shots';
import { step, until } from './time';

const shotFiles = import.meta.glob('../src/**/*.shots.ts');
const codeFiles = import.meta.glob(['../src/**/[A-Z]*.ts', '!../src/**/*.{test,bench,scene,shots,art,d}.ts']);

export interface View {
  name: string;
  /** Where it is made, from the project's folder on. */
  file: string;
  show: Show;
}

const LONGEST = 100_000;
/** Some things never come to rest. */
const LONGEST_MOVE = 1000;
const QUIET_FRAMES = 3;
const FRAME = 1000 / 60;

/** They name themselves only once, when their file loads. */
const shotsSeen: View[] = [];

/** Every shot, by the files that name them. One that is broken does not keep the others from being seen. */
export async function shotViews(failed: (error: unknown) => void): Promise<readonly View[]> {
  for (const [file, load] of Object.entries(shotFiles)) {
    const before = new Set(allShots.keys());
    await load().catch(failed);
    for (const [name, show] of allShots) {
      if (!before.has(name)) shotsSeen.push({ name, file: file.replace('../', ''), show });
    }
  }
  return shotsSeen;
}

const isPanelClass = (value: unknown): value is { name: string; instance: BasePanel } =>
  typeof value === 'function' && value.prototype instanceof BasePanel && Object.hasOwn(value, 'instance');

/** The first id of each panel's class. To find them out makes all panels, so that is done once. */
let ids: ReadonlyMap<unknown, number> | undefined;
function idOf(panel: BasePanel) {
  ids ??= new Map(places.names.toReversed().map((id) => [places.get(id)?.()?.constructor, Number(id)]));
  return ids.get(panel.constructor);
}

/** As players come to it, if an id stands for it, and otherwise without a word about what it shall show. */
async function openPanel(panel: BasePanel) {
  const id = idOf(panel);
  if (id) {
    PanelManager.show(id);
    await until(`panel ${id} to open`, () => panel.inStage()).catch(() => panel.open());
  } else panel.open();
  await until(`${panel.constructor.name} to open`, () => panel.inStage());
}

/** Where an id leads, of a panel or of a page among others. */
export function wayView(id: number): View {
  return {
    name: String(id),
    file: '',
    async show() {
      const before = PanelStack.panels.at(-1);
      PanelManager.open(id);
      await until(`the way to ${id} to lead anywhere`, () => PanelStack.panels.at(-1) !== before);
    },
  };
}

/** Every panel. */
export async function panelViews(): Promise<View[]> {
  const modules = await Promise.all(Object.values(codeFiles).map((load) => load() as Promise<object>));
  const files = Object.keys(codeFiles);
  return modules.flatMap((module, i) =>
    Object.values(module)
      .filter(isPanelClass)
      .map((panel) => ({
        name: panel.name,
        file: files[i].replace('../', ''),
        show: () => openPanel(panel.instance),
      })),
  );
}

/** Shows something in a game and lets it come to rest. */
export async function lookAt({ name, show }: Pick<View, 'name' | 'show'>) {
  await during(name, show);
  if (!isHeld()) await rest();
}

/** Lets time pass until something is done. */
export async function during(what: string, run: () => unknown) {
  let isDone = false;
  const work = (async () => run())().finally(() => {
    isDone = true;
  });
  work.catch(() => {});
  await until(what, () => isDone, LONGEST);
  await work;
}

/** Lets time pass until nothing moves any more. */
export async function rest() {
  const end = clock.time + LONGEST_MOVE;
  // A panel that has its files is built a frame later, and only then begins to move.
  for (let quiet = 0; quiet < QUIET_FRAMES; ) {
    await step(FRAME);
    quiet = (!runningTweens() || clock.time > end) && !loader.busy ? quiet + 1 : 0;
  }
}
