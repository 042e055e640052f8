import { BillboardType } from '../../data/billboard';
import { opened, shots } from '../../uikit/shots';
import { BillboardMainPanel } from './BillboardMainPanel';

const board =
  (type: number, camp = 0) =>
  () =>
    opened(BillboardMainPanel.instance, (panel) => panel.show(type, camp));

shots({
  rankingPower: board(BillboardType.ROLE_ZHANLI),
  rankingHeroes: board(BillboardType.ROLE_HERO, 2),
  rankingCampaign: board(BillboardType.ROLE_BATTLE),
  rankingTower: board(BillboardType.ROLE_PATA, 3),
  rankingGuilds: board(BillboardType.ROLE_UNION),
  rankingPrison: board(BillboardType.ROLE_DILAO),
  rankingTrial: board(BillboardType.ROLE_CHAMPION),
  rankingTeams: board(BillboardType.ROLE_JJC_ZUDUI),
  rankingPeak: board(BillboardType.DIANFENG_NORMAL),
});
