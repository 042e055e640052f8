// Other games of a publisher, for the drawer in the city.
import { services } from '../frame/services';
import { gamePictures } from './games.files';

services({
  '/adc/getAdexpInfo': () => ({
    adexpList: [
      ...gamePictures.map((cdnurl, i) => ({ appid: `game${i + 1}`, path: 'pages/main', cdnurl })),
      { appid: 'without a picture' },
    ],
  }),
});
