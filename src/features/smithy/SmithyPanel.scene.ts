import { scene, tabbedPlace } from '../../gamekit/kit';

export const SmithyPanelScene = scene('smithy/SmithyPanel', tabbedPlace('铁匠铺', ['合成', '强化', '炼宝', '佩饰']));
