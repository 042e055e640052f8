import { turn } from '../../../practice/frame/switches';
import { startGame } from '../../../test/game';
import { BillboardType } from '../../data/billboard';
import { stage } from '../../engine/stage';
import { BillboardMainPanel } from './BillboardMainPanel';

const FRAMES = 1000;
const STEP = 60;

const boards = [
  ['players', BillboardType.ROLE_CHAMPION, 'ranks'],
  ['teams', BillboardType.ROLE_JJC_ZUDUI, 'teams'],
  ['heroes', BillboardType.ROLE_HERO, 'heroes'],
] as const;

/** Faster than any finger, down and up again. */
export async function benchRankings() {
  const game = await startGame();
  turn('rankings.crowd', 'true');
  const figures = [];
  for (const [name, type, view] of boards) {
    const { ui } = await game.open(BillboardMainPanel, (panel) => panel.show(type));
    await game.step(1000);
    const { list } = ui[view];
    const scroll = () => {
      const began = performance.now();
      for (let frame = 0; frame < FRAMES; frame++) {
        const place = (frame * STEP) % (2 * list.endY);
        list.scrollY = Math.min(place, 2 * list.endY - place);
        stage.tick(16, 0);
      }
      return (performance.now() - began) / FRAMES;
    };
    scroll();
    figures.push({
      name: `Scrolling ${list.items.length} ${name} of a board, a frame`,
      value: scroll(),
      limit: 1,
      unit: 'ms',
    });
  }
  return figures;
}
