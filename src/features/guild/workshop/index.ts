import { Panel, panel } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { UnionWorkshop } from './UnionWorkshop';

const show = (workshop: UnionWorkshop, _args: unknown, id: number) => workshop.show(id);
panel(UnionWorkshop, { [Panel.GUILD_WORKSHOP]: show, [Panel.GUILD_WORKSHOP_LEVEL]: show });
enterHouse.fill({ btnWorkshop: () => UnionWorkshop.instance.show() });
