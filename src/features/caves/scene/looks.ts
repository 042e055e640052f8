interface CaveLook {
  title: string;
  /** What falls or drifts there: an effect that fills the view. */
  weather?: string;
}

const looks: Readonly<Record<number, CaveLook>> = {
  1001: { title: '大破黄巾', weather: 'cave/leaves' },
  1002: { title: '温酒斩华雄', weather: 'cave/snow' },
  1003: { title: '三英战吕布', weather: 'cave/embers' },
  1004: { title: '白马末路' },
  1005: { title: '徐州之围' },
  1006: { title: '霸王镇江东' },
  1007: { title: '胡笳之弦' },
};

/** One that nobody knows is called as the server says. */
export const lookOf = (mapId: number, name: string): CaveLook => looks[mapId] ?? { title: name };

const RIVERSIDE = 1006;
/** What lies around the map. */
export const getBgUrl = (mapId: number) => `res/cave/bg/${mapId === RIVERSIDE ? 2 : 1}.jpg`;
/** The light in which it lies. */
export const shadeOf = (mapId: number) => `caves/shade${mapId}.png`;
