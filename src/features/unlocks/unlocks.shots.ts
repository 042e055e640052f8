import { shots } from '../../uikit/shots';
import { PlayRecommendDialog } from './PlayRecommendDialog';
import { SystemOpenPanel } from './SystemOpenPanel';

shots({
  locked: () => PlayRecommendDialog.instance.Show(312),
  opened: () => SystemOpenPanel.instance.show(4, '步步登高，每过一层都有厚礼。'),
});
