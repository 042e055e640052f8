export const gamePictures = [1, 2, 3, 4, 5, 6].map((game) => `gamerecommend/game${game}.png`);
export const files = gamePictures;
