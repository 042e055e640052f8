import { shots } from '../uikit/shots';
import { CityScene } from './cityScene';
import { daylightAt } from './view/daylight';

const at = (scroll: number, hour: number) => () => {
  const city = CityScene.cityLayer!;
  city.scrollX = scroll;
  city.showLight(daylightAt(hour));
};

shots({
  city: at(306, 10),
  cityLeft: at(0, 10),
  cityRight: at(558, 10),
  cityDawn: at(120, 6.3),
  cityEvening: at(306, 18.3),
  cityNight: at(420, 22),
});
