import { stage } from '../engine/stage';
import { shots } from '../uikit/shots';
import { CityScene } from './cityScene';
import { daylightAt } from './view/daylight';

/** The city alone, without the main screen. */
const at =
  (scroll: number, hour = 10, ms = 0) =>
  () => {
    CityScene.showMapLayer(true);
    CityScene.cityLayer!.scrollX = scroll;
    CityScene.cityLayer!.showLight(daylightAt(hour));
    for (let passed = 0; passed < ms; passed += 100) stage.tick(100, Date.now());
  };

shots({
  city: at(306),
  cityLeft: at(0),
  cityRight: at(558),
  cityDawn: at(120, 6.3),
  cityEvening: at(306, 18.3),
  cityNight: at(420, 22),
  // Some time later everything has moved on.
  cityLater: at(306, 10, 3000),
});
