import { disconnected, resized } from '../../base/moments';
import { CityOrder, cityEntered, isCityHeld } from '../../boot/cityEntry';
import { publish } from '../../boot/publish';
import { EventBus, receive } from '../../uikit/panel';
import { isAdvanceHeld } from '../campaign';
import { isHandElsewhere } from '../campaign/page/ZhengZhanPanel';
import { areBuildingsHeld } from '../city/buildings';
import { GuideManager } from './GuideManager';
import { GuideOverlay } from './GuideOverlay';

publish({ GuideManager });

receive({
  GC_GUIDE_STEP: ({ steps }) => GuideManager.GC_GUIDE_STEP(steps),
});
EventBus.on('nextStep', GuideManager, () => GuideManager.finish());

// The story comes before the first sight of the city.
isCityHeld.when(() => GuideManager.behavior === 'guideLoading');
areBuildingsHeld.when(() => GuideManager.behavior === 'changeName');
isAdvanceHeld.when(() => GuideManager.isRunning);
isHandElsewhere.when(() => GuideManager.isRunning);

// With the panels that stood around it, a lesson has gone.
cityEntered.add(() => GuideManager.onCity(), CityOrder.PANELS);
// The server sends the step again after the next login.
disconnected.add(() => GuideManager.end());
resized.add(() => GuideOverlay.instance.onResize());
