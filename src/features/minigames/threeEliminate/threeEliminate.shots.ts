import { opened, passed, shots } from '../../../uikit/shots';
import { nextCard } from './playWell';
import { ThreeEliminateBagPanel } from './ThreeEliminateBagPanel';
import { ThreeEliminateData } from './ThreeEliminateData';
import { ThreeEliminateGamePanel } from './ThreeEliminateGamePanel';
import { ThreeEliminateLoginPanel } from './ThreeEliminateLoginPanel';
import { ThreeEliminateResultPanel } from './ThreeEliminateResultPanel';
import { ThreeEliminateShopPanel } from './ThreeEliminateShopPanel';

const begun = () => opened(ThreeEliminateLoginPanel.instance, (page) => page.show(), 300);
/** One of everything. */
const rich = async () => {
  await begun();
  for (const { ID } of ThreeEliminateData.ItemList) ThreeEliminateData.addItem(ID, ID);
};
const playing = async (level = 0) => {
  await rich();
  ThreeEliminateGamePanel.instance.level = level;
  await opened(ThreeEliminateGamePanel.instance, (game) => game.open(), 1000);
};

shots({
  triplesStart: begun,
  triplesFirst: () => playing(),
  async triplesHeap() {
    await playing(2);
    const game = ThreeEliminateGamePanel.instance;
    for (let i = 0; i < 5; i++) {
      const card = nextCard(game.heap);
      if (card) game.take(card);
      await passed(300);
    }
  },
  async triplesLost() {
    await playing(1);
    await opened(ThreeEliminateResultPanel.instance, (end) => end.open(), 500);
  },
  async triplesShop() {
    await rich();
    await opened(ThreeEliminateShopPanel.instance, (shop) => shop.open(), 300);
  },
  async triplesBag() {
    await rich();
    await opened(ThreeEliminateBagPanel.instance, (bag) => bag.open(), 300);
  },
});
