// The last word: whatever is asked for gets something that fits the words of its name.
import { controls } from '../kit/controls';
import { frames } from '../kit/frames';
import { marks } from '../kit/marks';
import { circle } from '../kit/shapes';
import { at, glow } from '../svg';
import { type Rule, rule } from './rule';
import { anyThing, entry } from './signs';

type Size = { width: number; height: number };
const full =
  (draw: (w: number, h: number) => string) =>
  ({ width, height }: Size) =>
    draw(width, height);

const toneOf = (name: string) =>
  /yellow|huang|gold/i.test(name)
    ? 'gold'
    : /blue|lan/i.test(name)
      ? 'blue'
      : /green|lv|jade/i.test(name)
        ? 'jade'
        : /purple|zi$/i.test(name)
          ? 'purple'
          : /gr[ea]y|hui/i.test(name)
            ? 'grey'
            : /red|hong/i.test(name)
              ? 'red'
              : undefined;

export const general: readonly Rule[] = [
  // Buttons with a sign of their own.
  rule(/btn_?(?:close|guanbi)\w*$|btnClose$/i, [64, 64], full(controls['common/btn_close.png'])),
  rule(/btn_?(?:fanhui|back|return)\w*$/i, [84, 72], full(controls['common/btn_back.png'])),
  rule(/btn_?(?:wenhao|help|guize)\w*$/i, [60, 60], full(controls['common/btn_help.png'])),
  rule(/btn_?gantanhao\w*$/i, [60, 60], full(controls['common/btn_info.png'])),
  rule(/btn_?(?:shanchu|delete)\w*$/i, [60, 60], full(controls['common/btn_delete.png'])),
  rule(/btn_?(?:chakan|sousuo|search)\w*$/i, [60, 60], full(controls['common/btn_search.png'])),
  rule(/btn_?(?:qiehuan|paixu|huan)\w*$/i, [60, 60], full(controls['common/btn_swap.png'])),
  rule(/btn_?(?:shuaxin|chongzhi|restart)\w*$|form_restart/i, [60, 60], full(controls['common/btn_refresh.png'])),
  rule(/btn_?(?:jia|plus|add)\w*$/i, [60, 60], full(controls['common/btn_plus.png'])),
  rule(/btn_?(?:jian|minus)\w*$/i, [60, 60], full(controls['common/btn_minus.png'])),
  rule(/btn_?(?:zuo|left)\w*$/i, [60, 76], full(controls['common/btn_left.png'])),
  rule(/btn_?(?:you|right)\w*$/i, [60, 76], full(controls['common/btn_right.png'])),
  rule(/btn_?(?:play|bofang|luxiang)\w*$|luzhi\d*$/i, [60, 60], full(controls['common/btn_play.png'])),
  rule(/(?:tab|yeqian|btnTab)\w*?(?:on|_?down|xuanzhong|1)$/i, [150, 62], full(controls['common/tab_on.png'])),
  rule(/tab|yeqian|btnTab/i, [150, 62], full(controls['common/tab.png'])),
  rule(/btn|button|anniu/i, [153, 60], ({ width, height }, _, { name }) =>
    controls[`common/btn_${toneOf(name) ?? (name.endsWith('4') || name.endsWith('2') ? 'gold' : 'red')}.png`](
      width,
      height,
    ),
  ),
  rule(/blank|touming|kong$/i, [4, 4], full(frames['common/blank.png'])),
  rule(/jiantou_?shang|arrow_?up|shangs/i, [28, 32], full(marks['common/arrow_up.png'])),
  rule(/jiantou_?xia|arrow_?down|xiajiang/i, [28, 32], full(marks['common/arrow_down.png'])),
  rule(/jiantou|arrow/i, [44, 36], full(marks['common/arrow_right.png'])),
  rule(
    /sanjiao/i,
    [24, 18],
    ({ width, height }) =>
      `<path d="M2 2 H${width - 2} L${width / 2} ${height - 2}z" fill="#f0c65e" stroke="#5d3a0c" stroke-width="2.6" stroke-linejoin="round"/>`,
  ),
  rule(/star\d*$/i, [36, 36], full(marks['common/star.png'])),
  rule(/yidu$/i, [64, 52], full(marks['common/read.png'])),
  rule(/weidu$|youjian/i, [64, 52], full(marks['common/unread.png'])),
  rule(/guang|light|glow|zhenfaquan|quan$/i, [220, 220], full(marks['common/ring.png'])),
  rule(/xian\d*$|line|huawen|ganzi|string|img_lianzi/i, [400, 20], full(frames['common/divider.png'])),
  rule(/ceng$|board$/i, [620, 60], full(frames['common/row_dark.png'])),
  rule(/maodi|paomadeng|zidi\d*$|wenzidi|shuzi|shuliangdi|xiadi|namedi/i, [200, 38], full(frames['common/plate.png'])),
  rule(/xuanzhong|select|chosen|xuanguo|xzkuang|lbxz/i, [126, 126], full(marks['common/cell_on.png'])),
  rule(/weixuan|dikuang|gezidi|touxiang.*di|socket/i, [110, 110], full(marks['common/cell_empty.png'])),
  rule(/bubble|qipao/i, [160, 110], full(frames['common/bubble.png'])),
  rule(/card|kapai/i, [200, 260], full(frames['common/card.png'])),
  rule(/alert|tanchuang|dadi|bg_?neirong|menu\d?\/|PopBg/i, [600, 640], full(frames['common/panel.png'])),
  rule(/tip/i, [400, 200], full(frames['common/tip.png'])),
  rule(/title_?bg|titlebg/i, [420, 76], full(frames['common/title.png'])),
  rule(/frame|kuang|(?:^|[/_])bg|bg\d*$|di\d*$|bottom|bootom/i, [600, 160], full(frames['common/row.png'])),
  rule(/yuan$|circle|ball|qiu$/i, [100, 100], ({ width }) =>
    circle(width / 2, width / 2, width / 2 - 2, glow('#fffbe6', '#ffd76c', '#e8902a')),
  ),
  rule(/icon|tubiao/i, [80, 80], (_, __, { name }) => at(6, 6, entry(name, 68))),
  rule(/./, [120, 120], (_, __, { name }) => anyThing(name, 120)),
];
