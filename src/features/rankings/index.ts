import { BillboardType } from '../../data/billboard';
import { receive } from '../../uikit/panel';
import { follow } from '../../uikit/panels/mainButtons';
import { Board, showBoard, showStageRanking } from '../../uikit/panels/rankings';
import { BillboardMainPanel } from './BillboardMainPanel';

const board = (type: number) => () => BillboardMainPanel.instance.show(type);

follow.fill({ btnRank: board(BillboardType.ROLE_ZHANLI) });
showStageRanking.fill(board(BillboardType.ROLE_BATTLE));
showBoard.fill({ [Board.PEAK]: board(BillboardType.DIANFENG_NORMAL) });
receive(BillboardMainPanel);
