import { neighbours } from '../../../practice/people/neighbours';
import { RoleBaseInfo } from '../../net/records';
import { shots } from '../../uikit/shots';
import { EnemyInfoPanel } from './EnemyInfoPanel';
import { HeroInfoDialog } from './HeroInfoDialog';

const card = (role: Partial<RoleBaseInfo> = {}) =>
  HeroInfoDialog.instance.show(Object.assign(new RoleBaseInfo(), neighbours[2].role, role));

shots({
  playerDialog: () => card(),
  opponentCard: () =>
    EnemyInfoPanel.instance.show(EnemyInfoPanel.QUNYING, Object.assign(new RoleBaseInfo(), neighbours[4].role)),
  /** Nobody knows this player: the card keeps what it was given. */
  playerCardLong: () => card({ uuid: '?', name: `${'Long'.repeat(17)}\n\n\nJohn` }),
});
