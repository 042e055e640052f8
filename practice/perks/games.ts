// Other games of a publisher, for the drawer in the city.
import { services } from '../frame/services';

services({
  '/adc/getAdexpInfo': ({ host }) => ({
    adexpList: [
      ...[1, 2, 3, 4, 5, 6].map((game) => ({
        appid: `game${game}`,
        path: 'pages/main',
        cdnurl: `http://${host}/res/image/com/gamerecommend/game${game}.png`,
      })),
      { appid: 'without a picture' },
    ],
  }),
});
