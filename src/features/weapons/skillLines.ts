import type { ScrollPanel } from '../../engine/controls/ScrollPanel';
import { box, scrollPanel } from '../../engine/parts';
import { type Props, several } from '../../engine/scene';
import { note, text } from '../../gamekit/kit';

const WIDTH = 600;

const line = () =>
  box(
    { width: WIDTH, height: 60 },
    text({ name: 'txtName', width: WIDTH, height: 30, color: '#a35610' }),
    note({ name: 'txtDesc', y: 28, width: WIDTH, wrap: true, fontSize: 20 }),
  );

/** Up to three skills in words, one below the other, 600 wide. `showSkillLines` fills it. */
export const skillLines = <const N extends string>(name: N, props: Props<ScrollPanel>) =>
  scrollPanel(
    { width: WIDTH, pullsWhenFits: false, ...props, name } as Props<ScrollPanel> & { name: N },
    box({ name: 'skills', width: WIDTH }, several('lines', 3, line)),
  );
