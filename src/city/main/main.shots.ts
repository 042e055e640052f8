import { shots } from '../../uikit/shots';
import { CityScene } from '../cityScene';
import { daylightAt } from '../view/daylight';
import { MainScreen } from './MainScreen';

const arriveAt = (hour: number) => () => {
  MainScreen.instance.open();
  CityScene.cityLayer!.showLight(daylightAt(hour));
};

shots({ arrival: arriveAt(10), arrivalEvening: arriveAt(18.3), arrivalNight: arriveAt(22) });
