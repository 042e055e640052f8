import { condition } from '../../base/registers';
import { type CombatFinishInfo, type CombatPosInfo, entry, type ItemInfo } from '../../uikit/panel';

// Before a fight

/** The player wants another beast for this kind of fight. */
export const choosePet = entry<[combatType: number]>();
/** The lords' teams shall fight in another order. */
export const orderTeams = entry<[combatType: number, para: string]>();
/** Somebody else shows the line-ups that come now. */
export const isLineupTaken = condition<[lineup: CombatPosInfo]>();

// While it goes on

/** The bonuses of a line-up: 0 the player's, 1 the opponent's. */
export const showFormation = entry<[side: 0 | 1]>();
/** Which camp is strong against which. */
export const showRestraint = entry();
/** The guide wants the player to see the whole fight: `isFightHeld.when(() => Guide.isRunning)` */
export const isFightHeld = condition();
/** The beast only watches: `isBeastIdle.when(() => Trial.panel > 0)` */
export const isBeastIdle = condition();

// After it

/**
 * Some features tell the result of a fight, or a part of it, in a message of their own. It may come before the result or
 * after it, and counts more.
 */
export const tellResult = entry((_type: number, _told: Partial<CombatFinishInfo>) => {});
/** The fight that ends next, or has just ended, brings boxes, of which the player opens one. */
export const bringBoxes = entry((_items: readonly ItemInfo[]) => {});
/** Leads a beaten player to where his equipment gets better. */
export const improveGear = entry();
/** A won stage leads back to the city, not on to the next one: `isAdvanceHeld.when(() => Guide.isRunning)` */
export const isAdvanceHeld = condition();
