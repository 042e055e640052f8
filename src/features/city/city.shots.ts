import { PanelStack } from '../../uikit/PanelStack';
import { passed, shots, until } from '../../uikit/shots';
import { CityAmbience } from './CityAmbience';
import { CityScene } from './CityScene';
import { daylightAt } from './view/daylight';

/** The city alone, without the main screen, some time after the player has come. */
const at =
  (scroll: number, hour = 10, ms = 0) =>
  async () => {
    PanelStack.clear();
    CityScene.showMapLayer(true);
    await until(() => CityAmbience.isComplete);
    CityScene.cityLayer!.scrollX = scroll;
    CityScene.cityLayer!.showLight(daylightAt(hour));
    await passed(ms);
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
