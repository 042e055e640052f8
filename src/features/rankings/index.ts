import { BillboardType } from '../../data/billboard';
import { receive, receiver } from '../../uikit/panel';
import { showStageRanking } from '../campaign/page/ZhengZhanPanel';
import { follow } from '../city/main/mainButtons';
import { BillboardMainPanel } from './BillboardMainPanel';

follow.fill({ btnRank: () => BillboardMainPanel.instance.show(BillboardType.ROLE_ZHANLI) });
showStageRanking.fill(() => BillboardMainPanel.instance.show(BillboardType.ROLE_BATTLE));
receive(receiver(() => BillboardMainPanel.instance, 'GC_BILLBOARD_QUERY', 'GC_BILLBOARD_HERO_QUERY', 'GC_JJC_QUERY'));
