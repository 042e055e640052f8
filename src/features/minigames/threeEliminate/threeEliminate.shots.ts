/*
 * Brings the pages of the game into the state that each named shot wants. The helpers build on one
 * another: `begun` shows the first page, `rich` adds items to that, and `playing` opens the game
 * on the wanted board. From there `pickUntil` plays on by itself with `nextCard`.
 */
import { hold, opened, passed, shots } from '../../../uikit/shots';
import type { Heap } from './heap';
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
/** Takes cards until the heap, and how many were in the bar before, are as wanted. */
const pickUntil = async (isEnough: (heap: Heap, before: number) => boolean) => {
  // The heap is taken hold of once, so the condition is still asked of the emptied board when the
  // game has put the next one in its place.
  const { heap } = ThreeEliminateGamePanel.instance;
  // With -1 for a start, "fewer in the bar than before" can't hold until a card has been taken: no
  // bar is shorter than that.
  for (let before = -1; !isEnough(heap, before); ) {
    before = heap.bar.length;
    const card = nextCard(heap);
    if (card) ThreeEliminateGamePanel.instance.take(card);
    await passed(260);
  }
};

shots({
  triplesStart: begun,
  triplesFirst: () => playing(),
  async triplesHeap() {
    await playing(2);
    await pickUntil(({ bar }) => bar.length > 1);
  },
  async triplesMeet() {
    await playing(2);
    await pickUntil(({ bar }, before) => bar.length < before);
    hold();
  },
  async triplesCleared() {
    await playing();
    await pickUntil(({ cards }) => !cards.length);
    hold();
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
