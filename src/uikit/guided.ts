import { condition } from '../base/registers';

// What others have to know of the guide, which fills it.

/** Nothing can be pressed but what the guide points at: `isLed.when(() => GuideOverlay.instance.inStage())` */
export const isLed = condition();
/** The building of the towers leads into the highest one at once: `isHallPassed.when(() => Guide.isClimbing)` */
export const isHallPassed = condition();
