// Pictures that go by numbers: `ui.icon.skin = itemPicture(item.icon)`.

export const itemPicture = (icon: number) => `equipment/${icon}.png`;
export const headPicture = (body: number) => `head/${body}.png`;
/** By the number that guilds choose, from 1 to 5; 0 is none. */
export const flagPicture = (flag: number) => (flag > 0 ? `familyFlag/${flag}.png` : '');
export const attributePicture = (key: number) => `ui/attrs/${key}.png`;

/** The field of a battle, by its map. */
export const battlePicture = (mapId: number | string) => `res/map/${mapId}/bg.jpg`;
