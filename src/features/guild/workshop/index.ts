import { opens, Panel, receive, receiver } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { UnionWorkshop } from './UnionWorkshop';

const open = (_args: unknown, id: number) => UnionWorkshop.instance.show(id);
opens({ [Panel.GUILD_WORKSHOP]: open, [Panel.GUILD_WORKSHOP_LEVEL]: open });
enterHouse.fill({ btnWorkshop: () => UnionWorkshop.instance.show() });

receive(
  receiver(
    () => UnionWorkshop.instance,
    'GC_UNION_MILL_QUERY',
    'GC_UNION_MILL_TASK_GET',
    'GC_UNION_TASK_START',
    'GC_UNION_MILL_TASK_UP',
    'GC_UNION_MILL_SUBMIT',
    'GC_UNION_MILL_DONATE',
  ),
);
