/*
 * Sets up scenes of both worlds for pictures: the chapters, a run under way, a win and a defeat.
 * Each opens the page, changes the live run where needed and lets some time pass.
 */
import { opened, passed, shots } from '../../../uikit/shots';
import { Parkour2Main, ParkourMain, type ParkourPage } from './ParkourMain';
import { FIND, LANES, MONSTER } from './run';

const chapters = (page: () => ParkourPage) => () => opened(page(), (game) => game.show(), 400);
/**
 * Starts chapter 2 directly, which works because play does not check the lock, and returns the run
 * that the fight is using.
 */
const set = async (page: ParkourPage) => {
  await opened(page, (game) => game.show(), 200);
  page.play(2);
  await passed(200);
  return page.fight.run;
};

/** With a bow that has become a good one. */
const running = (page: () => ParkourPage) => async () => {
  const run = await set(page());
  Object.assign(run.power, { curBulletAttack: 3, curBulletSpeed: 5, curBulletHeight: 300, curBulletWidth: 2 });
  const [left, right] = LANES;
  // Subtracting 80 centres a monster 160 wide on its lane.
  run.monsters = [
    { ...MONSTER, x: left - 80, y: 260, hp: 48, look: 0, order: 0 },
    { ...MONSTER, x: right - 80, y: -60, hp: 17, look: 1, order: 1 },
  ];
  run.finds = [
    { ...FIND, x: right - 65, y: 330, kind: 3, isTaken: false, order: 2 },
    { ...FIND, x: left - 65, y: 720, kind: 0, isTaken: false, order: 3 },
  ];
  // The orders 0 to 3 are taken above, so the next piece gets 4.
  run.pieces = 4;
  await passed(700);
};
const ended = (page: () => ParkourPage, isWon: boolean) => async () => {
  const run = await set(page());
  // The finish is put near the hero, so that the end comes within the wait below.
  if (isWon) run.finish = { ...run.hero, y: 900 };
  else run.monsters.push({ ...MONSTER, x: LANES[0] - 80, y: 850, hp: 7, look: 1, order: run.pieces++ });
  await passed(1500);
};

shots({
  async parkourBegin() {
    await opened(ParkourMain.instance, (game) => game.show(), 200);
    ParkourMain.instance.play(0);
    await passed(900);
  },
  parkourChapters: chapters(() => ParkourMain.instance),
  parkourRun: running(() => ParkourMain.instance),
  parkourWon: ended(() => ParkourMain.instance, true),
  parkourLost: ended(() => ParkourMain.instance, false),
  parkour2Chapters: chapters(() => Parkour2Main.instance),
  parkour2Run: running(() => Parkour2Main.instance),
  parkour2Won: ended(() => Parkour2Main.instance, true),
  parkour2Lost: ended(() => Parkour2Main.instance, false),
});
