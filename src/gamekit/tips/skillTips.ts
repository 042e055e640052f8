import { lack, type Part, story, text, tip } from '../../uikit/kit';

export const skillTip = <const C extends object>(cell: Part<C>) =>
  tip(
    540,
    270,
    cell,
    text({ name: 'txtName', x: 146, y: 70, width: 350, height: 36, fontSize: 28 }),
    text({ name: 'txtJiesuo', x: 146, y: 92, width: 350, height: 30, color: lack }),
    story({ name: 'txtDesc', x: 40, y: 148, width: 460 }),
  );
