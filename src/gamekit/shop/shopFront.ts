import { box, image } from '../../engine/parts';
import { group, type Held, type Part } from '../../engine/scene';
import { signButton, smallButton } from '../../uikit/kit/buttons';
import { backdrop, footBar, insetDown, piece } from '../../uikit/kit/frames';
import { figure } from '../../uikit/kit/living';
import { at, middle } from '../../uikit/kit/sizes';
import { mark, story, storyTitle } from '../../uikit/kit/texts';
import { goods } from '../widgets/goods';
import { moneyBar } from '../widgets/moneyParts';

/** The beam with the tabs. */
export const BEAM = 84;
/** Where the counter stands, and where the paper below it begins. */
const COUNTER = 204;
const PAPER = 300;
const BUTTON = 232;

/** A whole screen for shops: the player's money above, the way back and the tabs below. It brings moneyBar and btnReturn. */
export const shopHouse = <const C extends Part[]>(...content: C) =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#2a1712'),
    footBar(BEAM),
    signButton('back', { name: 'btnReturn', x: 20, bottom: 8 }),
    ...content,
    moneyBar({ name: 'moneyBar' }),
  ) as unknown as Part<
    Held<C> & Held<[ReturnType<typeof moneyBar<'moneyBar'>>, ReturnType<typeof signButton<'btnReturn'>>]>
  >;

/** Brings new goods, for a price or for nothing. */
const refreshButton = (x: number, y: number) =>
  group(
    'btnRefresh',
    at(x, y, BUTTON, 60),
    smallButton({ name: 'press', tone: 'gold', width: BUTTON }),
    mark({ name: 'txtWord', height: 54, valign: 'middle' }),
    image({ name: 'icon', y: 10, width: 34, height: 34 }),
    mark({ name: 'price', height: 54, valign: 'middle' }),
  );

/**
 * A shop between the bars of `shopHouse`: who sells there behind the counter, when the goods change, and the goods
 * themselves. `showSeller`, `showRefresh` and `showStock` fill it.
 */
export const shopFront = <const C extends Part[]>(...more: C) =>
  [
    image({ name: 'wall', width: 720, height: PAPER }),
    storyTitle({ name: 'txtShop', ...at(250, 12, 394, 60), ...middle, fontSize: 44 }),
    figure({ name: 'keeper', x: 132, y: 284 }),
    piece('common/bubble.png', at(252, 78, 400, 120)),
    story({ name: 'txtTalk', ...at(278, 88, 348, 66), ...middle, leading: 4 }),
    piece('common/page.png', { left: 0, right: 0, top: PAPER - 30, bottom: 0 }),
    image({ skin: 'shop/counter.png', y: COUNTER, width: 720, height: 112 }),
    mark({ name: 'txtNext', text: '下次免费刷新', ...at(30, COUNTER + 34, 240, 28), valign: 'middle', fontSize: 20 }),
    mark({ name: 'txtTime', ...at(30, COUNTER + 62, 240, 30), valign: 'middle', fontSize: 24, color: '#9dffc4' }),
    mark({ name: 'txtCount', ...at(280, COUNTER + 34, 164, 58), align: 'right', valign: 'middle', fontSize: 20 }),
    refreshButton(458, COUNTER + 34),
    insetDown(30, PAPER + 26, 30, 24),
    goods('goods', { x: 48, width: 624, top: PAPER + 30, bottom: 28 }),
    ...more,
  ] as const;
