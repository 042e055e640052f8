import { end } from '../../engine/owner';
import { stage } from '../../engine/stage';
import { every } from '../../engine/timers';
import { shots } from '../../uikit/shots';
import { CityAmbience } from './CityAmbience';
import { CityScene } from './CityScene';
import { daylightAt } from './view/daylight';

const everybodyIsThere = () =>
  new Promise<void>((resolve) => {
    const owner = {};
    every(owner, 'look', 100, () => {
      if (!CityAmbience.isComplete) return;
      end(owner);
      resolve();
    });
  });

/** The city alone, without the main screen, some time after the player has come. */
const at =
  (scroll: number, hour = 10, ms = 0) =>
  async () => {
    CityScene.showMapLayer(true);
    CityAmbience.checkRoleEffect();
    await everybodyIsThere();
    CityScene.cityLayer!.scrollX = scroll;
    CityScene.cityLayer!.showLight(daylightAt(hour));
    for (let passed = 0; passed < ms; passed += 100) stage.tick(100, Date.now());
  };

shots({
  city: at(306),
  cityLater: at(306, 10, 3000),
  cityLeft: at(0),
  cityRight: at(558),
  cityDawn: at(120, 6.3),
  cityEvening: at(306, 18.3),
  cityNight: at(420, 22),
});
