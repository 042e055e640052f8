import { receive } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { TecResetPanel } from './TecResetPanel';
import { UnionDunJiaPanel } from './UnionDunJiaPanel';
import { UnionTecMainPanel } from './UnionTecMainPanel';
import { UnionTecPanel } from './UnionTecPanel';

enterHouse.fill({ btnTechnology: () => UnionTecMainPanel.instance.show() });

receive(UnionTecPanel);
receive(UnionDunJiaPanel);
receive(TecResetPanel);
