// The same for scenes of the game: cells, heads, money and steppers as well.
export * from '../uikit/kit';
export * from './cells/headPart';
export * from './cells/parts';
export * from './cells/thingCard';
export * from './events/dailyGift';
export * from './events/eventGround';
export * from './events/eventShop';
export * from './growth/growth';
export * from './growth/materialSlot';
export * from './growth/triumph';
export * from './heroes/heroParts';
export * from './shop/shopFront';
export * from './widgets/goods';
export * from './widgets/moneyParts';
export * from './widgets/parts';
export * from './widgets/ranking';
export * from './widgets/rewardRows';
