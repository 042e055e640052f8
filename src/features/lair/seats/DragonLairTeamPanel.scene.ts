import { playerDialog } from '../../../gamekit/dialogs/playerDialog';
import { at, box, button, image, text } from '../../../gamekit/kit';

/** Who holds a seat, and who defends him. */
export const DragonLairTeamPanelScene = playerDialog(
  'dragonlair/DragonLairTeamPanel',
  box(
    { width: 130, height: 60 },
    image({ name: 'imgTILi', ...at(0, 4, 52, 52) }),
    text({ name: 'txtCnt', ...at(58, 0, 72, 60), valign: 'middle', fontSize: 26 }),
  ),
  button({ name: 'btnFight', label: '立即挑战', y: -8 }),
);
