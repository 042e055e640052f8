import { at, box, cream, head, mark, middle, type Part, piece, progress, story, triumph } from '../../../gamekit/kit';

const TOP = 74;
/** Behind it, the lines about privileges. */
const VIP = 132;

/** What income has brought to the player, whose experience grows with it. Its own part begins at 210 and ends 136 above the end. */
export const gainBoard = <const C extends Part[]>(title: string, height: number, vipTitle: string, ...content: C) =>
  triumph(
    title,
    height,
    head({ name: 'head', x: 34, y: TOP }),
    story({ name: 'txtHang', ...at(164, TOP, 460, 34), fontSize: 24, color: cream }),
    mark({ name: 'txtLv', ...at(164, TOP + 34, 460, 34), valign: 'middle', fontSize: 24, color: '#ffd75d' }),
    progress({ name: 'expBar', ...at(164, TOP + 74, 410, 30), tone: 'jade' }),
    mark({ name: 'txtExp', ...at(164, TOP + 73, 410, 30), ...middle, fontSize: 20 }),
    ...content,
    piece('common/line.png', { x: 130, y: height - VIP, width: 400 }),
    mark({ text: vipTitle, ...at(30, height - VIP + 8, 600, 34), ...middle, fontSize: 22, color: '#ffd75d' }),
    mark({ name: 'txtVip', ...at(30, height - VIP + 42, 600, 30), ...middle, fontSize: 20 }),
    mark({ name: 'txtNextVip', ...at(30, height - VIP + 72, 600, 30), ...middle, fontSize: 20 }),
    box({ name: 'btnGuide', centerX: 0, bottom: -64, width: 360, height: 60 }),
  );
