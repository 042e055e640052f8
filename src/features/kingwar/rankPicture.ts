/** The badge of a rank on the ladder, by the number that the server gives it. */
export const rankPicture = (number: number) => (number > 0 ? `jingji/kingWar/duanwei${number}.png` : '');
