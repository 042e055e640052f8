import { opened, shots } from '../../../uikit/shots';
import { ChangeHead, Page } from './ChangeHead';

const ANSWER = 600;
const page = (one: Page) => () => opened(ChangeHead.instance, (panel) => panel.show(one), ANSWER);

shots({
  looksHeads: page(Page.HEADS),
  looksBodies: page(Page.BODIES),
  looksTitles: page(Page.TITLES),
  looksFrames: page(Page.FRAMES),
});
