/** Gives something several properties at once: `set(new Image(), { skin: 'common/dot.png', x: 10 })` */
export const set = <T extends object>(target: T, values: Partial<T>): T => Object.assign(target, values);
