import { type PlaneLevel, PlaneWarConfig } from './PlaneWarConfig';

interface Region {
  name: string;
  levels: readonly PlaneLevel[];
}

const { CONFIG_LIST } = PlaneWarConfig;

/** The levels by the regions that they belong to, in the order in which one comes there. */
export const regions: readonly Region[] = [...new Set(CONFIG_LIST.map(({ mapName }) => mapName))].map((name) => ({
  name,
  levels: CONFIG_LIST.filter(({ mapName }) => mapName === name),
}));
