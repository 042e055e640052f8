import { disconnected, resized } from '../../base/moments';
import { CityOrder, cityEntered, isCityHeld } from '../../boot/cityEntry';
import { publish } from '../../boot/publish';
import { areOffersHeld } from '../../data/PopupQueue';
import { every, stop } from '../../engine/timers';
import { isAdvanceHeld, isFightHeld } from '../../gamekit/fights/entries';
import { isHallPassed, isLed } from '../../uikit/guided';
import { EventBus, Panel, panel, receive } from '../../uikit/panel';
import { areBuildingsHeld } from '../../uikit/panels/buildings';
import { refused } from '../../uikit/waiting';
import { GuideGiftPanel } from './GuideGiftPanel';
import { GuideManager } from './GuideManager';
import { GuideOverlay } from './GuideOverlay';
import { SpecialHand } from './SpecialHand';

const LOOK = 300;
/** The step that leads from the city into the sky tower. */
const INTO_SKY_TOWER = 332;

publish({ GuideManager });
panel(GuideGiftPanel, { [Panel.GUIDE_GIFT]: (gift) => gift.open() });
receive(GuideManager);
EventBus.on('nextStep', GuideManager, () => GuideManager.onNext());
refused.add(() => GuideManager.onRefused());

// The story comes before the first sight of the city.
isCityHeld.when(() => GuideManager.behavior === 'guideLoading');
areBuildingsHeld.when(() => GuideManager.behavior === 'changeName');
isAdvanceHeld.when(() => GuideManager.isRunning);
areOffersHeld.when(() => GuideManager.isLeading);
isFightHeld.when(() => GuideManager.isLeading && GuideOverlay.instance.inStage());
isLed.when(() => GuideOverlay.instance.inStage());
isHallPassed.when(() => GuideManager.data?.id === INTO_SKY_TOWER);

// Only beginners are led on. It looks by itself where they are, so that no panel has to say so.
cityEntered.add(() => {
  if (SpecialHand.isOver) return;
  every(SpecialHand, 'look', LOOK, () => {
    GuideManager.showSpecialHand();
    if (SpecialHand.isOver) stop(SpecialHand, 'look');
  });
});

// With the panels that stood around it, a lesson has gone.
cityEntered.add(() => GuideManager.onCity(), CityOrder.PANELS);
// The server sends the step again after the next login.
disconnected.add(() => GuideManager.end());
resized.add(() => GuideOverlay.instance.onResize());
