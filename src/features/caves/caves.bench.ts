import { startGame } from '../../../test/game';
import { until } from '../../../test/time';
import { stage } from '../../engine/stage';
import { Msg } from '../../net/Msg';
import { CaveMap } from './scene/CaveMap';
import { CavePanel } from './scene/CavePanel';

const SEARCHES = 200;
const FRAME = 16;

/** The largest map: a way across it, and a tap where no way leads. */
export async function benchCaves() {
  const game = await startGame({ player: { lv: 60 } });
  Msg.CG_CAVE_COPY_ENTER(1);
  const { instance: map } = CaveMap;
  await until('the map', () => CavePanel.instance.inStage() && map.isBuilt);
  await game.step(3000);
  const hero = map.hero!;
  const [col, row] = [hero.col, hero.row];

  const search = (toCol: number, toRow: number) => {
    const run = () => {
      const began = performance.now();
      for (let i = 0; i < SEARCHES; i++) map.grid.find(col, row, toCol, toRow);
      return (performance.now() - began) / SEARCHES;
    };
    run();
    return run();
  };

  let frames = 0;
  const walk = () => {
    let time = 0;
    for (const [toCol, toRow] of [
      [col + 5, row + 5],
      [col, row],
    ]) {
      hero.route = map.grid.find(hero.col, hero.row, toCol, toRow) ?? [];
      const began = performance.now();
      for (; hero.isWalking; frames++) stage.tick(FRAME, 0);
      time += performance.now() - began;
    }
    return time;
  };
  walk();
  frames = 0;
  const walked = walk();
  return [
    { name: 'A frame of a walk through a cave', value: walked / frames, limit: 1, unit: 'ms' },
    { name: 'A tap in a cave where no way leads', value: search(0, 0), limit: 2, unit: 'ms' },
  ];
}
