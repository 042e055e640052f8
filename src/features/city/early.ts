import { disconnected, ResizeOrder, resized } from '../../base/moments';
import { CityOrder, cityEntered } from '../../boot/cityEntry';
import { cityFiles } from '../../boot/fileLists';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { EventBus, receive } from '../../uikit/panel';
import { CityScene } from './CityScene';
import { cityPictures, lightPictures } from './view/CityLayer';

cityFiles.add(() => [...cityPictures, ...lightPictures(CityScene.daylight)]);
resized.add(() => CityScene.onResize(), ResizeOrder.SCENES);
disconnected.add(() => SceneSwitcher.onDisconnect());

cityEntered.add(() => CityScene.enterCity(), CityOrder.CITY);
cityEntered.add(() => SceneSwitcher.enterCity(), CityOrder.PANELS);

EventBus.on('refresh_red', CityScene, () => CityScene.refreshRed());
receive({
  GC_ZZ_HUMAN_INFO({ isNight }) {
    CityScene.dayNight = isNight;
  },
  GC_KFEXTACT_STATE_QUERY: () => CityScene.refreshIconSai(),
});
