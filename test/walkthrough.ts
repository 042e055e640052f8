// A game from the login to the end of a fight, to learn which files it takes: most of them are named by the server.
import { turn } from '../practice/frame';
import { listSwitches } from '../practice/frame/switches';
import { set } from '../src/engine/set';
import { sounds } from '../src/engine/sound';
import { stage } from '../src/engine/stage';
import { CityScene } from '../src/features/city/CityScene';
import { daylightAt } from '../src/features/city/view/daylight';
import { ItemBag } from '../src/gamekit/bags/ItemBag';
import { RuneBag } from '../src/gamekit/bags/RuneBag';
import { Grid } from '../src/gamekit/cells/Grid';
import { TipRouter } from '../src/gamekit/tips/TipRouter';
import { PanelStack } from '../src/uikit/PanelStack';
import { startGame } from './game';
import { memorySource } from './source';

const CITY = 60_000;
const DRAW = 30_000;
const FIGHT = 180_000;

/** Every file that the client asks for on the way. */
export async function filesOnTheWay(): Promise<Set<string>> {
  const asked = new Set<string>();
  const { bytes, picture } = memorySource;
  memorySource.bytes = (url) => bytes(asked.add(url) && url);
  memorySource.picture = (url) => picture(asked.add(url) && url);

  const game = await startGame();
  await game.step(CITY);
  for (let hour = 0; hour < 24; hour++) {
    CityScene.cityLayer?.showLight(daylightAt(hour));
    await game.step();
  }
  await game.press('btnBag');
  const cell = stage.add(new Grid());
  for (const thing of [...ItemBag.datas.values(), ...RuneBag.datas.values()]) {
    cell.setData(thing);
    TipRouter.show(thing);
    await game.step(100);
    PanelStack.clear();
  }
  cell.destroy();

  turn('draws.heroes', '');
  await game.step(DRAW);
  const fights = listSwitches().flatMap((one) => ('choices' in one && one.name === 'fight.kind' && one.choices) || []);
  for (const kind of fights) {
    turn('fight.kind', String(kind));
    turn('fight.start', '');
    await game.step(FIGHT);
  }
  for (const { url } of sounds.played) asked.add(url);
  set(memorySource, { bytes, picture });
  return asked;
}
