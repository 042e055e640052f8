import { button } from '../../../../gamekit/kit';
import { orderScene } from '../../orderScene';
import { memberLine } from '../memberLine';

export const JJTeamChangePanelScene = orderScene(
  'jingji/team/JJTeamChangePanel',
  '调整队伍',
  memberLine,
  (y, width) => [button({ name: 'btnComfire', label: '确认', x: width / 2 - 100, y })],
);
