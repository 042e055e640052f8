import type { Image } from '../../engine/Image';
import type { Label } from '../../engine/text/Label';
import { gain, lack } from '../../uikit/kit/colours';

/** Fills a `resultMark`. */
export function showMark({ imgResult, txtResult }: { imgResult: Image; txtResult: Label }, isWon: boolean) {
  imgResult.skin = isWon ? 'jingji/image_win.png' : 'jingji/image_lose.png';
  txtResult.text = isWon ? '胜' : '败';
  txtResult.strokeColor = isWon ? '#a94b1c' : '#2c5491';
}

/** "+31" or "-31". Some contests write no sign before what was gained. */
export function showChange(label: Label, change: number, plus = '+') {
  label.rawText = change > 0 ? plus + change : change;
  label.color = change > 0 ? gain : lack;
}
