import { expect, test } from 'vitest';
import { Button } from '../engine/controls/Button';
import { Image } from '../engine/Image';
import { Node } from '../engine/Node';
import { pageSource } from '../engine/page/source';
import { setSource } from '../engine/source';
import { Label } from '../engine/text/Label';
import { byClaim, showClaim, showPlace } from './rewards';

setSource({ ...pageSource, sizeOf: () => ({ width: 60, height: 60 }) });

test('the first three places have medals, others their numbers, and rows that go round forget the medal', () => {
  const view = { ground: new Image(), medal: new Image(), number: new Label() };
  const seen = [[2], [4], [4, 10], [0]].map(([from, to]) => {
    showPlace(view, from, to);
    return [view.medal.visible && view.medal.skin, view.ground.visible, view.number.text];
  });
  expect(seen).toEqual([
    ['common/medal_2.png', true, ''],
    [false, false, '4'],
    [false, false, '4-10'],
    [false, false, '未上榜'],
  ]);
});

test('a reward can be taken once it is earned, and only then', () => {
  const view = { take: new Button(), taken: new Node() };
  const seen = ([[0], [0, '前往'], [1, '前往'], [2]] as const).map(([state, way]) => {
    showClaim(view, state, way);
    return view.taken.visible ? 'taken' : `${view.take.label}${view.take.disabled ? ' (off)' : ''}`;
  });
  expect(seen).toEqual(['未达成 (off)', '前往', '领取', 'taken']);
  expect([2, 0, 1, 2, 1].toSorted(byClaim((state) => state))).toEqual([1, 1, 0, 2, 2]);
});
