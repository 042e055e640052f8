/*
 * Brings the pages of the game into fixed states, one for each named shot. A shot walks the way a
 * player would, from the login to the home page and on to its panel, and taps buttons by emitting
 * the event itself. Heroes and chapter are written straight into HangUpGameData beforehand.
 */
import { clock } from '../../../engine/clock';
import type { BasePanel } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { Chapter } from './Chapter';
import { Expedition } from './expedition/Expedition';
import { HangUpFight } from './fights/HangUpFight';
import { Result } from './fights/Result';
import { HangUpGameData } from './HangUpGameData';
import { Bag } from './home/Bag';
import { Home } from './home/Home';
import { Manor } from './home/Manor';
import { Login } from './Login';

const home = async () => {
  await opened(Login.instance, (page) => page.show());
  await opened(Home.instance, (page) => page.open(), 300);
};
/**
 * Takes a function, so that the instance is asked for when the shot runs and not while this module
 * loads.
 */
const page = (one: () => BasePanel) => async () => {
  await home();
  await opened(one(), (panel) => panel.open(), 400);
};
/** Every other hero, some of them twice. */
const rich = () => {
  // Steps of 7 within 100 give 22 different ids: 1001, 1008 and so on to 1099, then 1006. The
  // counts go 1, 2, 3 in turn, so cells with and without a number appear.
  HangUpGameData.run.bagData = Array.from({ length: 22 }, (_, i) => ({
    id: 1001 + ((i * 7) % 100),
    num: 1 + (i % 3),
    isDis: false,
  }));
};
const fight = (chapter: number) => async () => {
  HangUpGameData.Current = chapter;
  await page(() => HangUpFight.instance)();
};
/** Draws, with luck in the last card. */
const draw = async (name: 'oneBtn' | 'tenBtn', cards: 'oneItem' | 'heroBox', open: number) => {
  await home();
  const { ui } = Home.instance;
  ui[name].emit('tap', {} as never);
  await passed(700);
  const chances = [0.1, 0.6, 0.3, 0.75, 0.2, 0.9, 0.5, 0.05, 0.7, 0.97];
  for (let i = 0; i < open; i++) {
    // Luck is swapped for the tap alone and put back before time runs on, so later animations draw
    // their own.
    const { random } = clock;
    // 0.97 falls into the highest grade, five stars. In a draw of ten it is the chance of the last
    // card.
    const chance = cards === 'oneItem' ? 0.97 : chances[i];
    clock.random = () => chance;
    ui[cards][i].emit('tap', {} as never);
    clock.random = random;
    await passed(120);
  }
};

// Each shot goes through home again and needs no other shot to have run.
shots({
  lampStart: () => opened(Login.instance, (login) => login.show(), 500),
  lampHome: home,
  async lampGift() {
    await home();
    Home.instance.ui.libateBtn.emit('tap', {} as never);
  },
  async lampHelp() {
    await home();
    Home.instance.ui.helpBtn.emit('tap', {} as never);
  },
  lampOne: () => draw('oneBtn', 'oneItem', 0),
  lampFifthStar: () => draw('oneBtn', 'oneItem', 1),
  async lampTen() {
    await draw('tenBtn', 'heroBox', 10);
    await passed(3200);
  },
  async lampBag() {
    rich();
    await page(() => Bag.instance)();
  },
  lampBagEmpty: page(() => Bag.instance),
  lampExpeditions: page(() => Expedition.instance),
  async lampParty() {
    rich();
    await page(() => Expedition.instance)();
    Expedition.instance.ui.expeditionList[0].emit('tap', {} as never);
  },
  lampManor: page(() => Manor.instance),
  lampFields: page(() => Chapter.instance),
  lampFirst: fight(1),
  lampPush: fight(6),
  lampField: fight(30),
  lampFieldLate: fight(47),
  async lampResult() {
    await fight(9)();
    await opened(Result.instance, (result) => result.show(2, 140), 1600);
  },
});
