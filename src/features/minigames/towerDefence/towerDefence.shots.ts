/*
 * Brings the tower defence into named states, each of them an entry handed to shots. Many of them
 * go through fought, which stores a level, opens the page and then drives the siege step by step
 * without waiting for frames. What an entry adds, such as a verdict, a press or an open box, comes
 * after that, once there is a siege to act on.
 */
import { stage } from '../../../engine/stage';
import { storage } from '../../../engine/storage';
import { hold, opened, passed, shots } from '../../../uikit/shots';
import { sensible } from './rules/defendWell';
import { step } from './rules/siege';
import { towerDefenceEmitter } from './TowerDefenceGame';
import { TowerDefencePanel } from './TowerDefencePanel';

/**
 * Numbers are stored as text, under the prefix that the test reads too.
 */
const keep = (fields: Record<string, number>) => {
  for (const [field, value] of Object.entries(fields)) storage.set(`Grid____${field}`, String(value));
};
/**
 * The fields are stored before the page opens, so that it starts at this level. Both guides are
 * set to 1, as they are after the first levels were played.
 */
const begin = (level: number) => {
  keep({ VERSION: 1, CurLevelVal: level, Guide_1: 1, Guide_2: 1 });
  return opened(TowerDefencePanel.instance, (game) => game.show(), 400);
};

/** So many seconds into a level that is played well. */
const fought = (level: number, seconds: number) => async () => {
  await begin(level);
  const { siege } = TowerDefencePanel.instance.game;
  if (!siege) return;
  // A step is a sixtieth of a second, so 30 seconds are 1800 steps. The loop ends sooner if the
  // level does.
  for (let i = 0; i < seconds * 60 && siege.isWon === undefined; i++) {
    // Twice a second, and also before the very first step, so that somebody can stand on the field
    // from the start.
    if (i % 30 === 0) sensible(siege);
    step(siege);
  }
  TowerDefencePanel.instance.game.levelControl!.settle();
  await passed(900);
};
const ended =
  (isWon: boolean, level = 2) =>
  async () => {
    await fought(level, 30)();
    // Written over whatever the fight came to. From here on step does nothing more.
    TowerDefencePanel.instance.game.siege!.isWon = isWon;
    await passed(1800);
  };

shots({
  towerDefenceBegin: () => opened(TowerDefencePanel.instance, (game) => game.show(), 600),
  async towerDefenceCarry() {
    await fought(9, 20)();
    const { levelControl } = TowerDefencePanel.instance.game;
    // The pool comes first in places, so somebody who waits there is taken before anybody on the
    // field.
    const place = levelControl!.siege.places.findIndex((hero) => hero);
    const { x, y } = TowerDefencePanel.instance.ui.box_map.toStage(0, 0);
    const from = levelControl!.placeOf(place);
    // A place is where the feet are, and 30 above it the finger meets the body. There is no
    // release, so the hero stays on the finger.
    stage.pointer.press(x + from.x, y + from.y - 30);
    stage.pointer.move(x + 350, y + 800);
    await passed(300);
  },
  async towerDefenceLesson() {
    await opened(TowerDefencePanel.instance, (game) => game.show(), 300);
    TowerDefencePanel.instance.game.Recruit();
    await passed(1900);
  },
  towerDefence1: fought(1, 30),
  towerDefence6: fought(6, 42),
  towerDefence8: fought(8, 75),
  towerDefence12: fought(12, 110),
  towerDefence20: fought(20, 110),
  towerDefenceWon: ended(true),
  towerDefenceAllWon: ended(true, 20),
  async towerDefenceRecruited() {
    await fought(8, 75)();
    TowerDefencePanel.instance.game.Recruit();
    await passed(300);
    hold();
  },
  towerDefenceLost: ended(false),
  async towerDefenceRules() {
    await begin(3);
    TowerDefencePanel.instance.ui.box_info.visible = true;
  },
  async towerDefenceBonds() {
    await begin(3);
    TowerDefencePanel.instance.ui.box_buff.visible = true;
    await passed(600);
  },
  async towerDefenceHome() {
    await begin(4);
    towerDefenceEmitter.emit('ShowPlayListUIUI');
  },
});
