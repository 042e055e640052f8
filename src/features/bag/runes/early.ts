import { DataFuwen } from '../../../gamekit/cells/GridData';
import { explains } from '../../../gamekit/tips/TipRouter';
import { receive } from '../../../uikit/panel';
import { BagFuwenPanel } from './BagFuwenPanel';
import { FuwenAttrSelect } from './FuwenAttrSelect';
import { FuwenCustomizePanel } from './FuwenCustomizePanel';
import { FuwenSkillSelect } from './FuwenSkillSelect';

receive(FuwenCustomizePanel);
receive(FuwenAttrSelect);
receive(FuwenSkillSelect);

// Those that no hero wears.
explains(
  DataFuwen,
  (rune) => {
    BagFuwenPanel.instance.show(rune);
    return BagFuwenPanel.instance;
  },
  ({ index }) => index > 0,
);
