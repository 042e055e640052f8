import { FormationBonus } from '../../../gamekit/fights/FormationBonus';
import { CampAttrInfo, CampCountBonusInfo, set } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { BattleRestrainDialog } from './BattleRestrainDialog';
import { openFormation } from './openFormation';
import { ZhenFaPanel } from './ZhenFaPanel';

const attrs = (value: number) => [
  { key: 203, value },
  { key: 201, value: value * 0.75 },
];

shots({
  formation: () =>
    opened(ZhenFaPanel.instance, () => {
      FormationBonus.camparr = [1, 1, 1, 2, 2, 6];
      FormationBonus.basicsAttr = [1, 2, 3, 4, 5, 6].map((num) =>
        set(new CampCountBonusInfo(), { num, attrs: attrs(num * 400) }),
      );
      FormationBonus.expandAttr = [1, 2, 3, 4, 5, 6].map((camp) =>
        set(new CampAttrInfo(), { camp, attrs: attrs(100 + camp * 20) }),
      );
      openFormation(0);
    }),
  restraint: () => opened(BattleRestrainDialog.instance, (dialog) => dialog.open()),
});
