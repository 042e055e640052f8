// All that pictures and figures of features are made of.
export { each, type Figures, type Pictures, type Sounds } from './features';
export { drawBust, drawFigure } from './figure';
export * from './glyphs';
export { drawItem, iconOf } from './items';
export { piece } from './kit';
export { campBadge, cellGround, drawMark, rarityOf } from './kit/marks';
export * from './kit/shapes';
export { bodyOf } from './looks';
export { heroes } from './people';
export { picture } from './rules/rule';
export { drawSunrise, logo } from './scenery/key';
export * from './scenery/parts';
export { drawPlace, type LightName, type PlaceName } from './scenery/places';
export { drawBuff, drawSkill, stateNames } from './skills';
export { type IconName, icons } from './skins';
export * from './svg';
export { type ThingName, things } from './things';
export * from './words';
