import { playerOf } from '../../../practice/frame';
import { ordinary, putRune } from '../../../practice/runes/bag';
import { startGame } from '../../../test/game';
import { listFigures } from '../../../test/listFigures';
import { RuneBag } from '../../gamekit/bags/RuneBag';
import { BagPanel } from '../bag/page/BagPanel';

const RUNES = 800;
const ROW = 130;

export async function benchRunes() {
  const game = await startGame();
  const player = playerOf('test');
  for (let i = RuneBag.datas.size; i < RUNES; i++) putRune(player, { id: ordinary[i % ordinary.length].id });
  const bag = await game.open(BagPanel, (one) => one.show(BagPanel.MAIN_TYPE_5));
  await game.step(2000);
  return listFigures(`a bag of ${RUNES} runes`, bag.ui.scroll, ROW, () => bag.refresh());
}
