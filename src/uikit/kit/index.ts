// All that scenes are made of. Only scenes import from here: panels would load all of it.

export * from '../../engine/parts';
export * from '../../engine/scene';
export * from './buttons';
export * from './choices';
export * from './colours';
export * from './entries';
export * from './filters';
export * from './frames';
export * from './lines';
export * from './living';
export * from './plates';
export * from './ranking';
export * from './rewards';
export * from './room';
export * from './sizes';
export * from './strips';
export * from './texts';
