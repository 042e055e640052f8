import type { Button } from '../engine/controls/Button';
import { Image } from '../engine/Image';
import type { Node } from '../engine/Node';
import { set } from '../engine/set';
import type { Label } from '../engine/text/Label';
import { getCampStr, getCampTextOutlineColor } from './names';
import { setRankText } from './numbers';
import { centerRow } from './places';
import { shieldFor } from './shields';

// Fills the furniture for rankings, rewards, offers and camps.

/** A place or several of them. 0 is none. */
export function showPlace(
  { ground, medal, number }: { ground: Image; medal: Image; number: Label },
  from: number,
  to = from,
) {
  const isMedal = from === to && from > 0 && from <= 3;
  ground.visible = medal.visible = isMedal;
  if (isMedal) {
    ground.skin = `common/row_${['gold', 'silver', 'bronze'][from - 1]}.png`;
    medal.skin = `common/medal_${from}.png`;
  }
  if (from > 0) {
    setRankText(number, from, to);
  } else {
    number.fontSize = 22;
    number.text = '未上榜';
  }
}

/** How it stands with a reward, as servers tell it: not earned yet, ready to be taken, taken. */
export const Claim = { AHEAD: 0, READY: 1, TAKEN: 2 } as const;
type ClaimState = number;

/** `way` is what the button says when a tap leads to where the reward is earned. */
export function showClaim({ take, taken }: { take: Button; taken: Node }, state: ClaimState, way = '') {
  taken.visible = state >= Claim.TAKEN;
  take.visible = state < Claim.TAKEN;
  take.disabled = !state && !way;
  take.label = state ? '领取' : way || '未达成';
  take.skin = `common/btn_${state ? 'red' : 'gold'}_small.png`;
}

/** What can be taken first, what has been taken last: `gifts.toSorted(byClaim(({ state }) => state))`. */
export const byClaim =
  <T>(stateOf: (one: T) => ClaimState) =>
  (a: T, b: T) =>
    turnOf(stateOf(a)) - turnOf(stateOf(b));
const turnOf = (state: ClaimState) => (state === Claim.READY ? 0 : state + 1);

/** Without a picture it is a price in money: '￥6'. */
export function showPrice(
  { press, icon, price }: { press: Node; icon: Image; price: Label },
  cost: number | string,
  skin = '',
) {
  icon.skin = skin;
  icon.visible = !!skin;
  price.rawText = cost;
  centerRow([icon, price], press.width, 6);
}

export function showOldPrice(
  { icon, price, line, width }: Node & { icon: Image; price: Label; line: Node },
  cost: number | string,
  skin = '',
) {
  icon.skin = skin;
  icon.visible = !!skin;
  price.rawText = cost;
  centerRow([icon, price], width, 4);
  set(line, { x: price.x - 4, width: price.textWidth + 8 });
}

const DOT = 'common/dot.png';
export const BETTER = 'common/arrow_up.png';
const dots = new WeakMap<Node, Image>();

/**
 * A red dot at the corner of a control says that something can be taken or done there now: `setDot(ui.tabs.item(1), hasNews)`.
 * Where only something better would fit than what is there, it is a jade arrow.
 */
export function setDot(control: Node | undefined, on: boolean, hasBetter = false) {
  if (!control) return;
  const isShown = on || hasBetter;
  let dot = dots.get(control);
  if (!dot && isShown) {
    dot = control.add(set(new Image(), { right: -4, top: -4 }));
    dots.set(control, dot);
  }
  if (dot) set<Image>(dot, { visible: isShown, skin: on ? DOT : BETTER });
}

export type CampSign = Node & { badge: Image; camp: Label };
const SHIELD = 60;

/** From 1; -1 shows nothing. */
export function showCamp(sign: CampSign, camp: number, skin = `grid/camp${camp}.png`) {
  sign.visible = camp > 0;
  if (camp <= 0) return;
  const { width, name } = shieldFor(SHIELD);
  const x = (SHIELD - width) / 2;
  set(sign.badge, { skin, x, width });
  set(sign.camp, { x: x + name.x, width: name.width, strokeColor: getCampTextOutlineColor(camp) ?? '' });
  sign.camp.rawText = getCampStr(camp);
}
