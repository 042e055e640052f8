/** By the number that guilds choose, from 1 to 5; 0 is none. */
export const flagPicture = (flag: number) => (flag > 0 ? `res/image/com/familyFlag/${flag}.png` : '');
