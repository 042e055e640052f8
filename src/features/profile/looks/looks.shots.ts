import { opened, passed, shots } from '../../../uikit/shots';
import { ChangeHead } from './ChangeHead';

const ANSWER = 600;
const page = (tab: number) => async () => {
  await opened(ChangeHead.instance, (panel) => panel.open(), ANSWER);
  ChangeHead.instance.ui.tab.selected = tab;
  await passed(ANSWER);
};

shots({ looksHeads: page(0), looksBodies: page(1), looksTitles: page(2), looksFrames: page(3) });
