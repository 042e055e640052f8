import { neighbours } from '../../../practice/people/neighbours';
import { RoleBaseInfo } from '../../net/records';
import { shots } from '../../uikit/shots';
import { HeroInfoDialog } from './HeroInfoDialog';

shots({ playerCard: () => HeroInfoDialog.instance.show(Object.assign(new RoleBaseInfo(), neighbours[2].role)) });
