export const gamePictures = [1, 2, 3, 4, 5, 6].map((game) => `res/image/com/gamerecommend/game${game}.png`);
export const files = gamePictures;
