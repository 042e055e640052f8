export const FOLDER = 'MiniGame/towerDefence';

/** A land by its number. They are large, so each comes with its level. */
export const mapFile = (map: number) => `${FOLDER}/map_${map}.jpg`;

/** An enemy by his kind, in one of two steps. */
export const foeSkin = (kind: number, step: 0 | 1) => `${FOLDER}/dogface_${kind}_${step + 1}.png`;

export const bodyFiles = ({ spineName }: { spineName: string }) =>
  ['sk', 'png'].map((ending) => `res/spine/hero/${spineName}.${ending}`);
