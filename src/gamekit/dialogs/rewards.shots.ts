import { shots } from '../../uikit/shots';
import { ItemBag } from '../bags/ItemBag';
import { RewardCommonPanel } from './RewardCommonPanel';
import { RewardCommonYanhuaPanel } from './RewardCommonYanhuaPanel';
import { RewardPanel } from './RewardPanel';

const some = (count: number, from = 0) => ItemBag.getDatasByBagMainIndex(1).slice(from, from + count);

shots({
  oneReward: () => RewardCommonPanel.instance.show(some(1)),
  rewards: () => RewardCommonPanel.instance.show(some(8), undefined, '1-3星武将自动分解'),
  manyRewards: () => RewardCommonPanel.instance.show([...some(60), ...some(60)]),
  fireworks: () =>
    RewardCommonYanhuaPanel.instance.show(some(4, 20), false, '恭喜<span color="#ffbb5a">赵子龙</span>登顶群雄榜！'),
  preview: () => RewardPanel.instance.show(some(3)),
  longPreview: () => RewardPanel.instance.show(some(24), undefined, '随机获得其中一种'),
});
