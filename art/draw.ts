// All that pictures and figures of features are made of.

export { each, type Figures, type Pictures, type Sounds } from './features';
export { drawBust, drawFigure } from './figure';
export * from './glyphs';
export { drawItem, iconOf } from './items';
export * from './kit/shapes';
export { bodyOf } from './looks';
export { heroes } from './people';
export { picture } from './rules/rule';
export * from './scenery/parts';
export { drawPlace, type LightName, type PlaceName } from './scenery/places';
export * from './svg';
export { things } from './things';
